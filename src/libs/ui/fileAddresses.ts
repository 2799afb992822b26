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

/** A name from outside as one that every disk takes and that leads into no other folder. Never empty. */
export function cleanFileName(name: string): string {
    // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is taken out, with the marks that make a name read backwards
    const cleaned = name.replace(/[\u0000-\u001f\u007f\u202a-\u202e\u2066-\u2069/\\:*?"<>|]/g, '_').trim();
    return cleaned.replace(/^\.+/, '_') || 'file';
}

/** A new name for each saved file: "logs.txt" becomes "logs-2026-01-31-09-05-07-123.txt". */
export function appendTimeToFileName(fullFileName: string): string {
    const {fileName, fileExtension} = splitExtensionFromFileName(fullFileName);
    const name = `${fileName}-${getDBTime().replace(/\D/g, '-')}`;
    return fileExtension ? `${name}.${fileExtension}` : name;
}
