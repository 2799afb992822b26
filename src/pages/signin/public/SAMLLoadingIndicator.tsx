import {View} from 'react-native';
import {ActivityIndicator} from '@/components/ActivityIndicator';
import {Text} from '@/components/Text';
import {useLocalize} from '@/hooks/useLocalize';
import {useThemeStyles} from '@/hooks/useThemeStyles';

/** Shown until the company's own sign-in page is there. */
export function SAMLLoadingIndicator() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap4, styles.p5, styles.appBG]}>
            <ActivityIndicator size="large" />
            <Text style={[styles.textHeadlineH1, styles.textAlignCenter]}>{translate('login.singleSignOn.opening')}</Text>
        </View>
    );
}
