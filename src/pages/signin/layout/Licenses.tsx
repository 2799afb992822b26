import {View} from 'react-native';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {LocalePicker} from '@/components/kit/pickers/LocalePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * Read once when the module loads, so all renders show the same year, even if the app stays open
 * past New Year.
 */
const CURRENT_YEAR = new Date().getFullYear();

export function Licenses() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    return (
        <View>
            <Text style={[styles.textExtraSmallSupporting, styles.mb4]}>{`© ${CURRENT_YEAR} Ledgerra. ${translate('footer.rights')}`}</Text>
            <View style={styles.flexRow}>
                <MessageText isHTML message={translate('termsOfUse.license')} style={styles.textMicroSupporting} />
            </View>
            <View style={[styles.mt4, styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween]}>
                <LocalePicker size="small" />
            </View>
        </View>
    );
}
