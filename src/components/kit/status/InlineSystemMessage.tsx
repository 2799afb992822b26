import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const ICONS = ['Exclamation'] as const;

/** A notice in a line, after a warning sign. */
export function InlineSystemMessage({message = ''}: {message?: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);

    if (!message) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter]}>
            <Icon src={icons.Exclamation} fill={theme.danger} small />
            <Text style={styles.inlineSystemMessage}>{message}</Text>
        </View>
    );
}
