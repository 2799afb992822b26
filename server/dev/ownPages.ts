import type {IncomingMessage, ServerResponse} from 'node:http';
import {CONST} from '@/CONST';
import {listPeople} from '../accounts/listPeople';
import type {CommandRunner} from '../commands/CommandRunner';
import {Refusal} from '../commands/Refusal';
import {readBody} from '../http/requestBody';
import {respondWithHTML, respondWithJSON, respondWithText} from '../http/respond';
import type {Services} from '../Services';
import type {Controls} from './Controls';
import {type ControlOrder, carryOutOrder} from './control';
import {buildInboxPage} from './inboxPage';

// Pages that a real server has not: the inbox and the switches for tests.

type Parts = {services: Services; runner: CommandRunner; controls: Controls; isDev: boolean; app?: object};

export function isOwnPage(path: string): boolean {
    return path.startsWith('/dev/');
}

export async function answerOwnPage(parts: Parts, request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> {
    const {clock, mailbox} = parts.services;
    const [, , page = ''] = url.pathname.split('/');
    if (page === 'inbox') {
        // The quick way in leads to the app, which may be served from somewhere else.
        const people = parts.app ? listPeople(parts.services) : [];
        respondWithHTML(response, 200, buildInboxPage(mailbox.list(), people, clock.now()));
    } else if (page === 'inbox.json') {
        await respondWithJSON(request, response, 200, mailbox.list(url.searchParams.get('to') ?? undefined));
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
