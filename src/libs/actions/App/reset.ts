import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, mergeUpdate, setUpdate} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {resetSyncForNextAccount} from '@/libs/network';
import {clearSoundAssetsCache} from '@/libs/services/Sound';
import {appState} from './appState';
import {openApp} from './openApp';

/** What stays when the app is reset, and when a state is brought in for troubleshooting. */
export const KEYS_TO_PRESERVE: readonly string[] = getKeysWithRule('keptAtReset');

/** Writes that wait stay where they are, so that none is lost when the app is ended in the middle of this, and none is sent twice. */
const WAITING_WRITES: readonly string[] = [KORUNDKEYS.COLLECTION.QUEUED_WRITE, KORUNDKEYS.PERSISTED_REQUESTS, KORUNDKEYS.PERSISTED_ONGOING_REQUESTS];

/**
 * Ends the look at another device's state. All of it is one turn, which reaches the disk whole: ended in the middle, the app starts with the one
 * state or with the other.
 */
async function leaveImportedState(): Promise<void> {
    const ownSession = appState.getPreservedSession();
    // What was tried there belongs to the account whose state was looked at.
    resetSyncForNextAccount();
    Korund.clear(KEYS_TO_PRESERVE.filter((key) => key !== KORUNDKEYS.ACCOUNT));
    await isSaved(
        Korund.update([
            ...(ownSession ? [setUpdate(KORUNDKEYS.SESSION, ownSession), setUpdate(KORUNDKEYS.PRESERVED_USER_SESSION, null)] : []),
            mergeUpdate(KORUNDKEYS.NETWORK, {shouldForceOffline: false}),
        ]),
    );
}

/** Throws away what this device knows and loads it again. */
export async function clearKorundAndResetApp(shouldNavigateHome = false): Promise<void> {
    Navigation.clearPreloadedRoutes();
    clearSoundAssetsCache();
    if (appState.isUsingImportedState()) {
        await leaveImportedState();
    } else {
        await isSaved(Korund.clear([...KEYS_TO_PRESERVE, ...WAITING_WRITES]));
    }
    if (shouldNavigateHome) {
        Navigation.resetToHome();
    }
    await openApp();
}
