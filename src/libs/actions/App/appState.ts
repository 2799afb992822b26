import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Session} from '@/types';

// What the app-wide actions have to know at once.

let session: Session = {};
let preservedSession: Session | undefined;
let isUsingImportedState = false;
let hasLoadedApp = false;

let resolveIsLoadedStateKnown = () => {};
/** Settles once it is known whether this device has loaded its data before. */
export const isLoadedStateKnown = new Promise<void>((resolve) => {
    resolveIsLoadedStateKnown = resolve;
});

Korund.connectWithoutView({
    key: KORUNDKEYS.SESSION,
    callback: (value) => {
        session = value ?? {};
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.PRESERVED_USER_SESSION,
    callback: (value) => {
        preservedSession = value;
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.IS_USING_IMPORTED_STATE,
    callback: (value) => {
        isUsingImportedState = !!value;
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.HAS_LOADED_APP,
    callback: (value) => {
        hasLoadedApp = !!value;
        resolveIsLoadedStateKnown();
    },
});

export const appState = {
    getSession: () => session,
    getPreservedSession: () => preservedSession,
    isUsingImportedState: () => isUsingImportedState,
    hasLoadedApp: () => hasLoadedApp,
};
