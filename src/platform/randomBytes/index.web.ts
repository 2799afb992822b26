/** Random enough for secrets. */
export function getRandomBytes(count: number): Uint8Array {
    return crypto.getRandomValues(new Uint8Array(count));
}
