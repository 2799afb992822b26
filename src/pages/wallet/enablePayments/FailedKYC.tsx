/*
 * Shows a fixed message in place of the setup pages, with the contact address filled into its
 * translated HTML. It has no retry and changes no stored data; the one way on is the header's back
 * button, which leads to the wallet settings.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MessageText} from '@/components/kit/basics/MessageText';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';

/** Who the person is could not be proved. Only Dovetta can help from here on. */
export function FailedKYC() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <PanelPage testID="FailedKYC" title={translate('personalInfoStep.personalInfo')} backTo={ROUTES.SETTINGS_WALLET}>
            <View style={[styles.flex1, styles.ph5]}>
                <MessageText isHTML message={translate('additionalDetailsStep.failedKYCMessage', {dovettaEmail: CONST.EMAIL.DOVETTA})} />
            </View>
        </PanelPage>
    );
}
