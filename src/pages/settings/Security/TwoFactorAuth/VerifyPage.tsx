/*
 * Shows the account's two-factor secret as a QR code, a link and copyable text, and takes the
 * first code in the form below. All of this is read from the stored account, so the page follows
 * the store rather than the answer to its own submit: once the account requires two-factor
 * authentication, an effect moves on to the success page. If the secret is missing and there is an
 * error, the error takes the place of the whole page.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DARK_ON_WHITE, QRCode} from '@/components/kit/basics/QRCode';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Button} from '@/components/kit/buttons/Button';
import {CopyTextToClipboard} from '@/components/kit/buttons/CopyTextToClipboard';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearDisableTwoFactorAuthErrors} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {ROUTES} from '@/ROUTES';
import type {TwoFactorAuthFormHandle} from './BaseTwoFactorAuthForm';
import {TwoFactorAuthForm} from './TwoFactorAuthForm';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';
import type {TwoFactorAuthPageProps} from './types';

/**
 * Cuts the secret into readable groups: "ABCDEFGHIJ" gives "ABCD", "EFGH" and "IJ", shown with
 * spaces between. An empty secret matches nothing and gives null, hence the ?. before join. The
 * copy button gets the ungrouped secret as urlToCopy.
 */
const KEY_GROUP = /.{1,4}/g;

/** What authenticator apps read: the secret, and for what it is. */
const buildAuthenticatorURL = (login: string, secret: string) => `otpauth://totp/Ledgerra:${encodeURIComponent(login)}?secret=${secret}&issuer=Ledgerra`;

/** Second step of the set-up: the authenticator app gets the secret and shows with a first code that it has it. */
export function VerifyPage({route}: TwoFactorAuthPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const form = useRef<TwoFactorAuthFormHandle>(null);
    const {backTo, forwardTo} = route.params ?? {};
    // An empty text stands for no secret here. It hides the QR code and lets an error end the
    // page.
    const secret = account?.twoFactorAuthSecretKey ?? '';
    const isOn = !!account?.requiresTwoFactorAuth;
    const authenticatorURL = buildAuthenticatorURL(account?.primaryLogin ?? '', secret);

    // Replaces this page instead of adding to the stack, so that going back from the success page
    // does not land here, where the effect would send the person forward again.
    useEffect(() => {
        if (isOn) {
            Navigation.navigate(ROUTES.SETTINGS_2FA_SUCCESS.getRoute(backTo, forwardTo), {forceReplace: true});
        }
    }, [isOn, backTo, forwardTo]);

    // Clears the errors before going back, so that they do not wait in the account for the next
    // visit. The same function serves the header and the button of the error page.
    const leave = () => {
        clearDisableTwoFactorAuthErrors();
        Navigation.goBack(ROUTES.SETTINGS_2FA_ROOT.getRoute(backTo, forwardTo));
    };
    const frame = {stepName: CONST.TWO_FACTOR_AUTH_STEPS.VERIFY, title: translate('twoFactorAuth.headerTitle'), onBackButtonPress: leave};

    // The secret goes with a refusal when another device has begun anew. The page says so until it has left.
    const end = secret ? '' : getLatestErrorMessage(account);
    // Keeps the message after its source has gone: leave clears the errors, which can empty end
    // while this page is still on screen. Without the kept copy the set-up would flash up again
    // with no secret.
    const [shownEnd, setShownEnd] = useState(end);
    // Setting state while rendering makes React render again at once, before anything is shown.
    // The comparison with shownEnd stops that from looping, and the check for an empty end keeps
    // the last message from being wiped.
    if (end && end !== shownEnd) {
        setShownEnd(end);
    }
    if (shownEnd) {
        return (
            <TwoFactorAuthWrapper {...frame}>
                <EmptyPage title={shownEnd} button={{text: translate('common.goBack'), onPress: leave}} />
            </TwoFactorAuthWrapper>
        );
    }

    return (
        <TwoFactorAuthWrapper {...frame}>
            <FormScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                <Text role="heading" style={styles.textHeadlineH1}>
                    {translate('twoFactorAuth.scanCode')}
                </Text>
                {!!secret && (
                    <View style={styles.alignItemsCenter}>
                        <QRCode {...DARK_ON_WHITE} size={180} url={authenticatorURL} accessibilityLabel={translate('twoFactorAuth.scanCode')} />
                    </View>
                )}
                <TextLink href={authenticatorURL} style={styles.textAlignCenter}>
                    {translate('twoFactorAuth.openAuthenticatorApp')}
                </TextLink>
                <Text style={styles.textSupportingNormal}>{translate('twoFactorAuth.authenticatorAppSteps')}</Text>
                <CopyTextToClipboard text={secret.match(KEY_GROUP)?.join(' ')} urlToCopy={secret} textStyles={styles.textStrong} />
                <Text style={styles.textSupportingNormal}>{translate('twoFactorAuth.enterCode')}</Text>
                <TwoFactorAuthForm innerRef={form} validateInsteadOfDisable />
            </FormScrollView>
            <FixedFooter>
                <Button
                    success
                    large
                    text={translate('validateCodeForm.verify')}
                    isLoading={!!account?.isLoading}
                    isDisabled={isOffline}
                    onPress={() => form.current?.validateAndSubmitForm()}
                />
            </FixedFooter>
        </TwoFactorAuthWrapper>
    );
}
