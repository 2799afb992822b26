import {getDBTime} from '@/common/dbTime';

const LOCAL_FILE = /^(?:blob|file|content):/i;

/** The file lies on this device and not on a server. */
export const isLocalFile = (source: string | number | undefined): boolean => typeof source === 'number' || LOCAL_FILE.test(source ?? '');

/** The last part of an address, as people read it. */
export function getFileName(url: string): string {
    const name = url.split(/[?#]/, 1)[0]?.split('/').at(-1) ?? '';
    try {
        return decodeURIComponent(name);
    } catch {
        return name;
    }
}

/** The extension is in lower case, and counts only when it is letters and digits. */
export function splitExtensionFromFileName(fullFileName: string): {fileName: string; fileExtension: string} {
    const name = fullFileName.trim();
    const extension = /\.([a-z\d]+)$/i.exec(name)?.[1] ?? '';
    return {fileName: extension ? name.slice(0, -extension.length - 1) : name, fileExtension: extension.toLowerCase()};
}

/** Disks count the bytes of a name, up to 255. This leaves room for an ending. */
const MOST_NAME_BYTES = 240;
const ENDING = /\.[a-z\d]{1,10}$/i;

/** Letters take up to four bytes. The ending stays. */
function shortenFileName(name: string): string {
    const ending = ENDING.exec(name)?.[0] ?? '';
    const encoder = new TextEncoder();
    let left = MOST_NAME_BYTES;
    let kept = '';
    for (const letter of name.slice(0, name.length - ending.length)) {
        left -= encoder.encode(letter).length;
        if (left < 0) {
            break;
        }
        kept += letter;
    }
    return kept + ending;
}

/** A name from outside as one that every disk takes and that leads into no other folder. Never empty. */
export function cleanFileName(name: string): string {
    // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is taken out, with the marks that make a name read backwards
    const cleaned = name.replace(/[\u0000-\u001f\u007f\u202a-\u202e\u2066-\u2069/\\:*?"<>|]/g, '_').trim();
    return shortenFileName(cleaned.replace(/^\.+/, '_')) || 'file';
}

/** A new name for each saved file: "logs.txt" becomes "logs-2026-01-31-09-05-07-123.txt". */
export function appendTimeToFileName(fullFileName: string): string {
    const {fileName, fileExtension} = splitExtensionFromFileName(fullFileName);
    const name = `${fileName}-${getDBTime().replace(/\D/g, '-')}`;
    return fileExtension ? `${name}.${fileExtension}` : name;
}
