import type {IncomingMessage, ServerResponse} from 'node:http';
import {CONST} from '@/CONST';
import type {PersonalDetails} from '@/types';
import type {CommandRunner} from '../commands/CommandRunner';
import {Refusal} from '../commands/Refusal';
import {readBody, readFormFields} from '../http/requestBody';
import {respondWithHTML, respondWithJSON, respondWithText} from '../http/respond';
import type {Services} from '../Services';
import type {Controls} from './Controls';
import {type ControlOrder, carryOutOrder} from './control';
import {buildIdentityDonePage, buildIdentityPage, IDENTITY_SERVICES, type IdentityService, isIdentityService} from './identityPages';
import {buildInboxPage} from './inboxPage';

// Pages that a real server has not: the inbox, stand-ins for outside sign-in services, and the switches for tests.

type Parts = {services: Services; runner: CommandRunner; controls: Controls; isDev: boolean; app?: object};

/** The company sign-in asks here for the address of its page. */
const COMPANY_SIGN_IN_PATH = '/authentication/saml/login';

/** Addresses with it open the app on a phone. */
const APP_SCHEME = 'ledgerra:';
/** Stands for this server in addresses without one. */
const OWN_ADDRESS = 'http://localhost';

export function isOwnPage(path: string): boolean {
    return path.startsWith('/dev/') || path === COMPANY_SIGN_IN_PATH;
}

export async function answerOwnPage(parts: Parts, request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> {
    const {clock, mailbox} = parts.services;
    const [, , page = '', service = ''] = url.pathname.split('/');
    if (url.pathname === COMPANY_SIGN_IN_PATH) {
        const email = readText(await readFormFields(request), 'email');
        await respondWithJSON(request, response, 200, {url: `http://${request.headers.host}/dev/identity/saml?email=${encodeURIComponent(email)}`});
    } else if (page === 'inbox') {
        // The quick way in leads to the app, which may be served from somewhere else.
        const people = parts.app ? listPeople(parts.services) : [];
        respondWithHTML(response, 200, buildInboxPage(mailbox.list(), people, clock.now()));
    } else if (page === 'inbox.json') {
        await respondWithJSON(request, response, 200, mailbox.list(url.searchParams.get('to') ?? undefined));
    } else if (page === 'identity' && isIdentityService(service)) {
        await answerIdentityPage(parts.services, request, response, url, service);
    } else if (page === 'control' && parts.isDev && request.method === 'POST') {
        carryOutOrder(parts, readOrder(await readBody(request)));
        await respondWithJSON(request, response, 200, {jsonCode: CONST.JSON_CODE.SUCCESS});
    } else {
        const help = page === 'control' ? 'Start the server with --dev and send a POST request to control it.' : 'There is nothing here.';
        respondWithText(response, 404, help);
    }
}

function readOrder(body: Buffer): ControlOrder {
    try {
        // A developer's own test writes the order. An unknown one is refused by name.
        return JSON.parse(body.toString()) as ControlOrder;
    } catch {
        throw new Refusal('The order has to be JSON, such as {"do": "clear"}.', {httpStatus: 400});
    }
}

/** Who can sign in. The first few are enough: they are the demo's. */
function listPeople({database, store}: Services): PersonalDetails[] {
    const rows = database.all<{accountID: number}>('SELECT accountID FROM accounts WHERE isJoined = 1 AND isClosed = 0 ORDER BY accountID LIMIT 8');
    return store.listDetails(rows.map(({accountID}) => accountID));
}

/** First a page to choose a person, then the way back to the app with a token. */
async function answerIdentityPage(services: Services, request: IncomingMessage, response: ServerResponse, url: URL, service: IdentityService): Promise<void> {
    const {accounts, sessions, store} = services;
    const {tokenName} = IDENTITY_SERVICES[service];
    if (request.method === 'POST') {
        const fields = await readFormFields(request);
        const account = accounts.find(Number(readText(fields, 'accountID')));
        if (!account || account.isClosed) {
            throw new Refusal('Choose one of the people on the page.', {httpStatus: 400});
        }
        const target = findWayBack(readText(fields, 'returnTo') || `/dev/identity/${service}/loginCallback`);
        target.searchParams.set(tokenName, sessions.createHandOverToken(account.accountID, service === 'saml' ? 'company' : 'identity'));
        response.writeHead(303, {location: target.protocol === APP_SCHEME ? target.href : target.pathname + target.search}).end();
        return;
    }
    const token = url.searchParams.get(tokenName);
    if (token) {
        respondWithHTML(response, 200, buildIdentityDonePage(tokenName, token));
        return;
    }
    const email = url.searchParams.get('email');
    const known = email ? accounts.findByLogin(email) : undefined;
    const details = known ? [store.getDetails(known.accountID)] : listPeople(services);
    respondWithHTML(response, 200, buildIdentityPage(service, details, url.searchParams.get('returnTo') ?? ''));
}

/** Only ever back to a page of this server or to the app on the phone: the token opens somebody's account. */
function findWayBack(returnTo: string): URL {
    const target = URL.canParse(returnTo, OWN_ADDRESS) ? new URL(returnTo, OWN_ADDRESS) : undefined;
    const isOwn = target?.origin === OWN_ADDRESS && !target.pathname.startsWith('//');
    if (!target || !(isOwn || target.protocol === APP_SCHEME)) {
        throw new Refusal('The way back has to lead to the app.', {httpStatus: 400});
    }
    return target;
}

function readText(fields: Awaited<ReturnType<typeof readFormFields>>, name: string): string {
    const value = fields.get(name);
    return typeof value === 'string' ? value : '';
}
