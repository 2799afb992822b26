import type {IncomingMessage, ServerResponse} from 'node:http';
import {setTimeout as wait} from 'node:timers/promises';
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {guessCountry} from './accounts/country';
import type {CommandRunner} from './commands/CommandRunner';
import {Refusal} from './commands/Refusal';
import type {Controls} from './dev/Controls';
import {answerOwnPage, isOwnPage} from './dev/ownPages';
import {answerFile} from './files/answerFile';
import type {App} from './http/appFiles';
import {allowLocalPages, isForeign} from './http/callers';
import {readFormFields} from './http/requestBody';
import {respond, respondWithJSON, respondWithText} from './http/respond';
import {answerOutsidePage, findOutsidePage} from './outside/answerPage';
import {answerPlaces} from './places/answerPlaces';
import type {Services} from './Services';

const API_PATH = /^\/api\/(\w+)$/;
const FILE_COMMAND = /^Export\w*CSV$/;

type Parts = {services: Services; runner: CommandRunner; controls: Controls; app?: App; isDev: boolean};

/** Decides what answers a request. */
export class Router {
    constructor(private readonly parts: Parts) {}

    async handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
        if (isForeign(request)) {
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
            // Without the query, which may hold a token.
            this.parts.services.log(`${request.method} ${request.url?.split('?')[0]} failed: ${error instanceof Error ? error.stack : String(error)}`);
            respondWithText(response, 500, 'The local server failed. Its log says where.');
        }
    }

    private async route(request: IncomingMessage, response: ServerResponse): Promise<void> {
        const url = readAddress(request);
        const command = API_PATH.exec(url.pathname)?.[1];
        const outsidePage = findOutsidePage(url.pathname);
        if (request.method === 'OPTIONS') {
            respond(response, 204, new Uint8Array(), {});
        } else if (command === 'Ping') {
            await respondWithJSON(request, response, 200, {jsonCode: CONST.JSON_CODE.SUCCESS});
        } else if (outsidePage) {
            await answerOutsidePage(this.parts, request, response, url, outsidePage);
        } else if (command) {
            await this.answerCommand(request, response, command);
        } else if (isOwnPage(url.pathname)) {
            await answerOwnPage(this.parts, request, response, url);
        } else if (url.pathname.startsWith('/files/')) {
            await answerFile(this.parts.services, request, response, url);
        } else if (url.pathname.startsWith('/places/')) {
            await respondWithJSON(request, response, 200, answerPlaces(url));
        } else if (url.pathname === '/secure') {
            await answerFile(this.parts.services, request, response, url, url.searchParams.get('filename') ?? '');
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
        const {status, answer} = this.parts.runner.run(command, fields, guessCountry(request.headers['accept-language']));
        if (command === SIDE_EFFECT_REQUEST_COMMANDS.LOG_OUT) {
            // Browsers keep receipts for an hour, and would show them to whoever has noted their address.
            response.setHeader('clear-site-data', '"cache"');
        }
        if (drop === 'after') {
            request.socket.destroy();
            return;
        }
        if (typeof answer.csv === 'string') {
            respond(response, 200, Buffer.from(answer.csv), {'content-type': 'text/csv; charset=utf-8', 'content-disposition': 'attachment'});
            return;
        }
        // Whoever expects a file would save a refusal in its place.
        await respondWithJSON(request, response, FILE_COMMAND.test(command) && status === 200 ? 403 : status, answer);
    }
}

/** A path such as "//" is no address to the URL parser. */
export function readAddress({url = '/'}: IncomingMessage): URL {
    const address = `http://localhost/${url.replace(/^\/+/, '')}`;
    return new URL(URL.canParse(address) ? address : 'http://localhost/');
}

function decodePath(path: string): string {
    try {
        return decodeURIComponent(path);
    } catch {
        throw new Refusal(`"${path}" is no valid address.`, {httpStatus: 400});
    }
}
