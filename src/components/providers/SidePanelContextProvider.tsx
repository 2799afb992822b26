/*
 * Turns the display status of the side panel into two animated values: the room it takes beside
 * the page, and how far the panel itself is shifted. Opening and closing only call the actions;
 * the movement starts in the effect, once the status has changed. A flag tells the consumers
 * whether that movement has ended.
 */
import {type ReactNode, useCallback, useEffect, useMemo, useRef, useState} from 'react';
import {Animated} from 'react-native';
import {CONST} from '@/CONST';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {SidePanelContext} from '@/hooks/overlays/useSidePanel';
import {useSidePanelDisplayStatus} from '@/hooks/overlays/useSidePanelDisplayStatus';
import * as SidePanelActions from '@/libs/actions/SidePanel';
import {focusComposerWithDelay} from '@/libs/ui/ComposerFocusController';
import {canFocusInputOnScreenFocus} from '@/libs/ui/canFocusInputOnScreenFocus';
import {StyleVariables} from '@/styles';

const {sidePanelWidth} = StyleVariables;

// Whatever stands beside the panel changes its width with it, which only the script thread can do.
const MOVE = {duration: CONST.SIDE_PANEL_ANIMATED_TRANSITION, useNativeDriver: false};

export function SidePanelContextProvider({children}: {children: ReactNode}) {
    const {isExtraLargeScreenWidth, shouldUseNarrowLayout} = useResponsiveLayout();
    const {windowWidth} = useWindowDimensions();
    const status = useSidePanelDisplayStatus();
    const {shouldHideSidePanel, isSidePanelHiddenOrLargeScreen, shouldHideSidePanelBackdrop, shouldHideHelpButton, sidePanelNVP} = status;

    // On a narrow layout the panel is as wide as the window, so it has to be shifted by that whole
    // width to be out of sight.
    const panelWidth = shouldUseNarrowLayout ? windowWidth : sidePanelWidth;
    // Only a docked panel takes room from the page. Elsewhere the offset stays 0 and nothing but
    // the shift changes.
    const isDocked = isExtraLargeScreenWidth && !shouldHideSidePanel;

    const [isSidePanelTransitionEnded, setIsSidePanelTransitionEnded] = useState(true);
    // The initial functions create each animated value once, already in its resting place. The
    // objects around them have the shape of a ref and stay the same, so consumers can hold on to
    // them.
    const [sidePanelOffset] = useState(() => ({current: new Animated.Value(isDocked ? sidePanelWidth : 0)}));
    const [sidePanelTranslateX] = useState(() => ({current: new Animated.Value(shouldHideSidePanel ? panelWidth : 0)}));
    // The status that the last movement was made for. It is a ref because writing it must not
    // cause another render.
    const shownFor = useRef({shouldHideSidePanel, isDocked});

    // biome-ignore lint/correctness/useExhaustiveDependencies: a window that only changes its width moves nothing
    useEffect(() => {
        // At the start everything stands in its place. A movement would draw the hidden panel, which then takes the focus and the Escape key.
        if (shownFor.current.shouldHideSidePanel === shouldHideSidePanel && shownFor.current.isDocked === isDocked) {
            return;
        }
        shownFor.current = {shouldHideSidePanel, isDocked};
        setIsSidePanelTransitionEnded(false);
        const animation = Animated.parallel([
            Animated.timing(sidePanelOffset.current, {...MOVE, toValue: isDocked ? sidePanelWidth : 0}),
            Animated.timing(sidePanelTranslateX.current, {...MOVE, toValue: shouldHideSidePanel ? panelWidth : 0}),
        ]);
        // A movement that the cleanup stops reports finished as false. If the panel is opened
        // again while it still slides out, the first movement therefore does not announce an end,
        // and the second one does.
        animation.start(({finished}) => finished && setIsSidePanelTransitionEnded(true));
        return () => animation.stop();
    }, [shouldHideSidePanel, isDocked]);

    const openSidePanel = useCallback(() => SidePanelActions.openSidePanel(!isExtraLargeScreenWidth), [isExtraLargeScreenWidth]);

    // The argument for the action is true on each screen that is not extra large. On an extra
    // large one it is true only when the caller asks for it.
    const closeSidePanel = useCallback(
        (shouldCloseOnNarrowScreen = false) => {
            if (!sidePanelNVP) {
                return;
            }
            // Where it is hidden already no movement follows that would end the transition.
            setIsSidePanelTransitionEnded(shouldHideSidePanel);
            SidePanelActions.closeSidePanel(!isExtraLargeScreenWidth || shouldCloseOnNarrowScreen);
            if (canFocusInputOnScreenFocus()) {
                // The wait covers the whole movement and the composer's own delay, so the focus is
                // not requested while the panel is still sliding.
                focusComposerWithDelay(CONST.SIDE_PANEL_ANIMATED_TRANSITION + CONST.COMPOSER_FOCUS_DELAY);
            }
        },
        [isExtraLargeScreenWidth, shouldHideSidePanel, sidePanelNVP],
    );

    // On an extra large screen tooltips are hidden only during the movement. On others they are
    // hidden for as long as the panel is shown.
    const value = useMemo(
        () => ({
            isSidePanelTransitionEnded,
            isSidePanelHiddenOrLargeScreen,
            shouldHideSidePanel,
            shouldHideSidePanelBackdrop,
            shouldHideHelpButton,
            shouldHideToolTip: isExtraLargeScreenWidth ? !isSidePanelTransitionEnded : !shouldHideSidePanel,
            sidePanelOffset,
            sidePanelTranslateX,
            openSidePanel,
            closeSidePanel,
            sidePanelNVP,
        }),
        [
            isSidePanelTransitionEnded,
            isSidePanelHiddenOrLargeScreen,
            shouldHideSidePanel,
            shouldHideSidePanelBackdrop,
            shouldHideHelpButton,
            isExtraLargeScreenWidth,
            sidePanelOffset,
            sidePanelTranslateX,
            openSidePanel,
            closeSidePanel,
            sidePanelNVP,
        ],
    );
    return <SidePanelContext value={value}>{children}</SidePanelContext>;
}
