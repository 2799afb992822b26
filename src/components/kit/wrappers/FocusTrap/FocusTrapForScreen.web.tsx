import {useEffect, useRef, useState} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {getTopModalLayer} from '@/libs/ui/modalLayers';
import {findOpener} from '@/libs/ui/promisedFocus';
import {findStopBeside, getTabStops} from './getTabStops';
import {listenToTabKey} from './listenToTabKey';
import type {FocusTrapForScreenProps} from './types';
import {isNoControl, usePageFocus} from './usePageFocus';
import {useTabStart} from './useTabStart';

const MODAL = '[aria-modal="true"]';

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
        return listenToTabKey((event) => {
            const own = container.current;
            const focused = document.activeElement;
            if (!own) {
                return;
            }
            const containers = [own, ...(containerElements ?? [])].filter((element) => element !== null);
            const isNowhere = isNoControl(focused);
            const isOutside = focused && !isNowhere && !containers.some((element) => element.contains(focused));
            // A dialog or a menu over the page has the focus and looks after it, also when what was pressed there has gone.
            if (isOutside ? focused.closest(`${MODAL}, [role="dialog"], [role="menu"]`) : isNowhere && getTopModalLayer() && !own.closest(MODAL)) {
                return;
            }
            const stops = getTabStops(containers);
            const last = lastFocused.current;
            const edge = event.shiftKey ? stops[0] : stops.at(-1);
            const neighbour = last && isNowhere && own.contains(last) ? findStopBeside(stops, last, event.shiftKey) : undefined;
            const other = neighbour ?? (event.shiftKey ? stops.at(-1) : stops[0]);
            if (other && (isOutside || isNowhere || focused === edge)) {
                event.preventDefault();
                other.focus();
            }
        });
    }, [isActive, containerElements, lastFocused]);

    return (
        <div ref={container} style={{display: 'contents'}}>
            {children}
        </div>
    );
}
