/*
 * Draws a highlighted notice with a red dot beside a bold title and a quieter description. It
 * holds no state and decides nothing: whether there is a problem, and in which words to tell it,
 * is up to the caller.
 */
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** Something is the matter with a card. */
export function RedDotCardSection({title, description}: {title: string; description: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.gap3, styles.p4, styles.mh5, styles.mb5, styles.br3, styles.highlightBG]}>
            <Icon src="DotIndicator" fill={theme.danger} />
            <View style={[styles.flex1, styles.gap1]}>
                <Text style={styles.textStrong}>{title}</Text>
                <Text style={styles.textSupportingNormal}>{description}</Text>
            </View>
        </View>
    );
}
