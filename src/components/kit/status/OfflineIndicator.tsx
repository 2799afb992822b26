/*
 * Follows the network state and renders a status line with an icon and a text while the device is
 * offline, and nothing otherwise. The look is built in two steps: the bar's own style goes through
 * the safe area hook, and the row layout is laid over the result.
 */
import {useMemo} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useBottomSafeSafeAreaPaddingStyle} from '@/hooks/layout/useBottomSafeSafeAreaPaddingStyle';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {LedgerraIcons, StyleVariables} from '@/styles';

export type OfflineIndicatorProps = {
    /**
     * Applied after the safe area padding has been worked out, so it can override it, whereas
     * containerStyles go into that calculation.
     */
    style?: StyleProp<ViewStyle>;
    containerStyles?: StyleProp<ViewStyle>;
    addBottomSafeAreaPadding?: boolean;
};

/** The line that tells that the device has no connection. */
export function OfflineIndicator({style, containerStyles, addBottomSafeAreaPadding = false}: OfflineIndicatorProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();

    // Keeps one array for as long as both parts stay the same, so the hook below is not given a
    // new style in every render.
    const barStyle = useMemo(() => [styles.offlineIndicatorContainer, containerStyles], [styles, containerStyles]);
    const paddedBarStyle = useBottomSafeSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        // It never makes room for itself.
        addOfflineIndicatorBottomSafeAreaPadding: false,
        style: barStyle,
    });

    // Stands after all hooks, since the connection can come and go between renders and the hook
    // order must stay the same.
    if (!isOffline) {
        return null;
    }
    return (
        <View role="status" style={[paddedBarStyle, styles.flexRow, styles.alignItemsCenter, style]}>
            <Icon src={LedgerraIcons.OfflineCloud} fill={theme.icon} width={StyleVariables.iconSizeSmall} height={StyleVariables.iconSizeSmall} />
            <Text style={[styles.ml3, styles.chatItemComposeSecondaryRowSubText]}>{translate('common.youAppearToBeOffline')}</Text>
        </View>
    );
}
