import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {generateRandomInt} from '@/common/NumberUtils';
import {startTimer} from '@/common/timers';
import {Log} from '@/libs/base/Log';
import {describeFailure} from '../sending/HttpsError';

/** Spaces the attempts of a request that keeps failing, and says when it is time to give up. */
export class RequestThrottle {
    /** Milliseconds. 0 until a wait has been handed out. */
    private requestWaitTime = 0;

    private requestRetryCount = 0;

    private waiting: {cancel: () => void} | undefined;

    private readonly listeners = new Set<() => void>();

    constructor(private readonly name: string) {}

    /** Forgets all failures so far. A wait under way never ends. */
    clear(): void {
        this.requestWaitTime = 0;
        this.requestRetryCount = 0;
        if (this.waiting) {
            Log.info(`[RequestThrottle - ${this.name}] clearing timeoutID: pending`);
            this.waiting.cancel();
            this.waiting = undefined;
        }
        Log.info(`[RequestThrottle - ${this.name}] cleared`);
    }

    /** The first wait is random, so that many devices don't return to a recovering server at the same moment; each later one doubles. */
    getRequestWaitTime(): number {
        this.requestWaitTime = this.requestWaitTime
            ? Math.min(this.requestWaitTime * 2, CONST.NETWORK.MAX_RETRY_WAIT_TIME_MS)
            : generateRandomInt(CONST.NETWORK.MIN_RETRY_WAIT_TIME_MS, CONST.NETWORK.MAX_RANDOM_RETRY_WAIT_TIME_MS);
        return this.requestWaitTime;
    }

    getLastRequestWaitTime(): number {
        return this.requestWaitTime;
    }

    /**
     * For those who can use a wait, because nothing is on its way then. They hear of the one under way, or else of the next.
     *
     * @returns ends it
     */
    onWait(callback: () => void): () => void {
        if (this.waiting) {
            callback();
            return () => {};
        }
        this.listeners.add(callback);
        return () => void this.listeners.delete(callback);
    }

    /** Resolves when the next attempt is due. Rejects when there have been too many. */
    sleep(error: unknown, command: string): Promise<void> {
        this.requestRetryCount++;
        const maxRetries = command === WRITE_COMMANDS.OPEN_APP ? CONST.NETWORK.MAX_OPEN_APP_REQUEST_RETRIES : CONST.NETWORK.MAX_REQUEST_RETRIES;
        if (this.requestRetryCount > maxRetries) {
            return Promise.reject();
        }
        const waitTime = this.getRequestWaitTime();
        const {name, message, status} = describeFailure(error);
        Log.info(
            `[RequestThrottle - ${this.name}] Retrying request after error: '${name}', '${message}', '${status}'. Command: ${command}. Retry count:  ${this.requestRetryCount}. Wait time: ${waitTime}`,
        );
        return new Promise((resolve) => {
            this.waiting = {
                cancel: startTimer(() => {
                    this.waiting = undefined;
                    resolve();
                }, waitTime),
            };
            for (const tell of this.listeners) {
                tell();
            }
        });
    }
}
