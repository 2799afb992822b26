import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {useBottomSafeSafeAreaPaddingStyle} from '@/hooks/layout/useBottomSafeSafeAreaPaddingStyle';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type FixedFooterProps = {
    children?: ReactNode;
    style?: StyleProp<ViewStyle>;
    addBottomSafeAreaPadding?: boolean;
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    /** Lies over the end of the content instead of standing below it. */
    shouldStickToBottom?: boolean;
};

/** Keeps a screen's button at its bottom edge, clear of what the device draws there. */
export function FixedFooter({
    children,
    style,
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    shouldStickToBottom = false,
}: FixedFooterProps) {
    const styles = useThemeStyles();
    const paddingStyle = useBottomSafeSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        addOfflineIndicatorBottomSafeAreaPadding,
        additionalPaddingBottom: styles.pb5.paddingBottom,
        styleProperty: shouldStickToBottom ? 'bottom' : 'paddingBottom',
    });

    if (!children) {
        return null;
    }
    return <View style={[styles.ph5, styles.flexShrink0, shouldStickToBottom && styles.stickToBottom, paddingStyle, style]}>{children}</View>;
}
