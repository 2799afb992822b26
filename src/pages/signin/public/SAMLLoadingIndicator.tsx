/*
 * Fills the space it is given with a large spinner above a translated headline, on the app's
 * background. It takes no props, so the SAML page can show it both while the service's address is
 * being looked up and while the web page loads.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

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
