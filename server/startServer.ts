import {createServer} from 'node:http';
import type {AddressInfo, Socket} from 'node:net';
import {join} from 'node:path';
import {Accounts} from './accounts/Accounts';
import {Codes} from './accounts/Codes';
import {Mailbox} from './accounts/Mailbox';
import {Sessions} from './accounts/Sessions';
import {Clock} from './Clock';
import {ChannelServer} from './channel/ChannelServer';
import {CommandRunner} from './commands/CommandRunner';
import {COMMANDS} from './commands/index';
import {fillState, type StateName} from './demo/states';
import {Controls} from './dev/Controls';
import {FileStore} from './files/FileStore';
import {findApp} from './http/appFiles';
import {resumeOutside} from './outside';
import {Troubles} from './outside/Troubles';
import {Router} from './Router';
import {RecordStore} from './records/RecordStore';
import {takeAutomaticStepsEachDay} from './records/reports/automaticSteps';
import type {Services} from './Services';
import {Database, IN_MEMORY} from './storage/Database';
import {Secrets} from './storage/Secrets';
import {UpdateLog} from './updates/UpdateLog';

export type ServerOptions = {
    /** 0 takes any free one. */
    port?: number;
    host?: string;
    /** Folder in which the data are kept, or ":memory:". */
    data?: string;
    /** Folder of the app as built for the browser, or the address of the server that has it. */
    app?: string;
    /** Lets tests control the server over /dev/control. */
    isDev?: boolean;
    /** What a server without data begins with. */
    state?: StateName;
    log?: (line: string) => void;
};

export type RunningServer = {
    /** With "/" at its end. */
    url: string;
    services: Services;
    close: () => Promise<void>;
};

/** The local server: the app's web API and real-time channel on this machine, for development, demos and tests. */
export async function startServer(options: ServerOptions = {}): Promise<RunningServer> {
    const {port = 0, host = '127.0.0.1', data = IN_MEMORY, app, isDev = false, state = 'demo', log = () => undefined} = options;
    const databaseFile = data === IN_MEMORY ? IN_MEMORY : join(data, 'server.db');
    const database = new Database(databaseFile);
    const secrets = new Secrets(databaseFile);
    const clock = new Clock();
    const accounts = new Accounts(database);
    const store = new RecordStore(database, accounts);
    const channel = new ChannelServer();
    const services: Services = {
        database,
        secrets,
        clock,
        accounts,
        codes: new Codes(database, secrets, clock),
        sessions: new Sessions(database, secrets, clock),
        mailbox: new Mailbox(database, clock, log),
        store,
        updateLog: new UpdateLog(database),
        channel,
        files: new FileStore(database, store),
        troubles: new Troubles(),
        later: (milliseconds, work) =>
            clock.after(milliseconds, () => {
                try {
                    runner.change(work);
                } catch (error) {
                    // Nobody is waiting for an answer, and nothing has been changed.
                    log(`Work that was left for later has failed: ${String(error)}`);
                }
            }),
        log,
    };
    const controls = new Controls();
    const runner = new CommandRunner(services, COMMANDS, controls.isPushLost);
    if (database.isEmpty()) {
        fillState(services, state);
    }
    resumeOutside(services);
    takeAutomaticStepsEachDay(services);

    const router = new Router({services, runner, controls, isDev, app: app === undefined ? undefined : findApp(app)});
    const server = createServer((request, response) => void router.handle(request, response));
    // On a busy machine a client is late to see that an idle connection has been closed, and sends into it.
    server.keepAliveTimeout = 120_000;
    server.on('upgrade', (request, stream, head) => channel.accept(request, stream, head));
    /** Also those of the real-time channel, which the server of Node forgets once it has handed them over. */
    const connections = new Set<Socket>();
    server.on('connection', (connection) => {
        connections.add(connection);
        connection.once('close', () => connections.delete(connection));
    });
    await new Promise<void>((resolve, reject) => {
        server.once('error', reject);
        server.listen(port, host, resolve);
    });
    // A server that listens on a port has an address of this form.
    const address = server.address() as AddressInfo;
    return {
        url: `http://localhost:${address.port}/`,
        services,
        close: async () => {
            clock.clear();
            channel.close();
            await new Promise((resolve) => {
                server.close(resolve);
                for (const connection of connections) {
                    connection.destroy();
                }
            });
            database.close();
        },
    };
}
