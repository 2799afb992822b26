import {decodeOldText} from './decodeOldText';
import type {OldEncoding} from './encodings';

export type DecodedText = {text: string; encoding: string};

/** Pages of HTML and XML name theirs near the beginning. */
const DECLARED = /^\s*<.*?(?:charset|encoding)\s*=\s*["']?([\w-]+)/is;
const DECLARED_WITHIN = 1000;

/** UTF-16 without a mark: every other byte of plain letters is empty. */
function guessWideEncoding(bytes: Uint8Array): string | undefined {
    const start = bytes.subarray(0, 200);
    const countEmpty = (first: number) => start.filter((byte, index) => index % 2 === first && byte === 0).length;
    const isMost = (count: number) => count > start.length / 4;
    if (isMost(countEmpty(1)) && !countEmpty(0)) {
        return 'utf-16le';
    }
    return isMost(countEmpty(0)) && !countEmpty(1) ? 'utf-16be' : undefined;
}

function findEncoding(bytes: Uint8Array): string | undefined {
    const [first, second] = bytes;
    if (first === 0xff && second === 0xfe) {
        return 'utf-16le';
    }
    return first === 0xfe && second === 0xff ? 'utf-16be' : guessWideEncoding(bytes);
}

function findDeclared(bytes: Uint8Array): string | undefined {
    const start = String.fromCharCode(...bytes.subarray(0, DECLARED_WITHIN));
    return DECLARED.exec(start)?.[1]?.toLowerCase();
}

/** @param oldEncoding what to take for a text whose bytes don't tell */
export function decodeText(bytes: Uint8Array, oldEncoding: OldEncoding): DecodedText {
    const wide = findEncoding(bytes);
    if (wide) {
        return {text: new TextDecoder(wide).decode(bytes), encoding: wide};
    }
    try {
        return {text: new TextDecoder('utf-8', {fatal: true}).decode(bytes), encoding: 'utf-8'};
    } catch {
        const declared = findDeclared(bytes);
        const encoding = declared && declared !== 'utf-8' ? declared : oldEncoding;
        return {text: decodeOldText(bytes, encoding), encoding};
    }
}
