/*
 * Renders a warning as supporting text, with a translated lead in strong type before it that is
 * kept from breaking over two lines.
 */
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export function HeadsUp({warning}: {warning: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <Text style={styles.textSupporting}>
            <Text style={[styles.textStrong, styles.noWrap]}>{translate('iou.headsUp')}</Text> {warning}
        </Text>
    );
}
