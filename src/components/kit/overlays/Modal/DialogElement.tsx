import {type ComponentProps, type PointerEvent, useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {getTabStops, listenToTabKey} from '@/components/kit/wrappers/FocusTrap';
import {isFocusNowhere} from '@/libs/ui/promisedFocus';
import {getFocusBeforeDialog} from './focusBeforeDialog';
import {holdStillWhilePressed} from './holdStill';
import {keepPressInside} from './keepPressInside';
import type {ModalProps} from './types';

type DialogElementProps = Omit<ComponentProps<'div'>, 'role'> & Required<Pick<ModalProps, 'role'>> & Pick<ModalProps, 'restoreFocusType'> & {isActive: boolean};

const {RESTORE_FOCUS_TYPE} = CONST.MODAL;

function watchPress(event: PointerEvent) {
    holdStillWhilePressed(event);
    keepPressInside(event);
}

/** Dialogs that hold the focus, the topmost last. */
const activeDialogs: HTMLElement[] = [];

/** Where the focus goes once the next dialog has closed too. */
let preservedFocus: HTMLElement | undefined;

function giveFocusBack(previous: HTMLElement | undefined, restoreFocusType: ModalProps['restoreFocusType']) {
    if (restoreFocusType === RESTORE_FOCUS_TYPE.PRESERVE) {
        preservedFocus = previous;
        return;
    }
    const target = previous?.isConnected ? previous : preservedFocus;
    preservedFocus = undefined;
    if (restoreFocusType !== RESTORE_FOCUS_TYPE.DELETE && target?.isConnected) {
        target.focus({preventScroll: true});
    }
}

/**
 * The browser's part of a modal: it takes the focus when it opens, keeps the Tab key inside, and gives the focus back. While it leaves
 * the screen it can neither be pressed nor read.
 */
export function DialogElement({isActive, restoreFocusType, role, children, ...props}: DialogElementProps) {
    const element = useRef<HTMLDivElement>(null);
    const restoreType = useRef(restoreFocusType);

    useEffect(() => {
        restoreType.current = restoreFocusType;
    }, [restoreFocusType]);

    useEffect(() => {
        const dialog = element.current;
        if (!isActive || !dialog) {
            return;
        }
        const focusedBefore = getFocusBeforeDialog();
        const isFocusInside = !!focusedBefore && dialog.contains(focusedBefore);
        activeDialogs.push(dialog);
        if (!isFocusInside) {
            // The dialog itself, so that a reader begins with its name and no control looks chosen.
            dialog.focus({preventScroll: true});
        }

        const isTop = () => activeDialogs.at(-1) === dialog;
        const stopListening = listenToTabKey((event) => {
            if (!isTop()) {
                return;
            }
            const stops = getTabStops([dialog]);
            const focused = document.activeElement;
            const edge = event.shiftKey ? stops[0] : stops.at(-1);
            const isOutside = !dialog.contains(focused);
            if (isOutside || focused === edge || (focused === dialog && event.shiftKey) || stops.length === 0) {
                event.preventDefault();
                (event.shiftKey ? stops.at(-1) : stops[0])?.focus();
            }
        });

        // A press may put something else in the place of what was pressed, as a menu does with a list that an item leads to.
        let focusedInside: Element | null = null;
        const noteFocus = () => {
            focusedInside = document.activeElement;
        };
        const changes = new MutationObserver(() => {
            if (focusedInside && !focusedInside.isConnected && isFocusNowhere() && isTop()) {
                dialog.focus({preventScroll: true});
            }
        });
        dialog.addEventListener('focusin', noteFocus);
        changes.observe(dialog, {childList: true, subtree: true});

        return () => {
            stopListening();
            dialog.removeEventListener('focusin', noteFocus);
            changes.disconnect();
            const wasTop = isTop();
            activeDialogs.splice(activeDialogs.indexOf(dialog), 1);
            const focused = document.activeElement;
            // Somebody may have moved on already, to a dialog that opened meanwhile or to another field.
            if (wasTop && (!focused || focused === document.body || dialog.contains(focused))) {
                giveFocusBack(isFocusInside ? undefined : focusedBefore, restoreType.current);
            }
        };
    }, [isActive]);

    return (
        // biome-ignore lint/a11y/useAriaPropsSupportedByRole: the role is always that of a dialog
        <div {...props} ref={element} role={role} tabIndex={-1} aria-modal inert={!isActive} onPointerDownCapture={watchPress}>
            {children}
        </div>
    );
}
