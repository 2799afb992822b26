import Animated from 'react-native-reanimated';
import {useAnimatedHighlightStyle} from '@/hooks/look/useAnimatedHighlightStyle';
import {useTheme} from '@/hooks/look/useTheme';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './types';

export type MenuItemWithTopDescriptionProps = MenuItemProps & {
    /** Lights the row up for a while. */
    highlighted?: boolean;
};

/** The row of a form's field: its name above its value. */
export function MenuItemWithTopDescription({highlighted = false, outerWrapperStyle, ...props}: MenuItemWithTopDescriptionProps) {
    const theme = useTheme();
    const highlightStyle = useAnimatedHighlightStyle({shouldHighlight: highlighted, highlightColor: theme.messageHighlightBG, itemEnterDelay: 0});

    return (
        <Animated.View style={highlighted ? highlightStyle : outerWrapperStyle}>
            <MenuItem {...props} shouldShowBasicTitle shouldShowDescriptionOnTop />
        </Animated.View>
    );
}
