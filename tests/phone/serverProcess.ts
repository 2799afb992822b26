/*
 * Starts the server as a child process, takes the first output as its address, and offers a close
 * that waits until the process is gone.
 */
import {spawn} from 'node:child_process';
import {once} from 'node:events';
import {join} from 'node:path';
import {SERVER_PORT} from '../network/serverAddress';

export type ServerProcess = {url: string; close: () => Promise<void>};

/** The local server with its demo people, where the app looks for it. */
export function startServerProcess(): Promise<ServerProcess> {
    const options = ['--port', String(SERVER_PORT), '--data', ':memory:', '--dev', '--quiet'];
    const child = spawn(process.execPath, ['--import', 'tsx', join(__dirname, '../../server/main.ts'), ...options], {stdio: ['ignore', 'pipe', 'pipe']});
    let complaints = '';
    child.stderr.on('data', (text) => {
        complaints += text;
    });
    const ended = once(child, 'close');
    const close = async () => {
        child.kill();
        await ended;
    };
    return new Promise((resolve, reject) => {
        child.stdout.once('data', (url) => resolve({url: String(url).trim(), close}));
        // Once the address has settled the promise, a later end changes nothing. Before that, an
        // early exit fails with the collected error output, and a failed start with its own error.
        ended.then(() => reject(new Error(`The local server has ended: ${complaints}`)), reject);
    });
}
