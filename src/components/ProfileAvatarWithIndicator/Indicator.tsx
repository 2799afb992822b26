import {View} from 'react-native';
import {useAccountTabIndicatorStatus} from '@/hooks/useAccountTabIndicatorStatus';
import {useThemeStyles} from '@/hooks/useThemeStyles';

/** A dot that says: something in your account needs you. */
export function Indicator() {
    const styles = useThemeStyles();
    const {indicatorColor, status} = useAccountTabIndicatorStatus();
    return status ? <View style={[styles.statusIndicator, styles.statusIndicatorColor(indicatorColor)]} /> : null;
}
