import {createMultibyteDecoder} from '@exodus/bytes/multi-byte.js';
import {createSinglebyteDecoder} from '@exodus/bytes/single-byte.js';

/** The phones' own decoder knows no encoding with several bytes for a letter, and none of a Mac. */
export function decodeOldText(bytes: Uint8Array, encoding: string): string {
    if (/^(windows|iso-8859)-/i.test(encoding)) {
        return new TextDecoder(encoding).decode(bytes);
    }
    return (encoding === 'macintosh' ? createSinglebyteDecoder : createMultibyteDecoder)(encoding, true)(bytes);
}
