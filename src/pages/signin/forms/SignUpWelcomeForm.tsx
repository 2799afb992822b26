/*
 * Offers to join with a login that was already entered, or to go back and enter another. The error
 * line and the loading state both come from the ACCOUNT entry, so the form keeps no state of its
 * own and doesn't wait for signUpUser to finish. Only the preferred locale is passed to that
 * action, not the login.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearSignInData, signUpUser} from '@/libs/actions/Session';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ChangeLedgerraLoginLink} from './ChangeLedgerraLoginLink';

/** Creates an account for a login that has none. */
export function SignUpWelcomeForm() {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    // The !! below matters when this is an empty string: as a bare child of a View it would count
    // as text outside a Text.
    const serverError = getLatestErrorMessage(account);

    return (
        <View style={styles.gap4}>
            {!!serverError && <DotIndicatorMessage type="error" messages={{error: serverError}} />}
            <Button
                success
                large
                pressOnEnter
                text={translate('login.signUp.join')}
                isLoading={!!account?.isLoading}
                isDisabled={isOffline}
                onPress={() => signUpUser(preferredLocale)}
            />
            <ChangeLedgerraLoginLink onPress={clearSignInData} />
        </View>
    );
}
