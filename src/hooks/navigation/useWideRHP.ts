import {createContext, useContext} from 'react';
import {Animated} from 'react-native';
import {StyleVariables} from '@/styles';

/** Which pages of the right-hand panel are shown wider than others, and what must be dimmed between them. */
export type WideRHP = {
    wideRHPRouteKeys: readonly string[];
    superWideRHPRouteKeys: readonly string[];
    /** A wide page stands over a wider one. */
    shouldRenderSecondaryOverlayForWideRHP: boolean;
    /** A page of normal width stands over a wide one. */
    shouldRenderSecondaryOverlayForRHPOnWideRHP: boolean;
    shouldRenderSecondaryOverlayForRHPOnSuperWideRHP: boolean;
    clearWideRHPKeys: () => void;
    /** Says that a report is an expense, so that its page in the panel has room for the receipt. */
    markReportIDAsExpense: (reportID: string) => void;
};

export const WideRHPContext = createContext<WideRHP>({
    wideRHPRouteKeys: [],
    superWideRHPRouteKeys: [],
    shouldRenderSecondaryOverlayForWideRHP: false,
    shouldRenderSecondaryOverlayForRHPOnWideRHP: false,
    shouldRenderSecondaryOverlayForRHPOnSuperWideRHP: false,
    clearWideRHPKeys: () => {},
    markReportIDAsExpense: () => {},
});

export function useWideRHP(): WideRHP {
    return useContext(WideRHPContext);
}

/** The width of the wide panel while it changes. */
export const animatedWideRHPWidth = new Animated.Value(StyleVariables.sideBarWidth);
/** 0 for a panel of normal width, 1 for a wide one, 2 for the widest. */
export const expandedRHPProgress = new Animated.Value(0);
/** How far each secondary overlay has appeared. */
export const secondOverlayWideRHPProgress = new Animated.Value(0);
export const secondOverlayRHPOnWideRHPProgress = new Animated.Value(0);
export const secondOverlayRHPOnSuperWideRHPProgress = new Animated.Value(0);
