/*
 * Wraps a menu row in an animated view that carries the highlight of a new row. The highlight
 * needs plain numbers for its size, so they are read from the row's `wrapperStyle`, which still
 * goes on to the row itself.
 */
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {useAnimatedHighlightStyle} from '@/hooks/look/useAnimatedHighlightStyle';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './types';

type HighlightableMenuItemProps = MenuItemProps & {
    /** The row is new in its menu, and lights up until everybody has seen where it is. */
    highlighted?: boolean;
};

/** A row of a menu whose rows come and go. */
export function HighlightableMenuItem({highlighted = false, outerWrapperStyle, ...props}: HighlightableMenuItemProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Only numeric values survive `Number`: a height of 52 stays 52, while "100%" becomes NaN and
    // falls back to the section's height. A missing value or 0 falls back as well.
    const {height, borderRadius} = StyleSheet.flatten(props.wrapperStyle) ?? {};
    const highlightStyle = useAnimatedHighlightStyle({
        shouldHighlight: highlighted,
        height: Number(height) || styles.sectionMenuItem.height,
        borderRadius: Number(borderRadius) || styles.sectionMenuItem.borderRadius,
        highlightColor: theme.messageHighlightBG,
        highlightEndDelay: CONST.ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DELAY,
        highlightEndDuration: CONST.ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DURATION,
    });
    return (
        <Animated.View style={highlighted ? highlightStyle : outerWrapperStyle}>
            <MenuItem {...props} />
        </Animated.View>
    );
}
