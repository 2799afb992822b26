import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

// What the app-wide actions have to know at once.

export const appState = {
    getPreservedSession: () => Korund.get(KORUNDKEYS.PRESERVED_USER_SESSION),
    isUsingImportedState: () => !!Korund.get(KORUNDKEYS.IS_USING_IMPORTED_STATE),
    hasLoadedApp: () => !!Korund.get(KORUNDKEYS.HAS_LOADED_APP),
};
