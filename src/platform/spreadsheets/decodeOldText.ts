import {TextDecoder} from '@exodus/bytes/encoding.js';

/** The phones' own decoder knows no encoding with several bytes for a letter, and none of a Mac. */
export const decodeOldText = (bytes: Uint8Array, encoding: string): string => new TextDecoder(encoding).decode(bytes);
