import {createServer} from 'node:net';
import {setTimeout as pause} from 'node:timers/promises';

/** Held like a lock. The system frees a port however its process ends, which it doesn't do with a file. */
const PORT = 39_417;

function takePort() {
    return new Promise((resolve) => {
        const server = createServer().unref();
        server.once('error', ({code}) => resolve(code !== 'EADDRINUSE'));
        server.listen(PORT, '127.0.0.1', () => resolve(true));
    });
}

/** Two full runs on one machine take longer together than one after the other. Nobody waits for ever, as the port may be a stranger's. */
export async function waitForOtherRuns(maxMinutes) {
    const end = Date.now() + maxMinutes * 60_000;
    if (await takePort()) {
        return;
    }
    console.log('Waiting for another run on this machine ...');
    while (Date.now() < end && !(await takePort())) {
        await pause(2000);
    }
}
