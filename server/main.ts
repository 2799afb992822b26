/*
 * Reads the command line, starts the server and says on the console where it runs and who can sign
 * in. Options are checked before anything starts, and whatever fails on the way ends in
 * describeFailure, which gives a short hint for what the user can mend and the whole error for the
 * rest. Once it runs, a signal to stop closes the server before the process ends.
 */
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {parseArgs} from 'node:util';
import {ACCOUNTANT} from './demo/areas/coding';
import {LARGE_ACCOUNT_LOGIN} from './demo/largeAccount';
import {DEMO_PEOPLE} from './demo/people';
import {isStateName, STATE_NAMES} from './demo/states';
import type {Services} from './Services';
import {type RunningServer, startServer} from './startServer';

/** A file of its own, because `npm start -- --help` shows it before anything is installed. */
const readUsage = () => readFileSync(join(import.meta.dirname, 'usage.txt'), 'utf8');

/**
 * The types here decide what parseArgs returns, so the port stays a string until readOptions has
 * checked it.
 */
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
    // The pattern turns away "80a" and "-1". Five digits can still be too many, as in 70000, so
    // the number is compared too.
    if (!/^\d{1,5}$/.test(port) || Number(port) > 65_535) {
        throw new WrongOption(`"${port}" is no port. Choose a number up to 65535.`);
    }
    if (!isStateName(state)) {
        throw new WrongOption(`There is no state "${state}". Choose one of ${STATE_NAMES.join(', ')}.`);
    }
    return {...values, port: Number(port), state};
}

/** The demo's people who are still there. */
function listPeople({accounts}: Services): string[] {
    const busy = {login: LARGE_ACCOUNT_LOGIN, displayName: 'Busy Bee', role: 'has thousands of chats'};
    const accountant = {login: ACCOUNTANT, displayName: 'Nora Brandt', role: 'keeps the books of a bakery and of a builder'};
    // A login that the chosen state lacks, or whose account has not joined, drops out here. With
    // nobody left, greet invites to sign up instead.
    return [...DEMO_PEOPLE, accountant, busy]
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
    // Help comes after the options are checked, so a wrong port is reported even beside --help.
    if (help) {
        console.log(readUsage().trimEnd());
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

/**
 * Node marks its errors with a code. The prefix covers the whole family that parseArgs throws,
 * such as for an unknown option.
 */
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
    // Setting the code, and not exiting at once, lets the message be written out first.
    process.exitCode = 1;
});
