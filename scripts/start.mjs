// npm start: from a fresh clone to the running app in one command. What follows "npm start --" goes to the server.
import {spawn} from 'node:child_process';
import {buildWebApp, ensureInstalled, root, toolEnvironment} from './lib/project.mjs';

const options = process.argv.slice(2);

ensureInstalled();
if (!options.includes('--help')) {
    console.log('Building the app for the browser ...');
    const build = await buildWebApp();
    if (build.code !== 0) {
        console.error(build.output);
        process.exit(build.code);
    }
}
const server = spawn('tsx', ['server/main.ts', '--app', 'dist/web', ...options], {cwd: root, env: toolEnvironment, stdio: 'inherit'});
server.on('close', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => server.kill(signal));
}
