import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {setShouldForceOffline} from '@/libs/network/NetworkActions';
import * as PersistedRequests from '@/libs/network/PersistedRequests';
import {clearSoundAssetsCache} from '@/libs/services/Sound';
import {appState} from './appState';
import {openApp} from './openApp';

/** What stays when the app is reset, and when a state is brought in for troubleshooting. */
export const KEYS_TO_PRESERVE: readonly string[] = getKeysWithRule('keptAtReset');

/** Writes that wait stay where they are, so that none is lost when the app is ended in the middle of this, and none is sent twice. */
const WAITING_WRITES: readonly string[] = [KORUNDKEYS.COLLECTION.QUEUED_WRITE, KORUNDKEYS.PERSISTED_REQUESTS, KORUNDKEYS.PERSISTED_ONGOING_REQUESTS];

/** Throws away what this device knows and loads it again. */
export async function clearKorundAndResetApp(shouldNavigateHome = false): Promise<void> {
    const wasUsingImportedState = appState.isUsingImportedState();
    Navigation.clearPreloadedRoutes();
    clearSoundAssetsCache();

    if (wasUsingImportedState) {
        // They belong to the account whose state was looked at.
        PersistedRequests.clear();
    }
    await isSaved(Korund.clear([...KEYS_TO_PRESERVE, ...WAITING_WRITES]));

    if (wasUsingImportedState) {
        setShouldForceOffline(false);
    }
    if (shouldNavigateHome) {
        Navigation.resetToHome();
    }
    const preservedSession = appState.getPreservedSession();
    if (preservedSession) {
        await isSaved(Korund.multiSet({[KORUNDKEYS.SESSION]: preservedSession, [KORUNDKEYS.PRESERVED_USER_SESSION]: null}));
    }
    await openApp();
}
