import {startTimer} from './timers';

const FIRST_DELAY_MS = 500;
const MAX_DELAY_MS = 8000;
/** About half a minute. Code that still can't be loaded then has most likely been replaced by a newer version. */
const MAX_TRIES = 8;

/** Fetches a part of the app's code, again and again while the connection is away. */
export async function retryLoading<Module>(load: () => Promise<Module>): Promise<Module> {
    for (let tries = 1; ; tries += 1) {
        try {
            return await load();
        } catch (error) {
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
