// npm start: from a fresh clone to the running app in one command.
import {spawn} from 'node:child_process';
import {buildWebApp, ensureInstalled, root, toolEnvironment} from './lib/project.mjs';

ensureInstalled();
console.log('Building the app for the browser ...');
const build = await buildWebApp();
if (build.code !== 0) {
    console.error(build.output);
    process.exit(build.code);
}
const server = spawn('tsx', ['server/main.ts', '--app', 'dist/web', '--data', '.data', ...process.argv.slice(2)], {
    cwd: root,
    env: toolEnvironment,
    stdio: 'inherit',
});
server.on('close', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => server.kill(signal));
}
