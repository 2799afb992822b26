/*
 * Shows a small icon in the danger colour with a text beside it.
 */
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** A notice in a line, after a warning sign. */
export function InlineSystemMessage({message = ''}: {message?: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();

    // A missing and an empty message both end here, so the icon never stands alone. The hooks come
    // first because their order must not change when a message arrives later.
    if (!message) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter]}>
            <Icon src="Exclamation" fill={theme.danger} small />
            <Text style={styles.inlineSystemMessage}>{message}</Text>
        </View>
    );
}
