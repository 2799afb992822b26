import {CONST} from '@/CONST';
import {decodeOldText} from './decodeOldText';

const {JA, PL, ZH_HANS} = CONST.LOCALES;

/** What older programs write, by the language of their user. */
const OLD_ENCODINGS: Readonly<Record<string, string>> = {[JA]: 'shift_jis', [ZH_HANS]: 'gb18030', [PL]: 'windows-1250'};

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

/** A text file doesn't tell its encoding, so this goes by its bytes, and then by what programs of the user's language write. */
export function decodeText(bytes: Uint8Array, locale: string): string {
    const wide = findEncoding(bytes);
    if (wide) {
        return new TextDecoder(wide).decode(bytes);
    }
    try {
        return new TextDecoder('utf-8', {fatal: true}).decode(bytes);
    } catch {
        return decodeOldText(bytes, OLD_ENCODINGS[locale] ?? 'windows-1252');
    }
}
