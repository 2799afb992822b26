/** More arguments than this at once overflow the call stack of some browsers. */
const CHUNK_LENGTH = 8192;

export function bytesToBase64(bytes: Uint8Array): string {
    let characters = '';
    for (let start = 0; start < bytes.length; start += CHUNK_LENGTH) {
        characters += String.fromCharCode(...bytes.subarray(start, start + CHUNK_LENGTH));
    }
    return btoa(characters);
}

export function base64ToBytes(text: string): Uint8Array<ArrayBuffer> {
    return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}
