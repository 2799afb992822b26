import {Log} from '@/libs/base/Log';
import {flush, waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {defineBackgroundTask} from '@/platform/backgroundTasks';

const FLUSH_TASK = 'FLUSH-SEQUENTIAL-QUEUE-BACKGROUND-FETCH';

/** Sends what somebody wrote just before they put the phone away. */
export function defineBackgroundTasks(): void {
    defineBackgroundTask(FLUSH_TASK, () => {
        Log.info('BackgroundTask', true, `Executing ${FLUSH_TASK} background task at ${new Date().toISOString()}`);
        flush();
        return waitForIdle();
    });
}
