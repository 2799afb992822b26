import {KORUNDKEYS} from '@/KORUNDKEYS';
import {follow, Korund} from '@/korund';

// What the app-wide actions have to know at once.

let hasLoadedApp = false;

let resolveIsLoadedStateKnown = () => {};
/** Settles once it is known whether this device has loaded its data before. */
export const isLoadedStateKnown = new Promise<void>((resolve) => {
    resolveIsLoadedStateKnown = resolve;
});

const getIsUsingImportedState = follow(KORUNDKEYS.IS_USING_IMPORTED_STATE);

Korund.connectWithoutView({
    key: KORUNDKEYS.HAS_LOADED_APP,
    callback: (value) => {
        hasLoadedApp = !!value;
        resolveIsLoadedStateKnown();
    },
});

export const appState = {
    getPreservedSession: follow(KORUNDKEYS.PRESERVED_USER_SESSION),
    isUsingImportedState: () => !!getIsUsingImportedState(),
    hasLoadedApp: () => hasLoadedApp,
};
