import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import {SERVER_PORT} from './serverAddress';

export type ReceivedRequest = {command: string; parameters: Record<string, string>};

/** What the server does with one request: an answer as an object, a text as it stands, or something worse. */
export type ScriptedAnswer = Record<string, unknown> | string | 'DROP' | {httpStatus: number};

type Script = (request: ReceivedRequest) => ScriptedAnswer | Promise<ScriptedAnswer>;

const ACCEPT: Script = () => ({jsonCode: 200});

async function readRequest(request: IncomingMessage): Promise<ReceivedRequest> {
    const pieces: Buffer[] = [];
    for await (const piece of request) {
        pieces.push(Buffer.from(piece));
    }
    const command = /api\/([^?]*)/.exec(request.url ?? '')?.[1] ?? '';
    const headers = {'content-type': request.headers['content-type'] ?? ''};
    const parameters: Record<string, string> = {};
    if (pieces.length) {
        // The toolkit's types know the phone's form, which nobody reads.
        const form = (await new Response(Buffer.concat(pieces), {headers}).formData()) as unknown as Iterable<[string, string | File]>;
        for (const [name, value] of form) {
            parameters[name] = typeof value === 'string' ? value : `[file ${value.name}]`;
        }
    }
    return {command, parameters};
}

/** A server that answers as a test tells it, and remembers what it was asked. Packets of the app's log don't count. */
export class ScriptedServer {
    readonly requests: ReceivedRequest[] = [];

    private script: Script = ACCEPT;

    private readonly server = createServer((request, response) => {
        this.handle(request, response).catch(() => request.socket.destroy());
    });

    async start(): Promise<void> {
        await new Promise<void>((resolve, reject) => {
            this.server.once('error', reject);
            this.server.listen(SERVER_PORT, '127.0.0.1', resolve);
        });
    }

    async stop(): Promise<void> {
        this.server.closeAllConnections();
        await new Promise((resolve) => {
            this.server.close(resolve);
        });
    }

    /** Forgets all requests and accepts everything again. */
    reset(): void {
        this.requests.length = 0;
        this.script = ACCEPT;
    }

    answer(script: Script): void {
        this.script = script;
    }

    /** The requests of one command, in the order in which they came. */
    received(command: string): ReceivedRequest[] {
        return this.requests.filter((request) => request.command === command);
    }

    private async handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
        const received = await readRequest(request);
        const isLog = received.command === 'Log';
        if (!isLog) {
            this.requests.push(received);
        }
        const answer = isLog ? {jsonCode: 200} : await this.script(received);
        if (answer === 'DROP') {
            request.socket.destroy();
            return;
        }
        const httpStatus = typeof answer === 'object' && typeof answer.httpStatus === 'number' ? answer.httpStatus : 200;
        response.writeHead(httpStatus, {'content-type': 'application/json'});
        response.end(typeof answer === 'string' ? answer : JSON.stringify(answer));
    }
}
