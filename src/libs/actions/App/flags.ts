import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Session} from '@/types';

export {
    clearTendaraPermissionDenied,
    setIsOpenAppFailureModalOpen,
    /** @deprecated Nothing uses this. It stays because its name is agreed. */ showTendaraPermissionDenied,
} from '@/libs/network/sending/failureDialogs';

/** The home list shows its first row. */
export function setSidebarLoaded(): void {
    Korund.set(KORUNDKEYS.IS_SIDEBAR_LOADED, true);
}

export function setAppLoading(isLoading: boolean): void {
    Korund.set(KORUNDKEYS.IS_LOADING_APP, isLoading);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function setPreservedUserSession(session: Session): void {
    Korund.set(KORUNDKEYS.PRESERVED_USER_SESSION, session);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function setIsUsingImportedState(isUsing: boolean): void {
    Korund.set(KORUNDKEYS.IS_USING_IMPORTED_STATE, isUsing);
}

/** Opens or closes the question whether to go on in the classic app. */
export function setIsOpenConfirmNavigateLedgerraClassicModalOpen(isOpen: boolean): void {
    Korund.merge(KORUNDKEYS.IS_OPEN_CONFIRM_NAVIGATE_LEDGERRA_CLASSIC_MODAL_OPEN, isOpen);
}

/**
 * Tells that the server no longer speaks with this version of the app.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function alertUser(): void {
    Korund.set(KORUNDKEYS.UPDATE_REQUIRED, true);
}

/** Notes that it is known whether the address that opened the app leads to a room for everybody. */
export function doneCheckingPublicRoom(): void {
    Korund.set(KORUNDKEYS.IS_CHECKING_PUBLIC_ROOM, false);
}

/** Remembers that somebody doesn't want to be asked for their address book again. */
export function setHasDeniedContactImportPrompt(hasDenied: boolean): void {
    Korund.set(KORUNDKEYS.HAS_DENIED_CONTACT_IMPORT_PROMPT, hasDenied);
}
