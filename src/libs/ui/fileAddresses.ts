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
