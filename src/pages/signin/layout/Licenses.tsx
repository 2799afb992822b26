import {View} from 'react-native';
import {LocalePicker} from '@/components/LocalePicker';
import {MessageText} from '@/components/MessageText';
import {Text} from '@/components/Text';
import {useLocalize} from '@/hooks/useLocalize';
import {useThemeStyles} from '@/hooks/useThemeStyles';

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
