import type {IncomingMessage, ServerResponse} from 'node:http';
import {CONST} from '@/CONST';
import {respond, respondWithText} from '../http/respond';
import type {Services} from '../Services';
import {getPreview, PREVIEW_ENDING} from './previews';

/** Pictures, videos and sounds are shown in place. Anything else is only ever saved, as it could hold a script. */
const SHOWN_TYPE = /^(image\/(?!svg)|video\/|audio\/|application\/pdf)/;

/** The bytes that are asked for, both ends included. Nothing for the whole file, which is also the answer to several ranges at once. */
function readRange(header: string | undefined, length: number): {first: number; last: number} | undefined {
    const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
    if (from) {
        return {first: Number(from), last: Math.min(to ? Number(to) : length, length - 1)};
    }
    return to ? {first: Math.max(0, length - Number(to)), last: length - 1} : undefined;
}

/** A stored file, a part of it, or its preview, for whoever may see the file. */
export async function answerFile(
    {files, sessions}: Services,
    request: IncomingMessage,
    response: ServerResponse,
    url: URL,
    path = url.pathname,
): Promise<void> {
    const header = request.headers[CONST.CHAT_ATTACHMENT_TOKEN_KEY.toLowerCase()];
    const token = url.searchParams.get('encryptedAuthToken') ?? url.searchParams.get('authToken') ?? (typeof header === 'string' ? header : undefined);
    const accountID = token ? sessions.find(token)?.accountID : undefined;
    const file = files.find(path, accountID);
    if (!file && token && accountID === undefined) {
        respondWithText(response, 401, 'The token is not valid, or no longer.');
        return;
    }
    // A file may itself be called like a preview.
    const isPreview = path.endsWith(PREVIEW_ENDING) && path.split('/').at(-1) !== encodeURIComponent(file?.name ?? '');
    const content = file && isPreview ? await getPreview(file) : file?.content;
    if (!file || !content) {
        respondWithText(response, 404, 'There is no such file, or you may not see it.');
        return;
    }
    const type = isPreview ? 'image/jpeg' : file.type;
    const name = isPreview ? `${file.name}${PREVIEW_ENDING}` : file.name;
    const headers = {
        'content-type': type,
        'content-disposition': `${SHOWN_TYPE.test(type) ? 'inline' : 'attachment'}; filename*=UTF-8''${encodeURIComponent(name)}`,
        'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'; sandbox",
        'cache-control': 'private, max-age=3600',
        'accept-ranges': 'bytes',
    };
    const range = readRange(request.headers.range, content.length);
    if (!range) {
        respond(response, 200, content, headers);
    } else if (range.first > range.last) {
        respond(response, 416, new Uint8Array(), {'content-range': `bytes */${content.length}`});
    } else {
        respond(response, 206, content.subarray(range.first, range.last + 1), {
            ...headers,
            'content-range': `bytes ${range.first}-${range.last}/${content.length}`,
        });
    }
}
