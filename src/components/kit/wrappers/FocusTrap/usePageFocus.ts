import {type RefObject, useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {blurActiveElement} from '@/libs/ui/blurActiveElement';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';
import {KeyboardShortcut} from '@/libs/ui/KeyboardShortcut';
import {getTopModalLayer, isReadyToFocus} from '@/libs/ui/modalLayers';
import {getTabStops} from './getTabStops';

const HEADING = 'h1, [role="heading"][aria-level="1"]';

/** Whether no control has the keyboard: a page's heading takes the focus only to be read out. */
export const isNoControl = (element: Element | null): boolean => !element || element === document.body || element.matches(HEADING);

function focusHeading(page: Element): void {
    const heading = page.querySelector<HTMLElement>(HEADING);
    if (heading) {
        heading.tabIndex = -1;
        heading.style.outline = 'none';
        heading.focus({preventScroll: true});
    } else {
        blurActiveElement();
    }
}

/**
 * A page that covers others takes the focus off them: Enter would press what nobody sees, and a screen reader would not tell that a page has come.
 * Its heading has it until a field wants it. When a page above has gone, the focus is where it was, unless Enter is to press the page's own button.
 * Returns the control that had the focus last.
 */
export function usePageFocus(container: RefObject<HTMLElement | null>, isInFront: boolean): RefObject<HTMLElement | null> {
    const lastFocused = useRef<HTMLElement>(null);
    const hasArrived = useRef(false);
    /** The place of that control among the stops of the Tab key, in case the page is drawn anew with what was chosen meanwhile. */
    const lastPlace = useRef(-1);

    useEffect(() => {
        if (!isInFront) {
            return;
        }
        const onFocusIn = ({target}: FocusEvent) => {
            if (target instanceof HTMLElement && container.current?.contains(target) && !isNoControl(target)) {
                lastFocused.current = target;
            }
        };
        document.addEventListener('focusin', onFocusIn);
        return () => {
            document.removeEventListener('focusin', onFocusIn);
            const page = container.current;
            lastPlace.current = page && lastFocused.current ? getTabStops([page]).indexOf(lastFocused.current) : -1;
        };
    }, [isInFront, container]);

    useEffect(() => {
        if (!isInFront) {
            return;
        }
        if (hasArrived.current) {
            return runAfterInteractions(() => {
                const page = container.current;
                const focused = document.activeElement;
                if (!page || (page.contains(focused) && !isNoControl(focused)) || getTopModalLayer()) {
                    return;
                }
                const last = lastFocused.current;
                if (last && !last.isConnected) {
                    lastFocused.current = getTabStops([page])[lastPlace.current] ?? null;
                }
                const isEnterTaken = KeyboardShortcut.isBound(CONST.KEYBOARD_SHORTCUTS.ENTER.shortcutKey);
                // A field would bring up the keyboard of a touch screen
                if (last?.isConnected && !isEnterTaken && (canFocusInputOnScreenFocus() || !last.matches('input, textarea'))) {
                    last.focus({preventScroll: true});
                } else {
                    focusHeading(page);
                }
            });
        }
        let isCurrent = true;
        // A menu or dialog that has led here gives the focus back first
        isReadyToFocus().then(() => {
            const page = container.current;
            const focused = document.activeElement;
            if (!isCurrent || !page) {
                return;
            }
            hasArrived.current = true;
            if (!page.contains(focused) && !getTopModalLayer()) {
                focusHeading(page);
            }
        });
        return () => {
            isCurrent = false;
        };
    }, [isInFront, container]);

    return lastFocused;
}
