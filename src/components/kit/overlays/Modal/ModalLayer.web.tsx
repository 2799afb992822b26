/*
 * Puts a modal into the browser page and ties it to the Escape key and the history. While active
 * it listens for both, and each asks the owner to close through the same ref. Closing comes in two
 * steps: first isActive falls, which drops the listeners and starts the release of the history,
 * then isMounted falls, which removes the dialog and reports it gone once that release has
 * settled.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useRef} from 'react';
import {createPortal} from 'react-dom';
import {CONST} from '@/CONST';
import {canDismissOnEscape} from '@/libs/actions/Modal';
import {KeyboardShortcut} from '@/libs/ui/KeyboardShortcut';
import {holdNavigationBack, listenToNavigation} from '@/platform/browserHistory/modalEntries';
import {DialogElement} from './DialogElement';
import type {ModalLayerProps} from './ModalLayerProps';

/**
 * Layers share one z-index, so among open ones the later element in the body lies on top.
 */
const LAYER_STYLE = {position: 'fixed', inset: 0, display: 'flex', flexDirection: 'column', zIndex: 1000, outline: 'none'} as const;

export function ModalLayer({
    children,
    isMounted,
    isActive,
    onRequestClose,
    onGone,
    shouldHandleNavigationBack,
    shouldCloseWhenBrowserNavigationChanged,
    accessibilityLabel,
    role = 'dialog',
    restoreFocusType,
    testID,
}: ModalLayerProps) {
    // Listeners read the callback from here when they fire, so a new function on each render
    // doesn't make them subscribe again.
    const latestRequest = useRef(onRequestClose);
    const backReleased = useRef<Promise<void> | undefined>(undefined);

    useEffect(() => {
        latestRequest.current = onRequestClose;
    }, [onRequestClose]);

    // As the modal enters the page. A plain effect runs some time later, and on a busy page a key gets in between.
    useLayoutEffect(() => {
        if (!isActive) {
            return;
        }
        const {shortcutKey, descriptionKey, modifiers} = CONST.KEYBOARD_SHORTCUTS.ESCAPE;
        // Whether Escape may close is asked at each press, not when the modal opens.
        return KeyboardShortcut.subscribe(shortcutKey, () => canDismissOnEscape() && latestRequest.current(), descriptionKey, modifiers, true);
    }, [isActive]);

    useEffect(() => {
        if (!isActive) {
            return;
        }
        if (shouldHandleNavigationBack) {
            const release = holdNavigationBack(() => latestRequest.current());
            return () => {
                backReleased.current = release();
            };
        }
        return shouldCloseWhenBrowserNavigationChanged ? listenToNavigation(() => latestRequest.current()) : undefined;
    }, [isActive, shouldHandleNavigationBack, shouldCloseWhenBrowserNavigationChanged]);

    // Reaches the newest onGone without being a dependency, so a changed callback can't cause a
    // second report.
    const reportGone = useEffectEvent(onGone);
    useEffect(() => {
        if (isMounted) {
            return;
        }
        // What follows may open a page, so the history must have come to rest.
        const released = backReleased.current;
        // Cleared so that a later closing doesn't wait for this one's promise.
        backReleased.current = undefined;
        if (released) {
            released.then(reportGone);
        } else {
            reportGone();
        }
    }, [isMounted]);

    // Stands below the hooks because the effect above must still run when nothing is drawn.
    if (!isMounted) {
        return null;
    }
    return createPortal(
        <DialogElement
            isActive={isActive}
            restoreFocusType={restoreFocusType}
            role={role}
            aria-label={accessibilityLabel}
            data-testid={testID}
            style={LAYER_STYLE}
        >
            {children}
        </DialogElement>,
        document.body,
    );
}
