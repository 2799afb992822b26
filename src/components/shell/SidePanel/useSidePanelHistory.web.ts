import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSidePanel} from '@/hooks/overlays/useSidePanel';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {isSidePanelInHistory} from '@/libs/Navigation/rootRouter';

const {TOGGLE_SIDE_PANEL_WITH_HISTORY} = CONST.NAVIGATION.ACTION_TYPE;

function isInHistory(): boolean {
    const state = navigationRef.getRootState();
    return !!state && isSidePanelInHistory(state);
}

/** Resolves when going back no longer means the panel. A page that opens any sooner would take over its entry, and leave together with it. */
export function waitUntilOutOfHistory(): Promise<void> {
    return new Promise((resolve) => {
        if (!isInHistory()) {
            resolve();
            return;
        }
        const removeListener = navigationRef.addListener('state', () => {
            if (!isInHistory()) {
                removeListener();
                // The browser follows each state by itself, and has to see this one.
                setTimeout(resolve);
            }
        });
    });
}

/** Where the panel covers the page, going back closes it first. */
export function useSidePanelHistory(): void {
    const {isExtraLargeScreenWidth} = useResponsiveLayout();
    const {shouldHideSidePanel, closeSidePanel} = useSidePanel();
    const isCovering = !shouldHideSidePanel && !isExtraLargeScreenWidth;
    const close = useEffectEvent(() => closeSidePanel());

    useEffect(() => {
        if (!isCovering) {
            return;
        }
        let isCancelled = false;
        let removeListener = () => {};
        const toggle = (isVisible: boolean) => navigationRef.dispatch({type: TOGGLE_SIDE_PANEL_WITH_HISTORY, payload: {isVisible}});
        // A panel that was open when the app was ended is there before the first page.
        Navigation.isNavigationReady().then(() => {
            if (isCancelled) {
                return;
            }
            toggle(true);
            removeListener = navigationRef.addListener('state', () => {
                if (!isInHistory()) {
                    close();
                }
            });
        });
        return () => {
            isCancelled = true;
            removeListener();
            if (navigationRef.isReady() && isInHistory()) {
                toggle(false);
            }
        };
    }, [isCovering]);
}
