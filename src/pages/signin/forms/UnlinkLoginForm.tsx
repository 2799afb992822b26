/*
 * Gives two ways on: sign in with the account's primary login, or ask for a link that unlinks the
 * entered one. Both buttons start an action and then follow the ACCOUNT entry, where loadingForm
 * tells which of them is busy and message or an error tells how it went. Since loadingForm holds
 * one value, the two buttons never spin together.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {beginSignIn, clearSignInData, requestUnlinkValidationLink} from '@/libs/actions/Session';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ChangeLedgerraLoginLink} from './ChangeLedgerraLoginLink';

/** For a login that somebody added to their account without ever showing that it is theirs. */
export function UnlinkLoginForm() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const serverError = getLatestErrorMessage(account);

    // A message shows as success and also turns the unlink button off, so a second link can't be
    // requested while it stands. Signing in stays possible then, and offline both buttons are off.
    return (
        <View style={styles.gap4}>
            {!!account?.message && <DotIndicatorMessage type="success" messages={{message: account.message}} />}
            {!!serverError && <DotIndicatorMessage type="error" messages={{error: serverError}} />}
            <Button
                success
                large
                text={translate('common.signIn')}
                isLoading={account?.loadingForm === CONST.FORMS.LOGIN_FORM}
                isDisabled={isOffline}
                onPress={() => beginSignIn(account?.primaryLogin ?? '')}
            />
            <Button
                large
                text={translate('login.unlink.unlink')}
                isLoading={account?.loadingForm === CONST.FORMS.UNLINK_LOGIN_FORM}
                isDisabled={isOffline || !!account?.message}
                onPress={requestUnlinkValidationLink}
            />
            <ChangeLedgerraLoginLink onPress={clearSignInData} />
        </View>
    );
}
