import {createMultibyteDecoder} from '@exodus/bytes/multi-byte.js';

/** The phones' own decoder knows no encoding with several bytes for a letter. */
export function decodeOldText(bytes: Uint8Array, encoding: string): string {
    return /^(windows|iso-8859)-/i.test(encoding) ? new TextDecoder(encoding).decode(bytes) : createMultibyteDecoder(encoding, true)(bytes);
}
