/*
 * Draws a bordered row around its children, for the full search field as well as for the plain one
 * that stands in while the router loads.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** The box around a search field. */
export function SearchInputFrame({isFocused, hasError = false, children}: {isFocused: boolean; hasError?: boolean; children: ReactNode}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // An error wins over focus, so a focused field with a problem keeps the danger colour.
    const borderColor = hasError ? theme.danger : isFocused ? theme.borderFocus : theme.border;
    return (
        <View style={[styles.searchRouterTextInputContainer, styles.flexRow, styles.alignItemsCenter, styles.overflowHidden, {borderColor}]}>{children}</View>
    );
}
