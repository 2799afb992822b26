import {BackgroundTaskResult, registerTaskAsync} from 'expo-background-task';
import {defineTask} from 'expo-task-manager';

/** The shortest time that the systems allow. They choose the moment themselves. */
const MINIMUM_INTERVAL_MINUTES = 15;

/**
 * Lets the system run a piece of work now and then while the app is in the background. Call it while the code loads.
 *
 * @param run settles when the work is done: the system puts the app to sleep again then
 */
export function defineBackgroundTask(name: string, run: () => Promise<void>): void {
    defineTask(name, async () => {
        await run();
        return BackgroundTaskResult.Success;
    });
    registerTaskAsync(name, {minimumInterval: MINIMUM_INTERVAL_MINUTES}).catch(() => {
        // The user or the system allows no work in the background.
    });
}
