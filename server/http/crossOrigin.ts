import type {IncomingMessage, ServerResponse} from 'node:http';

/** The development server of the app has a port of its own. */
export function allowLocalPages(request: IncomingMessage, response: ServerResponse): void {
    const {origin} = request.headers;
    if (origin && isLocal(origin)) {
        response.setHeader('access-control-allow-origin', origin);
        response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
        response.setHeader('access-control-allow-methods', 'GET, POST, OPTIONS');
        response.setHeader('access-control-max-age', '600');
    }
}

/** Any page in the developer's browser can send requests to this machine. Phones name no page. */
export function isForeignPage({headers}: IncomingMessage): boolean {
    return headers.origin !== undefined && !isLocal(headers.origin) && !(URL.canParse(headers.origin) && new URL(headers.origin).host === headers.host);
}

function isLocal(origin: string): boolean {
    return URL.canParse(origin) && ['localhost', '127.0.0.1', '[::1]'].includes(new URL(origin).hostname);
}
