import {runAfterInteractions} from '@/common/runAfterInteractions';

function waitForNavigation(navigate: () => void): () => Promise<void> {
    return () => {
        navigate();
        return new Promise((resolve) => {
            runAfterInteractions(resolve);
        });
    };
}

/**
 * Wraps what opens a page, so that it settles once the page has come in. With `useSingleExecution` a menu takes no other press until then.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useWaitForNavigation(): typeof waitForNavigation {
    return waitForNavigation;
}
