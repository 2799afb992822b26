/*
 * Sends answers that are whole in memory, packed when the caller's browser takes it. The helpers
 * for JSON, HTML and text build bytes and headers, and respond writes them out in one go. It packs
 * nothing itself: whoever calls it gives the same encoding to pack before, or the header would
 * name a packing that the bytes don't have.
 */
import type {IncomingMessage, ServerResponse} from 'node:http';
import {promisify} from 'node:util';
import {brotliCompress, constants, gzip} from 'node:zlib';

const compressWithBrotli = promisify(brotliCompress);
const compressWithGzip = promisify(gzip);

/** Below this size packing costs more than it saves. */
const SMALLEST_PACKED = 1400;
/** Answers are packed anew each time. */
const QUICK_QUALITY = 4;

export type Encoding = 'br' | 'gzip' | undefined;

/**
 * Brotli wins where both are named: "gzip, deflate, br" gives 'br', and a request without the
 * header gets its answer unpacked.
 */
export function chooseEncoding(request: IncomingMessage): Encoding {
    const accepted = String(request.headers['accept-encoding'] ?? '');
    if (/\bbr\b/.test(accepted)) {
        return 'br';
    }
    return /\bgzip\b/.test(accepted) ? 'gzip' : undefined;
}

/**
 * The quality counts for Brotli only. Gzip runs at zlib's own default level.
 */
export async function pack(content: Uint8Array, encoding: Encoding, quality = QUICK_QUALITY): Promise<Uint8Array> {
    if (encoding === 'br') {
        return compressWithBrotli(content, {params: {[constants.BROTLI_PARAM_QUALITY]: quality}});
    }
    return encoding === 'gzip' ? compressWithGzip(content) : content;
}

export async function respondWithJSON(request: IncomingMessage, response: ServerResponse, status: number, value: unknown): Promise<void> {
    const content = Buffer.from(JSON.stringify(value));
    // Measured in bytes before packing: 1399 go out plain, 1400 are packed if the request allows
    // it.
    const encoding = content.length < SMALLEST_PACKED ? undefined : chooseEncoding(request);
    respond(response, status, await pack(content, encoding), {'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store'}, encoding);
}

export function respondWithHTML(response: ServerResponse, status: number, html: string): void {
    respond(response, status, Buffer.from(html), {
        'content-type': 'text/html; charset=utf-8',
        'cache-control': 'no-store',
        // The app shows the sign-in page of a company in a frame. Nobody else's page may.
        'content-security-policy': "frame-ancestors 'self' http://localhost:*",
    });
}

export function respondWithText(response: ServerResponse, status: number, text: string): void {
    respond(response, status, Buffer.from(text), {'content-type': 'text/plain; charset=utf-8', 'cache-control': 'no-store'});
}

export function respond(response: ServerResponse, status: number, content: Uint8Array, headers: Record<string, string>, encoding?: Encoding): void {
    // Later entries win, so a caller's headers can replace the first two, but not the length,
    // which is that of the packed bytes.
    response.writeHead(status, {
        'x-content-type-options': 'nosniff',
        vary: 'accept-encoding, origin',
        ...headers,
        ...(encoding && {'content-encoding': encoding}),
        'content-length': content.length,
    });
    response.end(content);
}
