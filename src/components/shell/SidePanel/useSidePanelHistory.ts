import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSidePanel} from '@/hooks/overlays/useSidePanel';
import {Navigation} from '@/libs/Navigation';

/** A phone has no history beside its pages. */
export const waitUntilOutOfHistory = (): Promise<void> => Promise.resolve();

/** Where the panel covers the page, the phone's back button closes it first. */
export function useSidePanelHistory(): void {
    const {isExtraLargeScreenWidth} = useResponsiveLayout();
    const {shouldHideSidePanel, closeSidePanel} = useSidePanel();
    const isCovering = !shouldHideSidePanel && !isExtraLargeScreenWidth;
    const close = useEffectEvent(() => {
        closeSidePanel();
        return true;
    });

    useEffect(() => {
        if (!isCovering) {
            return;
        }
        let isCancelled = false;
        let stopListening = () => {};
        // Whoever listens last is asked first, and a panel that was open when the app was ended is there before the pages.
        Navigation.isNavigationReady().then(() => {
            if (!isCancelled) {
                const subscription = BackHandler.addEventListener('hardwareBackPress', () => close());
                stopListening = () => subscription.remove();
            }
        });
        return () => {
            isCancelled = true;
            stopListening();
        };
    }, [isCovering]);
}
