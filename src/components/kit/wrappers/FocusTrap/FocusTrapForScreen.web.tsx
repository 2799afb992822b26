import {useEffect, useRef, useState} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {findOpener} from '@/libs/ui/promisedFocus';
import {getTabStops} from './getTabStops';
import type {FocusTrapForScreenProps} from './types';
import {isNoControl, usePageFocus} from './usePageFocus';
import {useTabStart} from './useTabStart';

/**
 * Keeps the Tab key inside a page that lies over others in a panel: what is behind it can be seen, but not be used.
 * Pages of the main area are not closed in, since the tab bar and the list beside them belong to what one can reach.
 * When a page above it has gone, Tab goes on from where it was.
 */
export function FocusTrapForScreen({settings, children}: FocusTrapForScreenProps) {
    const container = useRef<HTMLDivElement>(null);
    const isFocused = useIsScreenFocused();
    const {isInNarrowPaneModal, shouldUseNarrowLayout} = useResponsiveLayout();
    const isActive = isFocused && (settings?.active ?? isInNarrowPaneModal);
    const containerElements = settings?.containerElements;
    // One that stood there when the app was loaded leaves the focus alone
    const [takesFocus] = useState(() => !!settings?.isOpenedByPress && !!findOpener());
    const lastFocused = usePageFocus(container, isFocused && (takesFocus || (settings?.active ?? shouldUseNarrowLayout)));
    useTabStart(container, isFocused && !settings && !shouldUseNarrowLayout);

    useEffect(() => {
        if (!isActive) {
            return;
        }
        const onKeyDown = (event: KeyboardEvent) => {
            const own = container.current;
            const focused = document.activeElement;
            if (event.key !== 'Tab' || event.defaultPrevented || !own) {
                return;
            }
            const containers = [own, ...(containerElements ?? [])].filter((element) => element !== null);
            const isNowhere = isNoControl(focused);
            const isOutside = focused && !isNowhere && !containers.some((element) => element.contains(focused));
            // A dialog or a menu over the page has the focus and looks after it.
            if (isOutside && focused.closest('[aria-modal="true"], [role="dialog"], [role="menu"]')) {
                return;
            }
            const stops = getTabStops(containers);
            const last = lastFocused.current;
            const left = last && isNowhere ? stops.indexOf(last) : -1;
            const edge = event.shiftKey ? stops[0] : stops.at(-1);
            const other = (left >= 0 && stops[left + (event.shiftKey ? -1 : 1)]) || (event.shiftKey ? stops.at(-1) : stops[0]);
            if (other && (isOutside || isNowhere || focused === edge)) {
                event.preventDefault();
                other.focus();
            }
        };
        document.addEventListener('keydown', onKeyDown);
        return () => document.removeEventListener('keydown', onKeyDown);
    }, [isActive, containerElements, lastFocused]);

    return (
        <div ref={container} style={{display: 'contents'}}>
            {children}
        </div>
    );
}
