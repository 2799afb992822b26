/*
 * Works out the options of a page in the panel from its route key. The lists of wide and super
 * wide keys decide which extra card style is added to the usual horizontal slide. The result is a
 * function from route to options, which the stacks of the panel call for each of their screens.
 */
import {CardStyleInterpolators, type StackCardStyleInterpolator} from '@react-navigation/stack';
import {useMemo} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useWideRHP} from '@/hooks/navigation/useWideRHP';
import type {PlatformStackScreenOptions} from '../platformStack';

export const defaultModalStackScreenOptions = {keyboardHandlingEnabled: true} as const satisfies PlatformStackScreenOptions;

/** The given interpolator, with a style of its own added to the card. */
export function enhanceCardStyleInterpolator(
    interpolate: StackCardStyleInterpolator,
    {cardStyle}: {cardStyle: StyleProp<ViewStyle>},
): StackCardStyleInterpolator {
    // The added style comes last in the array, so it wins where both set the same property. Other
    // parts of the result, such as the overlay's style, pass through unchanged.
    return (props) => {
        const interpolated = interpolate(props);
        return {...interpolated, cardStyle: [interpolated.cardStyle, cardStyle]};
    };
}

const slideIn = CardStyleInterpolators.forHorizontalIOS;

/** The options of every page in the panel. Pages beside a wide one keep their own width. */
export function useWideModalStackScreenOptions(): (args: {route: {key: string}}) => PlatformStackScreenOptions {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {wideRHPRouteKeys, superWideRHPRouteKeys} = useWideRHP();

    // The returned function stays the same until one of the inputs changes. The panel's inner
    // stacks memoize their elements on it, so a new function on every render would make them
    // rebuild each time.
    return useMemo(() => {
        const single = enhanceCardStyleInterpolator(slideIn, {cardStyle: styles.singleRHPExtendedCardInterpolatorStyles});
        const wide = enhanceCardStyleInterpolator(slideIn, {cardStyle: styles.wideRHPExtendedCardInterpolatorStyles});
        const superWide = enhanceCardStyleInterpolator(slideIn, {cardStyle: styles.superWideRHPExtendedCardInterpolatorStyles});

        // The order decides. A small screen ignores the lists altogether, and a key found in both
        // lists is treated as super wide.
        const getInterpolator = (key: string) => {
            if (isSmallScreenWidth) {
                return slideIn;
            }
            if (superWideRHPRouteKeys.includes(key)) {
                return superWide;
            }
            if (wideRHPRouteKeys.includes(key)) {
                return wide;
            }
            // With wide keys holding only "a", a page with key "b" gets the single style, since it
            // shares the panel with a wider one. With both lists empty it gets the plain slide.
            return superWideRHPRouteKeys.length > 0 || wideRHPRouteKeys.length > 0 ? single : slideIn;
        };
        return ({route}) => ({
            ...defaultModalStackScreenOptions,
            headerShown: false,
            animationTypeForReplace: 'pop',
            native: {contentStyle: styles.navigationScreenCardStyle},
            web: {cardStyle: styles.navigationScreenCardStyle, cardStyleInterpolator: getInterpolator(route.key)},
        });
    }, [styles, isSmallScreenWidth, wideRHPRouteKeys, superWideRHPRouteKeys]);
}
