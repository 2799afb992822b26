import type {IncomingMessage, ServerResponse} from 'node:http';
import type {CommandRunner} from '../commands/CommandRunner';
import {Refusal} from '../commands/Refusal';
import {readFormFields} from '../http/requestBody';
import {respondWithHTML, respondWithJSON, respondWithText} from '../http/respond';
import type {Services} from '../Services';
import {OUTSIDE_SYSTEMS} from './index';
import type {Page} from './system';

/** Addresses with it open the app on a phone. */
const APP_SCHEME = 'ledgerra:';
/** Stands for this server in addresses without one. */
const OWN_ADDRESS = 'http://localhost';

const PAGES = OUTSIDE_SYSTEMS.flatMap(({pages = []}) => pages).map((page) => ({
    page,
    pattern: new RegExp(`^${page.path.replace(/:(\w+)/g, '(?<$1>[\\w-]+)')}/?$`),
}));

type Found = {page: Page; path: Record<string, string>};

export function findOutsidePage(path: string): Found | undefined {
    for (const {page, pattern} of PAGES) {
        const match = pattern.exec(path);
        if (match) {
            return {page, path: {...match.groups}};
        }
    }
    return undefined;
}

export async function answerOutsidePage(
    {services, runner}: {services: Services; runner: CommandRunner},
    request: IncomingMessage,
    response: ServerResponse,
    address: URL,
    {page, path}: Found,
): Promise<void> {
    const url = new URL(address.pathname + address.search, `http://${request.headers.host}`);
    const isSent = request.method === 'POST';
    const answer = isSent ? page.answer : page.open;
    const reply = answer?.({
        services,
        change: (work) => runner.change(work),
        url,
        path,
        cookies: readCookies(request),
        languages: request.headers['accept-language'],
        sent: isSent ? await readFormFields(request) : new Map(),
    });
    if (!reply) {
        respondWithText(response, 404, 'There is nothing here.');
    } else if ('html' in reply) {
        respondWithHTML(response, 200, reply.html);
    } else if ('json' in reply) {
        await respondWithJSON(request, response, 200, reply.json);
    } else {
        const target = findWayBack(reply.goTo);
        for (const [name, value] of Object.entries(reply.query ?? {})) {
            target.searchParams.set(name, value);
        }
        response.writeHead(303, {location: target.protocol === APP_SCHEME ? target.href : target.pathname + target.search}).end();
    }
}

function readCookies({headers: {cookie = ''}}: IncomingMessage): Map<string, string> {
    const pairs = cookie.split(';').map((pair) => pair.trim());
    return new Map(pairs.flatMap((pair) => (pair.includes('=') ? [[pair.slice(0, pair.indexOf('=')), pair.slice(pair.indexOf('=') + 1)] as const] : [])));
}

/** Only ever to a page of this server or to the app on the phone: what is handed over there can open somebody's account. */
function findWayBack(returnTo: string): URL {
    const target = URL.canParse(returnTo, OWN_ADDRESS) ? new URL(returnTo, OWN_ADDRESS) : undefined;
    const isOwn = target?.origin === OWN_ADDRESS && !target.pathname.startsWith('//');
    if (!target || !(isOwn || target.protocol === APP_SCHEME)) {
        throw new Refusal('The way back has to lead to the app.', {httpStatus: 400});
    }
    return target;
}
