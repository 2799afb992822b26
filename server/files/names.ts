const TYPE_BY_ENDING: Record<string, string> = {
    avif: 'image/avif',
    csv: 'text/csv; charset=utf-8',
    css: 'text/css; charset=utf-8',
    gif: 'image/gif',
    heic: 'image/heic',
    html: 'text/html; charset=utf-8',
    ico: 'image/x-icon',
    jpeg: 'image/jpeg',
    jpg: 'image/jpeg',
    js: 'text/javascript; charset=utf-8',
    json: 'application/json; charset=utf-8',
    lottie: 'application/zip',
    map: 'application/json; charset=utf-8',
    mov: 'video/quicktime',
    mp3: 'audio/mpeg',
    mp4: 'video/mp4',
    otf: 'font/otf',
    pdf: 'application/pdf',
    png: 'image/png',
    svg: 'image/svg+xml',
    ttf: 'font/ttf',
    txt: 'text/plain; charset=utf-8',
    wasm: 'application/wasm',
    wav: 'audio/wav',
    webp: 'image/webp',
    woff: 'font/woff',
    woff2: 'font/woff2',
};
export const UNKNOWN_TYPE = 'application/octet-stream';
const LONGEST_NAME = 100;

/** A name that is safe in an address, a header and a folder, whatever the client called its file. */
export function cleanFileName(name: string): string {
    const lastPart = name.normalize('NFC').split(/[/\\]/).pop() ?? '';
    const cleaned = lastPart
        .replace(/[^\p{L}\p{N}._-]+/gu, '_')
        .replace(/^[._]+/, '')
        .slice(-LONGEST_NAME)
        // The cut can part the two halves of one sign, and half a sign fits into no address.
        .toWellFormed();
    return cleaned || 'file';
}

export function getContentType(fileName: string): string {
    const ending = fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase();
    return (Object.hasOwn(TYPE_BY_ENDING, ending) && TYPE_BY_ENDING[ending]) || UNKNOWN_TYPE;
}
