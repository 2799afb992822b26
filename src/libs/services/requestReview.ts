/*
 * Goes through the store's checks in order and asks for the prompt only when they pass; what the
 * store's calls throw is logged and not handed to the caller.
 */
import {Log} from '@/libs/base/Log';
import {storeReview} from '@/platform/storeReview';

/** Asks the app store to show its rating prompt. Whether it does is the store's affair. */
export async function requestReview(): Promise<void> {
    try {
        // The method is optional: where the platform has none, the call yields `undefined`, which
        // becomes `false` and ends the request here.
        const hasAction = (await storeReview.hasAction?.()) ?? false;
        if (!hasAction) {
            Log.info('[StoreReview] No review action found', false, {hasAction});
            return;
        }
        const available = (await storeReview.isAvailable?.()) ?? false;
        if (!available) {
            Log.info('[StoreReview] Review not available');
            return;
        }
        Log.info('[StoreReview] Requesting review', false, {available});
        if (!storeReview.requestNativeReview) {
            Log.hmmm('[StoreReview] No requestNativeReview function found');
            return;
        }
        await storeReview.requestNativeReview();
    } catch (error) {
        Log.hmmm('[StoreReview] Error requesting review', {error});
    }
}
