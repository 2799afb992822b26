import {createContext, useContext} from 'react';
import {Animated} from 'react-native';
import type {SidePanelState} from '@/types';

type AnimatedNumber = {readonly current: Animated.Value};

export type SidePanelContextValue = {
    /** False while the panel moves. */
    isSidePanelTransitionEnded: boolean;
    isSidePanelHiddenOrLargeScreen: boolean;
    shouldHideSidePanel: boolean;
    shouldHideSidePanelBackdrop: boolean;
    shouldHideHelpButton: boolean;
    shouldHideToolTip: boolean;
    /** By how much the panel pushes what is beside it in from the right edge. */
    sidePanelOffset: AnimatedNumber;
    /** How far the panel itself is to the right of its place. */
    sidePanelTranslateX: AnimatedNumber;
    openSidePanel: () => void;
    /** @param shouldCloseOnNarrowScreen closes it for smaller windows too */
    closeSidePanel: (shouldCloseOnNarrowScreen?: boolean) => void;
    sidePanelNVP: SidePanelState | undefined;
};

export const SidePanelContext = createContext<SidePanelContextValue>({
    isSidePanelTransitionEnded: true,
    isSidePanelHiddenOrLargeScreen: true,
    shouldHideSidePanel: true,
    shouldHideSidePanelBackdrop: true,
    shouldHideHelpButton: true,
    shouldHideToolTip: false,
    sidePanelOffset: {current: new Animated.Value(0)},
    sidePanelTranslateX: {current: new Animated.Value(0)},
    openSidePanel: () => {},
    closeSidePanel: () => {},
    sidePanelNVP: undefined,
});

/** The help panel at the right edge. */
export function useSidePanel(): SidePanelContextValue {
    return useContext(SidePanelContext);
}
