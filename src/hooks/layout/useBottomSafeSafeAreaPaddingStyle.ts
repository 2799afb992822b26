import {useMemo} from 'react';
import {Platform, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {useNetwork} from '@/hooks/store/useNetwork';
import {useSafeAreaPaddings} from './useSafeAreaPaddings';
import {useScreenPadding} from './useScreenPadding';

type PaddingProperty = 'paddingBottom' | 'marginBottom' | 'bottom';

export type BottomPaddingOptions = {
    /** Keeps the content clear of what the device draws at the bottom edge. */
    addBottomSafeAreaPadding?: boolean;
    /** Keeps it clear of the offline indicator too, while that shows. Follows the option above unless it is given. */
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    style?: StyleProp<ViewStyle>;
    styleProperty?: PaddingProperty;
    /** Always part of the padding. */
    additionalPaddingBottom?: number;
};

/** Adds to a length that a style has already. */
function addToLength(style: StyleProp<ViewStyle>, property: PaddingProperty, padding: number): StyleProp<ViewStyle> {
    const length = StyleSheet.flatten(style)?.[property];
    if (length === undefined) {
        return [style, {[property]: padding}];
    }
    if (typeof length === 'number') {
        return [style, {[property]: padding + length}];
    }
    if (typeof length === 'string') {
        // Only a browser can add up lengths of different kinds (and the toolkit's types leave them out). A phone keeps the part that matters there.
        const sum = Platform.OS === 'web' ? `calc(${padding}px + ${length})` : padding;
        return [style, {[property]: sum}];
    }
    return style;
}

/** A style that keeps the end of a screen's content clear of the device's bottom edge and of the offline indicator. */
export function useBottomSafeSafeAreaPaddingStyle({
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    style,
    styleProperty = 'paddingBottom',
    additionalPaddingBottom = 0,
}: BottomPaddingOptions = {}): StyleProp<ViewStyle> {
    const {isOffline} = useNetwork();
    const {paddingBottom} = useSafeAreaPaddings();
    const {addSafeAreaPadding} = useScreenPadding();

    const safeAreaPadding = addBottomSafeAreaPadding ? paddingBottom : 0;
    const indicatorHeight = addOfflineIndicatorBottomSafeAreaPadding && isOffline && addSafeAreaPadding ? CONST.OFFLINE_INDICATOR_HEIGHT : 0;
    const padding = additionalPaddingBottom + safeAreaPadding + indicatorHeight;

    return useMemo(() => {
        if (padding === 0) {
            return style;
        }
        return style ? addToLength(style, styleProperty, padding) : {[styleProperty]: padding};
    }, [padding, style, styleProperty]);
}
