// npm run dev: the app with live reload, and the local server beside it.
import {spawn} from 'node:child_process';
import {ensureInstalled, root, toolEnvironment} from './lib/project.mjs';

const SERVER_PORT = process.env.LEDGERRA_PORT ?? '8765';
const APP_PORT = process.env.LEDGERRA_APP_PORT ?? '8081';

ensureInstalled();
const children = [
    spawn('tsx', ['watch', 'server/main.ts', '--dev', '--port', SERVER_PORT, '--app', `http://localhost:${APP_PORT}/`], {
        cwd: root,
        env: toolEnvironment,
        stdio: 'inherit',
    }),
    // Without this, everybody in the network could read the source.
    spawn('expo', ['start', '--web', '--localhost', '--port', APP_PORT], {
        cwd: root,
        env: {...toolEnvironment, EXPO_PUBLIC_API_ROOT: `http://localhost:${SERVER_PORT}/`},
        stdio: 'inherit',
    }),
];
const stop = () => {
    for (const child of children) {
        child.kill();
    }
};
for (const child of children) {
    child.on('close', (code) => {
        stop();
        process.exit(code ?? 0);
    });
}
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
