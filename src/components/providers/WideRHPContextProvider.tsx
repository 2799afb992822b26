/*
 * Reads the pages of the right-hand panel from the navigation state and derives from their widths
 * the route keys, the overlay flags and the targets of the animated values. A navigation event or
 * a newly marked report collects the pages again. The rest follows while rendering, and effects
 * then move the animated values, which are imported and so shared with other code.
 */
import {type ReactNode, useCallback, useEffect, useMemo, useRef, useState} from 'react';
import {Animated} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {
    animatedWideRHPWidth,
    expandedRHPProgress,
    secondOverlayRHPOnSuperWideRHPProgress,
    secondOverlayRHPOnWideRHPProgress,
    secondOverlayWideRHPProgress,
    WideRHPContext,
} from '@/hooks/navigation/useWideRHP';
import {navigationRef} from '@/libs/Navigation';
import {getOpenPanelPages, getWideRHPWidth, type PanelWidth} from '@/libs/Navigation/helpers/panelWidths';

type PanelPages = ReturnType<typeof getOpenPanelPages>;

const NO_PAGES: PanelPages = [];
const CHANGE_DURATION_MS = 250;

/**
 * The numbers have to grow with the width, because the widest page is found as their maximum.
 */
const PROGRESS = {single: 0, wide: 1, superWide: 2} as const satisfies Record<PanelWidth, number>;

/**
 * Compares position by position, so the same pages in another order count as a change.
 */
function isSamePages(left: PanelPages, right: PanelPages): boolean {
    return left.length === right.length && left.every(({key, width}, index) => key === right[index]?.key && width === right[index]?.width);
}

function getKeys(pages: PanelPages, width: PanelWidth): string[] {
    return pages.filter((page) => page.width === width).map(({key}) => key);
}

function moveTo(value: Animated.Value, toValue: number): void {
    Animated.timing(value, {toValue, duration: CHANGE_DURATION_MS, useNativeDriver: false}).start();
}

/** Follows which pages the right-hand panel shows, and how wide it has to be for them. */
export function WideRHPContextProvider({children}: {children: ReactNode}) {
    const [pages, setPages] = useState(NO_PAGES);
    const {windowWidth} = useWindowDimensions();
    const {isSmallScreenWidth} = useResponsiveLayout();

    // Adding to this set causes no render, and IDs are not taken out again while the provider is
    // mounted.
    const expenseReportIDs = useRef(new Set<string>());

    // Before the container is ready there is no root state to ask for. Keeping the current array
    // when nothing differs lets React skip the render, and the values that depend on the pages
    // stay the same.
    const followState = useCallback(() => {
        const nextPages = getOpenPanelPages(navigationRef.isReady() ? navigationRef.getRootState() : undefined, expenseReportIDs.current);
        setPages((current) => (isSamePages(current, nextPages) ? current : nextPages));
    }, []);
    // The listener's unsubscribe function is returned as the cleanup.
    useEffect(() => navigationRef.addListener('state', followState), [followState]);

    const markReportIDAsExpense = useCallback(
        (reportID: string) => {
            expenseReportIDs.current.add(reportID);
            // A mark can change the width of a page that is open already, and no navigation event
            // would follow to show it.
            followState();
        },
        [followState],
    );

    // The last page is the topmost. For superWide, wide, single the top is single and both flags
    // below are true, so two overlays are due. For superWide, wide only the first flag is true.
    const top = pages.at(-1)?.width ?? 'single';
    const isOverSuperWide = pages.some(({width}) => width === 'superWide') && top !== 'superWide';
    const isOverWide = pages.some(({width}) => width === 'wide') && top === 'single';
    // The leading 0 is the result for an empty list, where Math.max alone would give -Infinity.
    const widest = Math.max(0, ...pages.map(({width}) => PROGRESS[width]));

    useEffect(() => animatedWideRHPWidth.setValue(getWideRHPWidth(windowWidth)), [windowWidth]);

    const isOpen = pages.length > 0;
    const wasOpen = useRef(false);
    useEffect(() => {
        // A panel comes in with its own width, not with that of the one before, and keeps it while it slides out
        const progress = isSmallScreenWidth ? 0 : widest;
        // Three cases: an open panel moves to the new width, one that has just opened gets it at
        // once, and a closed one keeps the value it had.
        if (isOpen && wasOpen.current) {
            moveTo(expandedRHPProgress, progress);
        } else if (isOpen) {
            expandedRHPProgress.setValue(progress);
        }
        // Written after the comparison, so the next run sees the state of this one.
        wasOpen.current = isOpen;
    }, [isOpen, widest, isSmallScreenWidth]);

    const isWideOverSuperWide = isOverSuperWide && top === 'wide';
    const isSingleOverWide = isOverWide;
    const isSingleOverSuperWide = isOverSuperWide && top === 'single';
    // True becomes 1 and false 0, the two ends of the overlay's progress.
    useEffect(() => moveTo(secondOverlayWideRHPProgress, Number(isWideOverSuperWide)), [isWideOverSuperWide]);
    useEffect(() => moveTo(secondOverlayRHPOnWideRHPProgress, Number(isSingleOverWide)), [isSingleOverWide]);
    useEffect(() => moveTo(secondOverlayRHPOnSuperWideRHPProgress, Number(isSingleOverSuperWide)), [isSingleOverSuperWide]);

    // Empties the list at once. The next navigation event or mark fills it again from the real
    // state.
    const clearWideRHPKeys = useCallback(() => setPages(NO_PAGES), []);
    const value = useMemo(
        () => ({
            wideRHPRouteKeys: getKeys(pages, 'wide'),
            superWideRHPRouteKeys: getKeys(pages, 'superWide'),
            shouldRenderSecondaryOverlayForWideRHP: isWideOverSuperWide,
            shouldRenderSecondaryOverlayForRHPOnWideRHP: isSingleOverWide,
            shouldRenderSecondaryOverlayForRHPOnSuperWideRHP: isSingleOverSuperWide,
            clearWideRHPKeys,
            markReportIDAsExpense,
        }),
        [pages, isWideOverSuperWide, isSingleOverWide, isSingleOverSuperWide, clearWideRHPKeys, markReportIDAsExpense],
    );
    return <WideRHPContext value={value}>{children}</WideRHPContext>;
}
