/*
 * Tells the person that their link has expired and offers a button to sign in. The page for
 * short-lived tokens shows it once the link has been followed, nothing is loading and nobody is
 * signed in. Its one input from the store is the account, whose latest error appears between the
 * explanation and the button.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';

/** For a link that signs nobody in any more. */
export function SessionExpiredPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    // That error can come from the link itself, since the token page stores the link's `error`
    // parameter on the account. When there is no message, the red line is left out and the button
    // follows the subtitle directly.
    const error = getLatestErrorMessage(account);

    return (
        <View style={[styles.flex1, styles.appBG]}>
            <BlockingView
                icon="LockOpen"
                iconWidth={StyleVariables.errorPageIconWidth}
                iconHeight={StyleVariables.errorPageIconHeight}
                title={translate('session.linkExpired')}
                subtitle={translate('session.linkExpiredDescription')}
            >
                {!!error && <DotIndicatorMessage type="error" messages={{error}} style={styles.mt4} />}
                <Button success large text={translate('session.signIn')} style={styles.mt6} onPress={() => Navigation.goBack(ROUTES.HOME)} />
            </BlockingView>
        </View>
    );
}
