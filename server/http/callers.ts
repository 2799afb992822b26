import type {IncomingMessage, ServerResponse} from 'node:http';
import {isIP} from 'node:net';
import {hostname} from 'node:os';

// Any page in the developer's browser can send requests to this machine, and this server shows codes and opens accounts.

const LOCAL_NAME = /(^|\.)localhost$/;

/** Whether a request comes from a page of another site. Phones name no page. */
export function isForeign({headers}: IncomingMessage): boolean {
    const host = readHost(`http://${headers.host}`);
    // Another site can give its own name this machine's address, and would then count as the server's own page.
    if (!host || !isOwnName(host.hostname)) {
        return true;
    }
    const page = headers.origin === undefined ? undefined : readHost(headers.origin);
    return headers.origin !== undefined && !(page && (isThisMachine(page.hostname) || page.hostname === host.hostname));
}

/** For pages from this machine, as the development server of the app has a port of its own. */
export function allowLocalPages(request: IncomingMessage, response: ServerResponse): void {
    const {origin} = request.headers;
    if (origin) {
        response.setHeader('access-control-allow-origin', origin);
        // The app signs out with them. This server has no cookies.
        response.setHeader('access-control-allow-credentials', 'true');
        response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
        response.setHeader('access-control-allow-methods', 'GET, POST, OPTIONS');
        response.setHeader('access-control-max-age', '600');
    }
}

function readHost(address: string): URL | undefined {
    return URL.canParse(address) ? new URL(address) : undefined;
}

function isThisMachine(name: string): boolean {
    return ['localhost', '127.0.0.1', '[::1]'].includes(name);
}

/** Names that nobody outside can give to this machine. */
function isOwnName(name: string): boolean {
    const own = hostname().toLowerCase();
    return LOCAL_NAME.test(name) || isIP(name.replace(/^\[|\]$/g, '')) !== 0 || name === own || name === `${own}.local`;
}
