import type {IncomingMessage, ServerResponse} from 'node:http';
import {setTimeout as wait} from 'node:timers/promises';
import {CONST} from '@/CONST';
import type {CommandRunner} from './commands/CommandRunner';
import type {SentFields} from './commands/parameters';
import {Refusal} from './commands/Refusal';
import type {Controls} from './dev/Controls';
import {type ControlOrder, carryOutOrder} from './dev/control';
import {buildIdentityDonePage, buildIdentityPage, IDENTITY_SERVICES, isIdentityService} from './dev/identityPages';
import {buildInboxPage} from './dev/inboxPage';
import type {AppFiles} from './http/appFiles';
import {allowLocalPages, isForeignPage} from './http/crossOrigin';
import {readBody, readFormFields} from './http/requestBody';
import {respond, respondWithHTML, respondWithJSON, respondWithText} from './http/respond';
import type {Services} from './Services';

const API_PATH = /^\/api\/(\w+)$/;
/** Pictures, videos and sounds are shown in place. Anything else is only ever saved, as it could hold a script. */
const SHOWN_TYPE = /^(image\/(?!svg)|video\/|audio\/|application\/pdf)/;

type Parts = {services: Services; runner: CommandRunner; controls: Controls; app?: AppFiles; isDev: boolean};

/** Addresses with it open the app on a phone. */
const APP_SCHEME = 'ledgerra:';

/** Decides what answers a request. */
export class Router {
    constructor(private readonly parts: Parts) {}

    async handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
        if (isForeignPage(request)) {
            respondWithText(response, 403, 'Pages of other sites may not use this server.');
            return;
        }
        allowLocalPages(request, response);
        try {
            await this.route(request, response);
        } catch (error) {
            if (error instanceof Refusal) {
                await respondWithJSON(request, response, error.httpStatus, {jsonCode: error.jsonCode, message: error.message});
                return;
            }
            this.parts.services.log(`${request.method} ${request.url} failed: ${error instanceof Error ? error.stack : String(error)}`);
            respondWithText(response, 500, 'The local server failed. Its log says where.');
        }
    }

    private async route(request: IncomingMessage, response: ServerResponse): Promise<void> {
        const url = new URL(request.url ?? '/', 'http://localhost');
        const command = API_PATH.exec(url.pathname)?.[1];
        if (request.method === 'OPTIONS') {
            respond(response, 204, new Uint8Array(), {});
        } else if (command === 'Ping') {
            await respondWithJSON(request, response, 200, {jsonCode: CONST.JSON_CODE.SUCCESS});
        } else if (command) {
            await this.answerCommand(request, response, command);
        } else if (url.pathname.startsWith('/dev/') || url.pathname === '/authentication/saml/login') {
            await this.answerOwnPage(request, response, url);
        } else if (url.pathname.startsWith('/files/')) {
            this.answerFile(request, response, url);
        } else if (!(request.method === 'GET' || request.method === 'HEAD') || !(await this.parts.app?.respond(request, response, decodePath(url.pathname)))) {
            respondWithText(response, 404, this.parts.app ? 'There is nothing here.' : 'This is the local server. It was started without the app.');
        }
    }

    private async answerCommand(request: IncomingMessage, response: ServerResponse, command: string): Promise<void> {
        if (request.method !== 'POST') {
            throw new Refusal(`${command} has to be sent as a POST request.`, {httpStatus: 405});
        }
        const fields = await readFormFields(request);
        const {refusal, delay, drop} = this.parts.controls.take(command);
        if (delay > 0) {
            await wait(delay);
        }
        if (drop === 'before') {
            request.socket.destroy();
            return;
        }
        if (refusal) {
            await respondWithJSON(request, response, refusal.httpStatus, {
                jsonCode: refusal.jsonCode,
                message: refusal.message,
                korundData: refusal.korundData,
            });
            return;
        }
        const {status, answer} = this.parts.runner.run(command, fields);
        if (drop === 'after') {
            request.socket.destroy();
            return;
        }
        await respondWithJSON(request, response, status, answer);
    }

    private answerFile(request: IncomingMessage, response: ServerResponse, url: URL): void {
        const {files, sessions} = this.parts.services;
        const header = request.headers[CONST.CHAT_ATTACHMENT_TOKEN_KEY.toLowerCase()];
        const token = url.searchParams.get('encryptedAuthToken') ?? url.searchParams.get('authToken') ?? (typeof header === 'string' ? header : undefined);
        const file = files.find(url.pathname, token ? sessions.find(token)?.accountID : undefined);
        if (!file) {
            respondWithText(response, 404, 'There is no such file, or you may not see it.');
            return;
        }
        respond(response, 200, file.content, {
            'content-type': file.type,
            'content-disposition': `${SHOWN_TYPE.test(file.type) ? 'inline' : 'attachment'}; filename*=UTF-8''${encodeURIComponent(file.name)}`,
            'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'; sandbox",
            'cache-control': 'private, max-age=3600',
        });
    }

    private async answerOwnPage(request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> {
        const {services, isDev} = this.parts;
        const [, , page = '', service = ''] = url.pathname.split('/');
        if (url.pathname === '/authentication/saml/login') {
            const email = readText(await readFormFields(request), 'email');
            await respondWithJSON(request, response, 200, {url: `http://${request.headers.host}/dev/identity/saml?email=${encodeURIComponent(email)}`});
        } else if (page === 'inbox') {
            respondWithHTML(response, 200, buildInboxPage(services.mailbox.list(), services.clock.now()));
        } else if (page === 'inbox.json') {
            await respondWithJSON(request, response, 200, services.mailbox.list(url.searchParams.get('to') ?? undefined));
        } else if (page === 'identity' && isIdentityService(service)) {
            await this.answerIdentityPage(request, response, url, service);
        } else if (page === 'control' && isDev && request.method === 'POST') {
            // A developer's own test writes the order. An unknown one is refused by name.
            carryOutOrder(this.parts, JSON.parse((await readBody(request)).toString()) as ControlOrder);
            await respondWithJSON(request, response, 200, {jsonCode: CONST.JSON_CODE.SUCCESS});
        } else {
            respondWithText(
                response,
                404,
                page === 'control' ? 'Start the server with --dev and send a POST request to control it.' : 'There is nothing here.',
            );
        }
    }

    /** First a page to choose a person, then the way back to the app with a token. */
    private async answerIdentityPage(request: IncomingMessage, response: ServerResponse, url: URL, service: keyof typeof IDENTITY_SERVICES): Promise<void> {
        const {accounts, database, sessions, store} = this.parts.services;
        const {tokenName} = IDENTITY_SERVICES[service];
        if (request.method === 'POST') {
            const fields = await readFormFields(request);
            const token = sessions.createHandOverToken(accounts.get(Number(readText(fields, 'accountID'))).accountID);
            const returnTo = readText(fields, 'returnTo') || `/dev/identity/${service}/loginCallback`;
            // Only ever back to a page of this server or to the app on the phone: the token opens somebody's account.
            const target = new URL(returnTo, 'http://localhost');
            target.searchParams.set(tokenName, token);
            response.writeHead(303, {location: target.protocol === APP_SCHEME ? target.href : target.pathname + target.search}).end();
            return;
        }
        const token = url.searchParams.get(tokenName);
        if (token) {
            respondWithHTML(response, 200, buildIdentityDonePage(tokenName, token));
            return;
        }
        const email = url.searchParams.get('email');
        const people = email
            ? [accounts.findByLogin(email)?.accountID ?? 0]
            : database
                  .all<{accountID: number}>('SELECT accountID FROM accounts WHERE isJoined = 1 AND isClosed = 0 ORDER BY accountID LIMIT 20')
                  .map((row) => row.accountID);
        respondWithHTML(
            response,
            200,
            buildIdentityPage(
                service,
                people.filter(Boolean).map((accountID) => store.getDetails(accountID)),
                url.searchParams.get('returnTo') ?? '',
            ),
        );
    }
}

function decodePath(path: string): string {
    try {
        return decodeURIComponent(path);
    } catch {
        throw new Refusal(`"${path}" is no valid address.`, {httpStatus: 400});
    }
}

function readText(fields: SentFields, name: string): string {
    const value = fields.get(name);
    return typeof value === 'string' ? value : '';
}
