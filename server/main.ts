import {parseArgs} from 'node:util';
import {LARGE_ACCOUNT_LOGIN} from './demo/largeAccount';
import {DEMO_PEOPLE} from './demo/people';
import {isStateName, STATE_NAMES} from './demo/states';
import type {Services} from './Services';
import {type RunningServer, startServer} from './startServer';

const USAGE = `The local server: the app's web API and real-time channel on this machine.

  --port NUMBER    where to listen (8080)
  --host ADDRESS   who may reach it (127.0.0.1: this machine only; 0.0.0.0: phones in your network too)
  --data FOLDER    where the data are kept, or :memory: (.data)
  --app FOLDER     the app as built for the browser, or the address of the server that has it
  --state NAME     what a new server begins with: ${STATE_NAMES.join(', ')} (demo)
  --dev            lets tests control the server over /dev/control
  --quiet          prints nothing but the address
  --help           prints this`;

const OPTIONS = {
    port: {type: 'string', default: '8080'},
    host: {type: 'string', default: '127.0.0.1'},
    data: {type: 'string', default: '.data'},
    app: {type: 'string'},
    state: {type: 'string', default: 'demo'},
    dev: {type: 'boolean', default: false},
    quiet: {type: 'boolean', default: false},
    help: {type: 'boolean', default: false},
} as const;

/** Something that the person at the keyboard can mend. */
class WrongOption extends Error {}

function readOptions() {
    const {values} = parseArgs({options: OPTIONS});
    const {port, state} = values;
    if (!/^\d{1,5}$/.test(port) || Number(port) > 65_535) {
        throw new WrongOption(`"${port}" is no port. Choose a number up to 65535.`);
    }
    if (!isStateName(state)) {
        throw new WrongOption(`There is no state "${state}". Choose one of ${STATE_NAMES.join(', ')}.`);
    }
    return {...values, port: Number(port), state};
}

/** Those of the demo's people who are still there. */
function listPeople({accounts}: Services): string[] {
    const busy = {login: LARGE_ACCOUNT_LOGIN, displayName: 'Busy Bee', role: 'has thousands of chats'};
    return [...DEMO_PEOPLE, busy]
        .filter(({login}) => accounts.findByPrimaryLogin(login)?.isJoined)
        .map(({login, displayName, role}) => `    ${login.padEnd(20)} ${displayName}, ${role}`);
}

function greet({url, services}: RunningServer, isOpenToOthers: boolean): void {
    const people = listPeople(services);
    const invitation = people.length > 0 ? 'Sign in as one of these.' : 'Sign up with any e-mail address.';
    console.log(`
  Ledgerra runs at ${url}

  ${invitation} Codes appear here and at ${url}dev/inbox${people.map((line) => `\n${line}`).join('')}

  This server is for development and demos. Keep no real data in it.${isOpenToOthers ? '\n  Everybody who can reach it can read the codes.' : ''}
  Ctrl+C stops it.
`);
}

async function main(): Promise<void> {
    const {port, host, data, app, state, dev: isDev, quiet, help} = readOptions();
    if (help) {
        console.log(USAGE);
        return;
    }
    const server = await startServer({port, host, data, app, state, isDev, log: quiet ? undefined : (line) => console.log(`  ${line}`)});
    if (quiet) {
        console.log(server.url);
    } else {
        greet(server, host !== '127.0.0.1' && host !== 'localhost');
    }
    const stop = () => void server.close().then(() => process.exit());
    process.on('SIGINT', stop);
    process.on('SIGTERM', stop);
}

function describeFailure(error: unknown): unknown {
    const code = error instanceof Error && 'code' in error ? String(error.code) : '';
    if (code === 'EADDRINUSE') {
        return 'The port is taken, perhaps by this server in another window. Stop that one, or choose another port with --port.';
    }
    if (error instanceof WrongOption || code.startsWith('ERR_PARSE_ARGS')) {
        return `${error instanceof Error ? error.message : error}\nTry --help.`;
    }
    return error;
}

main().catch((error: unknown) => {
    console.error(describeFailure(error));
    process.exitCode = 1;
});
