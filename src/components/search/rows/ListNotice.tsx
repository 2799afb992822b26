/*
 * Centres a short text and puts a retry button under it if `onRetry` is given. The callback alone
 * decides whether the button exists, so leave it out where trying again makes no sense.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** Says at the end of some rows why there are no more. */
export function ListNotice({text, onRetry}: {text: string; onRetry?: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.alignItemsCenter, styles.gap2, styles.p4]}>
            <Text style={[styles.textLabelSupporting, styles.textAlignCenter]}>{text}</Text>
            {!!onRetry && <Button small text={translate('searchPage.tryAgain')} onPress={onRetry} />}
        </View>
    );
}
