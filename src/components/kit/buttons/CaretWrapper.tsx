/*
 * Lays out its children in a row with a small down arrow after them. It handles no presses itself,
 * so whatever wraps it must be the control, as DropdownButton does.
 */
import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons, StyleVariables} from '@/styles';

export type CaretWrapperProps = {
    children?: ReactNode;
    style?: StyleProp<ViewStyle>;
    /**
     * Width and height fall back separately to the same size, so giving just one of them changes
     * the arrow's proportions.
     */
    caretWidth?: number;
    caretHeight?: number;
};

/** A text that opens a choice when it is pressed, as the caret after it says. */
export function CaretWrapper({
    children,
    style,
    caretWidth = StyleVariables.iconSizeExtraSmall,
    caretHeight = StyleVariables.iconSizeExtraSmall,
}: CaretWrapperProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.gap1, styles.alignItemsCenter, style]}>
            {children}
            <Icon src={LedgerraIcons.DownArrow} fill={theme.icon} width={caretWidth} height={caretHeight} />
        </View>
    );
}
