/** A whole number for a text, the same on every device and in every run: IDs that are kept are made of it. It may be negative. */
export function hashCode(text: string): number {
    let hash = 0;
    for (let index = 0; index < text.length; index++) {
        hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
    }
    return hash;
}
