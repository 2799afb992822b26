import {isSecretPath, maskPath} from '@/common/maskSecrets';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {Navigation} from '@/libs/Navigation';
import {readOnce} from '@/libs/records/readOnce';
import {openSystemSettings} from '@/platform/outsideLinks';

/** The pages of a share, and those that lead back to one. Its item is handed over only once. */
const OF_A_SHARE = /^\/?share\/|backTo=(?:%2F)?share%2F/;

/** Where the app opens the next time. A path that signs somebody in is never kept. */
export function updateLastVisitedPath(path: string): void {
    if (!isSecretPath(path) && !OF_A_SHARE.test(path)) {
        Korund.set(KORUNDKEYS.LAST_VISITED_PATH, path);
    }
}

/** Where the user was when the app ran last. Nothing after a sign-out. */
export function getLastVisitedPath(): Promise<string | undefined> {
    return readOnce(KORUNDKEYS.LAST_VISITED_PATH);
}

/** Run when the app leaves the foreground: the system may end it there. */
export function saveCurrentPathBeforeBackground(): void {
    try {
        const currentPath = Navigation.getActiveRoute();
        if (currentPath) {
            Log.info('Saving current path before background', false, {currentPath: maskPath(currentPath)});
            updateLastVisitedPath(currentPath);
        }
    } catch (error) {
        Log.warn('Failed to save current path before background', {error});
    }
}

/** Opens the app's page in the system's settings. The system ends an app whose permissions change, so the page is kept. */
export function goToSettings(): void {
    openSystemSettings();
    saveCurrentPathBeforeBackground();
}
