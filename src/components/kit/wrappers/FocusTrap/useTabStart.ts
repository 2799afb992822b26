import {type RefObject, useEffect} from 'react';
import {getTopModalLayer} from '@/libs/ui/modalLayers';
import {isFocusNowhere} from '@/libs/ui/promisedFocus';
import {findStopBeside, getTabStops} from './getTabStops';

/** The control of the main area that had the focus last, on whichever page. Before there is one, the Tab key begins at the top of the window. */
let lastFocused: HTMLElement | undefined;

/** A page that takes the place of another one of its kind has the same controls, drawn anew. */
const isSameControl = (one: HTMLElement, other: HTMLElement | undefined) =>
    one === other || (!!other && one.ariaLabel === other.ariaLabel && one.textContent === other.textContent && one.tagName === other.tagName);

/**
 * For a page of the main area. What had the focus may go: its panel closes, its row is deleted, its page gives way to another.
 * The next Tab then goes on in the page in front, after the control that had the focus there, and not at the tab bar.
 */
export function useTabStart(container: RefObject<HTMLElement | null>, isActive: boolean): void {
    useEffect(() => {
        if (!isActive) {
            return;
        }
        // The browser itself goes on from where the pointer has pressed
        let isPlaceKnown = false;
        const isInside = (target: EventTarget | null) => target instanceof HTMLElement && !!container.current?.contains(target);
        const onFocusIn = ({target}: FocusEvent) => {
            isPlaceKnown = false;
            if (target instanceof HTMLElement && isInside(target)) {
                lastFocused = target;
            }
        };
        const onPointerDown = ({target}: PointerEvent) => {
            isPlaceKnown = isInside(target);
        };
        const onKeyDown = (event: KeyboardEvent) => {
            if (event.key !== 'Tab' || event.shiftKey || event.defaultPrevented || isPlaceKnown || !lastFocused || !isFocusNowhere() || getTopModalLayer()) {
                return;
            }
            const stops = getTabStops(container.current ? [container.current] : []);
            const next = isInside(lastFocused) ? findStopBeside(stops, lastFocused) : stops[stops.findIndex((stop) => isSameControl(stop, lastFocused)) + 1];
            if (next) {
                event.preventDefault();
                next.focus();
            }
        };
        document.addEventListener('focusin', onFocusIn);
        document.addEventListener('pointerdown', onPointerDown, {capture: true});
        document.addEventListener('keydown', onKeyDown);
        return () => {
            document.removeEventListener('focusin', onFocusIn);
            document.removeEventListener('pointerdown', onPointerDown, {capture: true});
            document.removeEventListener('keydown', onKeyDown);
        };
    }, [container, isActive]);
}
