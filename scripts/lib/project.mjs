// What every script needs before it can do its own work: the project's packages, the right Node, a way to run a tool.
// Written for any Node from 18 on and for a folder in which nothing is installed yet.
import {spawn, spawnSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {delimiter, dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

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

/** Runs a tool of the project and gives its exit code and output. */
export function run(command, args, {cwd = root, env = {}, show = false} = {}) {
    return new Promise((resolve) => {
        const child = spawn(command, args, {cwd, env: {...toolEnvironment, ...env}, stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe']});
        let output = '';
        child.stdout?.on('data', (chunk) => {
            output += chunk;
        });
        child.stderr?.on('data', (chunk) => {
            output += chunk;
        });
        child.on('error', (error) => resolve({code: 1, output: `${output}${error.message}`}));
        child.on('close', (code) => resolve({code: code ?? 1, output}));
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
export async function buildWebApp({force = false, env = {}, folder = 'dist/web'} = {}) {
    const built = join(root, folder, 'index.html');
    const changed = Math.max(...SOURCES.map((name) => newestChange(join(root, name))));
    if (!force && existsSync(built) && statSync(built).mtimeMs > changed) {
        return {code: 0, output: 'The build is up to date.'};
    }
    return run('expo', ['export', '-p', 'web', '--output-dir', folder], {env: {CI: '1', ...env}});
}
