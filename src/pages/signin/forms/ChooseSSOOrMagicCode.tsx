/*
 * Offers single sign-on, and a magic code beside it when the page passes onMagicCode. It switches
 * no form itself: one button navigates, the other calls back to set a flag in the page, and the
 * link clears the stored sign-in data.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearSignInData} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {ChangeLedgerraLoginLink} from './ChangeLedgerraLoginLink';

/**
 * Leaves the page's hasInitiatedSAMLLogin as it is, so opening single sign-on from here does not
 * by itself take the magic code away on return.
 */
const openSAMLSignIn = () => Navigation.navigate(ROUTES.SAML_SIGN_IN);

/** For people whose company signs them in. @param onMagicCode left out where it demands that */
export function ChooseSSOOrMagicCode({onMagicCode}: {onMagicCode?: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const serverError = getLatestErrorMessage(account);

    // Offline both ways of signing in are disabled, since they need the server, but the link back
    // still works.
    return (
        <View style={styles.gap4}>
            {!!serverError && <DotIndicatorMessage type="error" messages={{error: serverError}} />}
            <Button success large text={translate('login.singleSignOn.useSingleSignOn')} isDisabled={isOffline} onPress={openSAMLSignIn} />
            {!!onMagicCode && (
                <Button
                    large
                    text={translate('login.singleSignOn.useMagicCode')}
                    isDisabled={isOffline}
                    isLoading={!!account?.isLoading}
                    onPress={onMagicCode}
                />
            )}
            <ChangeLedgerraLoginLink onPress={clearSignInData} />
        </View>
    );
}
