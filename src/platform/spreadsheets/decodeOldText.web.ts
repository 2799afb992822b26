export const decodeOldText = (bytes: Uint8Array, encoding: string): string => new TextDecoder(encoding).decode(bytes);
