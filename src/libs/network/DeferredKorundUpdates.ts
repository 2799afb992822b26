/*
 * Passes on the functions for deferred updates and adds the one that starts applying them.
 */
import {setMissingKorundUpdatesQueryPromise} from './deferredUpdates';
import {validateAndApplyDeferredUpdates} from './gapRecovery';

export {clear, enqueue, getMissingKorundUpdatesQueryPromise, getUpdates, isEmpty, setMissingKorundUpdatesQueryPromise} from './deferredUpdates';

/** Starts to apply the deferred updates. */
export function process(): void {
    // The promise is handed over, not awaited here.
    setMissingKorundUpdatesQueryPromise(validateAndApplyDeferredUpdates());
}
