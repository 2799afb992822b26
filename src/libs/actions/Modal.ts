import {clamp} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {ModalState} from '@/types';

/** Closes one modal. While something waits for the closing it is told whether that will navigate. */
export type CloseModalFunction = (isNavigating?: boolean) => void;

/** One for each open modal, the topmost last. */
const closeFunctions: CloseModalFunction[] = [];

let pendingCallback: (() => void) | undefined;
let isNavigatingAfterClose: boolean | undefined;
let shouldCloseAll = false;

/** Takes an open modal into the list and returns what takes it out again. */
export function setCloseModal(closeModal: CloseModalFunction): () => void {
    if (!closeFunctions.includes(closeModal)) {
        closeFunctions.push(closeModal);
    }
    return () => {
        const index = closeFunctions.indexOf(closeModal);
        if (index >= 0) {
            closeFunctions.splice(index, 1);
        }
    };
}

/** Closes the topmost modal, or the one that lies `position` below it. */
export function closeTop(position = 0): void {
    if (closeFunctions.length === 0) {
        return;
    }
    const depth = clamp(position, 0, closeFunctions.length - 1);
    const [closeModal] = closeFunctions.splice(closeFunctions.length - 1 - depth, 1);
    if (pendingCallback) {
        closeModal?.(isNavigatingAfterClose);
    } else {
        closeModal?.();
    }
}

/**
 * Closes a modal and calls back once it is gone from the screen, at once when none is open. A later call with a callback takes the
 * place of one that still waits.
 */
export function close(onModalCloseCallback?: () => void, isNavigating = true, shouldCloseAllModals = false, position = 0): void {
    if (closeFunctions.length === 0) {
        onModalCloseCallback?.();
        return;
    }
    if (onModalCloseCallback) {
        pendingCallback = onModalCloseCallback;
    }
    shouldCloseAll = shouldCloseAllModals;
    isNavigatingAfterClose = isNavigating;
    closeTop(position);
}

/** Every modal reports here when it has gone from the screen. */
export function onModalDidClose(): void {
    if (!pendingCallback) {
        return;
    }
    if (closeFunctions.length > 0 && shouldCloseAll) {
        closeTop();
        return;
    }
    // Taken out before it runs: it may ask for the next closing itself, and one that fails must not run again.
    const callback = pendingCallback;
    pendingCallback = undefined;
    isNavigatingAfterClose = undefined;
    callback();
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function areAllModalsHidden(): boolean {
    return closeFunctions.length === 0;
}

export function setModalVisibility(isVisible: boolean, type: ModalState['type'] = null): void {
    Korund.merge(KORUNDKEYS.MODAL, {isVisible, type});
}

/** Lets the page make room, for instance by putting the keyboard away, before a modal takes it. */
export function willAlertModalBecomeVisible(isAboutToShow: boolean, isPopover = false): void {
    Korund.merge(KORUNDKEYS.MODAL, {willAlertModalBecomeVisible: isAboutToShow, isPopover});
}

export function setDisableDismissOnEscape(disableDismissOnEscape: boolean): void {
    Korund.merge(KORUNDKEYS.MODAL, {disableDismissOnEscape});
}

export function canDismissOnEscape(): boolean {
    return !Korund.get(KORUNDKEYS.MODAL)?.disableDismissOnEscape;
}
