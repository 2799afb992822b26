import {View} from 'react-native';
import {useAccountTabIndicatorStatus} from '@/hooks/account/useAccountTabIndicatorStatus';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** A dot that says: something in your account needs you. */
export function Indicator() {
    const styles = useThemeStyles();
    const {indicatorColor, status} = useAccountTabIndicatorStatus();
    return status ? <View style={[styles.statusIndicator, styles.statusIndicatorColor(indicatorColor)]} /> : null;
}
