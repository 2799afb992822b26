// What every script needs before it can do its own work: the project's packages, the right Node, a way to run a tool.
// Written for any Node from 18 on and for a folder in which nothing is installed yet.
import {spawn, spawnSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {delimiter, dirname, join} from 'node:path';
import {createInterface} from 'node:readline';
import {fileURLToPath} from 'node:url';
import {stripVTControlCharacters} from 'node:util';
import {joinScripts} from './joinScripts.cjs';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');
export const cache = join(root, '.cache');

/** The tools run on the Node that the project brings along, whatever the machine has. */
export const toolEnvironment = {
    ...process.env,
    PATH: `${join(root, 'node_modules', '.bin')}${delimiter}${process.env.PATH ?? ''}`,
    // The bundler's own questions to its maker's servers: not needed, and they hang on a closed network.
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
};

function stampOf(name) {
    return join(cache, `${name}.stamp`);
}

function readStamp(name) {
    return existsSync(stampOf(name)) ? readFileSync(stampOf(name), 'utf8') : '';
}

function writeStamp(name, value) {
    mkdirSync(cache, {recursive: true});
    writeFileSync(stampOf(name), value);
}

/** Installs the packages when they are missing or the lock file has changed since. */
export function ensureInstalled() {
    const wanted = createHash('sha256')
        .update(readFileSync(join(root, 'package-lock.json')))
        .digest('hex');
    if (existsSync(join(root, 'node_modules', '.bin', 'expo')) && readStamp('packages') === wanted) {
        return;
    }
    console.log('Installing packages ...');
    const result = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {cwd: root, stdio: 'inherit', shell: process.platform === 'win32'});
    if (result.status !== 0) {
        throw new Error('npm could not install the packages; its own words stand above.');
    }
    writeStamp('packages', wanted);
}

/** Ends a tool with all that it has started. It gets a moment to tidy up. */
function end(child) {
    const send = (signal) => {
        try {
            process.kill(process.platform === 'win32' ? child.pid : -child.pid, signal);
        } catch {
            // It has ended by itself.
        }
    };
    send('SIGTERM');
    setTimeout(send, 5000, 'SIGKILL').unref();
}

/** Where the bundler is told to write what it is doing, one record a line. */
const EVENTS_PIPE = 3;

function followProgress(pipe, onProgress) {
    // A bundler that ends early may leave half a record.
    pipe.on('error', () => {});
    createInterface(pipe).on('line', (line) => {
        const progress = line.includes('bundling:progress') && /"progress":([\d.]+)/.exec(line)?.[1];
        if (progress) {
            onProgress(Number(progress));
        }
    });
}

/**
 * Runs a tool of the project and gives its exit code and output, as plain text. One that is still running at the deadline is ended.
 * `onProgress` hears from the bundler how far it has come, from 0 to 1.
 */
export function run(command, args, {cwd = root, env = {}, show = false, deadline, onProgress} = {}) {
    return new Promise((resolve) => {
        const child = spawn(command, args, {
            cwd,
            env: {...toolEnvironment, ...env, ...(onProgress && {LOG_EVENTS: String(EVENTS_PIPE)})},
            stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe', ...(onProgress ? ['pipe'] : [])],
            // A group of its own can be ended whole.
            detached: deadline !== undefined,
        });
        let output = '';
        const note = (chunk) => {
            output += chunk;
        };
        if (onProgress) {
            followProgress(child.stdio[EVENTS_PIPE], onProgress);
        }
        child.stdout?.on('data', note);
        child.stderr?.on('data', note);
        const endNow = () => end(child);
        const timer =
            deadline &&
            setTimeout(() => {
                note('\nError: it was still running when the time was up, and was ended.\n');
                endNow();
            }, deadline - Date.now());
        if (deadline) {
            process.once('exit', endNow);
        }
        const finish = (code, message = '') => {
            clearTimeout(timer);
            process.off('exit', endNow);
            resolve({code, output: stripVTControlCharacters(output + message)});
        };
        child.on('error', (error) => finish(1, error.message));
        child.on('close', (code) => finish(code ?? 1));
    });
}

const SOURCES = ['index.ts', 'app.config.ts', 'metro.config.js', 'babel.config.js', 'package-lock.json', 'src', 'assets', 'public'];

function newestChange(path) {
    if (!existsSync(path)) {
        return 0;
    }
    const stat = statSync(path);
    return stat.isDirectory() ? readdirSync(path).reduce((newest, name) => Math.max(newest, newestChange(join(path, name))), stat.mtimeMs) : stat.mtimeMs;
}

/** Builds the app for the browser into dist/web, unless that is already there and newer than its sources. */
export async function buildWebApp({force = false, env = {}, folder = 'dist/web', hasSourceMaps = false, deadline, onProgress} = {}) {
    const built = join(root, folder, 'index.html');
    const changed = Math.max(...SOURCES.map((name) => newestChange(join(root, name))));
    if (!force && existsSync(built) && statSync(built).mtimeMs > changed) {
        return {code: 0, output: 'The build is up to date.'};
    }
    const result = await run('expo', ['export', '-p', 'web', '--output-dir', folder, ...(hasSourceMaps ? ['--source-maps'] : [])], {
        env: {CI: '1', ...env},
        deadline,
        onProgress,
    });
    if (result.code === 0) {
        joinScripts(join(root, folder));
    }
    return result;
}

/** Nobody answers there: a journey catches what is sent to it. */
export const TRACING_SERVICE = 'http://tracing.invalid';

/** The app as it reports everything that it can, for the journey that searches its reports for secrets. */
export function buildTracedApp({deadline} = {}) {
    return buildWebApp({
        folder: 'dist/traced',
        env: {
            EXPO_PUBLIC_SENTRY_DSN: `${TRACING_SERVICE.replace('//', '//key@')}/1`,
            EXPO_PUBLIC_SEND_CRASH_REPORTS: 'true',
            EXPO_PUBLIC_ENVIRONMENT: 'staging',
        },
        deadline,
    });
}
