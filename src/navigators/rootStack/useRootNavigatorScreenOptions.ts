/*
 * Gives the presentation options for the four kinds of routes in the root stack. Panels and basic
 * modals have transparent cards, so the page beneath stays visible, and both take their movement
 * from the shared modal interpolator. For a panel on a wide window the distance of that movement
 * is scaled with the shared expansion value, so that it matches the panel's present width. Split
 * navigators and full-screen pages use an ordinary card style instead.
 */
import type {StackCardInterpolationProps} from '@react-navigation/stack';
import {Animated, Easing} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {expandedRHPProgress} from '@/hooks/navigation/useWideRHP';
import {calculateSuperWideRHPWidth} from '@/libs/Navigation/helpers/panelWidths';
import {StyleVariables} from '@/styles';
import {InternalPlatformAnimations, type PlatformStackScreenOptions} from '../platformStack';
import {useModalCardStyleInterpolator} from './useModalCardStyleInterpolator';

/**
 * Opening takes 220 ms and slows towards its end; closing takes 160 ms and gains speed.
 */
const OPEN = {animation: 'timing', config: {duration: 220, easing: Easing.out(Easing.cubic)}} as const;
const CLOSE = {animation: 'timing', config: {duration: 160, easing: Easing.in(Easing.quad)}} as const;
/** Cards that come in quickly and leave more quickly. */
export const TRANSITION_SPEC = {open: OPEN, close: CLOSE};

/**
 * The visible overflow keeps content that reaches outside the card's box from being cut off.
 */
const TRANSPARENT_CARD = {backgroundColor: 'transparent', overflow: 'visible'} as const;

/** How far a panel moves to come in, as a multiple of its usual width. */
function getPanelDistance(windowWidth: number) {
    const wideShare = StyleVariables.receiptPaneRHPMaxWidth / StyleVariables.sideBarWidth;
    // The 1 is taken off because the sum below adds it for every width. If the usual width were
    // 400 and the super wide one 1200, the share would be 3 - 1 = 2.
    const superWideShare = calculateSuperWideRHPWidth(windowWidth) / StyleVariables.sideBarWidth - 1;
    // Rises to its full share at 1 and falls back to 0 at 2, where the super wide share alone
    // counts.
    const wide = expandedRHPProgress.interpolate({inputRange: [0, 1, 2], outputRange: [0, wideShare, 0], extrapolate: 'clamp'});
    const superWide = expandedRHPProgress.interpolate({inputRange: [1, 2], outputRange: [0, superWideShare], extrapolate: 'clamp'});
    // At progress 0 the factor is 1, at 1 it is 1 + wideShare, and at 2 it is the super wide width
    // divided by the usual one. At 1.5 half of each share is added to the 1.
    return Animated.add(1, Animated.add(wide, superWide));
}

type RootNavigatorScreenOptions = Record<'rightModalNavigator' | 'basicModalNavigator' | 'splitNavigator' | 'fullScreen', PlatformStackScreenOptions>;

/** How the kinds of routes in the root stack are shown. */
export function useRootNavigatorScreenOptions(): RootNavigatorScreenOptions {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {windowWidth} = useWindowDimensions();
    const interpolateModalCard = useModalCardStyleInterpolator();

    // On a small screen the interpolator already moves the card by the whole screen width, so no
    // multiplier is given. On a wide window it starts from the usual panel width, which would be
    // too short a way for an expanded panel.
    const cardStyleInterpolator = (props: StackCardInterpolationProps) =>
        interpolateModalCard({props, shouldAnimateSidePanel: true, outputRangeMultiplier: isSmallScreenWidth ? undefined : getPanelDistance(windowWidth)});

    return {
        rightModalNavigator: {
            headerShown: false,
            animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT,
            animationTypeForReplace: 'pop',
            isTransparent: true,
            coversWindow: isSmallScreenWidth,
            gestureEnabled: true,
            web: {cardStyle: TRANSPARENT_CARD, cardStyleInterpolator, transitionSpec: TRANSITION_SPEC},
        },
        basicModalNavigator: {
            headerShown: false,
            animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT,
            isTransparent: true,
            gestureEnabled: false,
            web: {
                cardStyle: TRANSPARENT_CARD,
                // Without the side panel flag the card fades in on a wide window and slides in
                // from the right on a small screen.
                cardStyleInterpolator: (props: StackCardInterpolationProps) => interpolateModalCard({props}),
                transitionSpec: TRANSITION_SPEC,
            },
        },
        splitNavigator: {
            headerShown: false,
            animation: InternalPlatformAnimations.NONE,
            web: {cardStyle: styles.navigationScreenCardStyle, transitionSpec: TRANSITION_SPEC},
        },
        fullScreen: {
            headerShown: false,
            animation: isSmallScreenWidth ? InternalPlatformAnimations.SLIDE_FROM_RIGHT : InternalPlatformAnimations.NONE,
            web: {cardStyle: styles.navigationScreenCardStyle, transitionSpec: TRANSITION_SPEC},
        },
    };
}
