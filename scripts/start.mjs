// npm start: from a fresh clone to the running app in one command. What follows "npm start --" goes to the server.
import {spawn} from 'node:child_process';
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {buildWebApp, ensureInstalled, root, toolEnvironment} from './lib/project.mjs';

const options = process.argv.slice(2);

if (options.includes('--help')) {
    console.log(readFileSync(join(root, 'server', 'usage.txt'), 'utf8').trimEnd());
    process.exit();
}

const {isTTY} = process.stdout;
let shown = -1;

/** One line that counts up. Where the output is kept, as in a log, a line for each tenth. */
function showProgress(progress) {
    const percent = isTTY ? Math.floor(progress * 100) : Math.floor(progress * 10) * 10;
    if (percent > shown) {
        shown = percent;
        process.stdout.write(`${isTTY ? '\r' : ''}Building the app for the browser ... ${percent} %${isTTY ? '' : '\n'}`);
    }
}

ensureInstalled();
const build = await buildWebApp({onProgress: showProgress});
if (isTTY && shown >= 0) {
    process.stdout.write('\n');
}
if (build.code !== 0) {
    console.error(build.output);
    process.exit(build.code);
}
const server = spawn('tsx', ['server/main.ts', '--app', 'dist/web', ...options], {cwd: root, env: toolEnvironment, stdio: 'inherit'});
server.on('close', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => server.kill(signal));
}
