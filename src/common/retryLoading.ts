import {startTimer} from './timers';

const FIRST_DELAY_MS = 500;
const MAX_DELAY_MS = 8000;
/** About half a minute. Code that still can't be loaded then has most likely been replaced by a newer version. */
const MAX_TRIES = 8;

/** A browser tells when it has no connection at all. Phones have the code with them. */
const isConnected = () => typeof navigator === 'undefined' || navigator.onLine !== false;

function waitForConnection(): Promise<void> {
    return new Promise((resolve) => addEventListener('online', () => resolve(), {once: true}));
}

/** Fetches a part of the app's code, again and again while the connection is bad. Without any it waits, and fetches it as soon as there is one. */
export async function retryLoading<Module>(load: () => Promise<Module>): Promise<Module> {
    for (let tries = 1; ; tries += 1) {
        try {
            return await load();
        } catch (error) {
            if (!isConnected()) {
                tries = 0;
                await waitForConnection();
                continue;
            }
            if (tries === MAX_TRIES) {
                throw error;
            }
            const delay = Math.min(FIRST_DELAY_MS * 2 ** (tries - 1), MAX_DELAY_MS);
            await new Promise<void>((resolve) => {
                startTimer(resolve, delay);
            });
        }
    }
}
