/*
 * Shows the recovery codes and lets the user go on only after they were copied or downloaded. On
 * gaining focus the page decides from the stored account whether to send the user to verify the
 * account, to request codes, or simply to show those it has. The codes arrive through the store
 * and not as a return value, so a spinner stands in for them until then. Copying and downloading
 * both end in take, whose mark on the account is what goOn looks for.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyIllustrations, useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {toggleTwoFactorAuth} from '@/libs/actions/Session';
import {quitAndNavigateBack, setCodesAreCopied} from '@/libs/actions/TwoFactorAuthActions';
import {isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {Clipboard} from '@/platform/clipboard';
import {saveTextFile} from '@/platform/textFiles';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons, StyleVariables} from '@/styles';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';
import type {TwoFactorAuthPageProps} from './types';

/**
 * Fixed lists outside the component, so that the memoizing hooks get the same arrays at each
 * render.
 */
const ILLUSTRATIONS = ['ShieldYellow'] as const;
const ICONS = ['Download'] as const;

/** First step of the set-up: the codes for the day on which the authenticator app is lost. */
export function CopyCodesPage({route}: TwoFactorAuthPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    const {ShieldYellow} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const [account, {status}] = useKorund(KORUNDKEYS.ACCOUNT);
    const [isReminderVisible, setIsReminderVisible] = useState(false);
    // Keeps the copied string itself instead of a flag. When the account gets other codes, the
    // comparison below fails by itself and the button offers to copy again, with nothing to reset.
    const [copiedCodes, setCopiedCodes] = useState<string>();
    // The parameters may be missing altogether, hence the empty object. Both values are only
    // handed on: backTo also decides where the back button leads.
    const {backTo, forwardTo} = route.params ?? {};

    // Until the store has loaded, a missing account would look like an unvalidated one, and the
    // effect below would send everybody away to verify.
    const isAccountKnown = status === 'loaded';
    const isValidated = !!isUserValidatedSelector(account);
    const isOn = !!account?.requiresTwoFactorAuth;
    // The store holds the codes as one string: 'a1, b2' becomes ['a1', 'b2']. Without a string the
    // list is empty, which disables copying, downloading and the next step.
    const codes = account?.recoveryCodes?.split(', ') ?? [];
    const hasCodes = codes.length > 0;
    // Others take their place when the set-up has to begin anew.
    const isCopied = hasCodes && copiedCodes === account?.recoveryCodes;
    // Any other is about the next step.
    const error = hasCodes ? '' : getLatestErrorMessage(account);

    // The order matters: an account that is not validated is sent away before any codes are
    // requested. When the codes arrive, hasCodes changes and the effect runs again, now without
    // doing anything. A failed request changes none of the dependencies, so it is not repeated in
    // a loop; coming back to the page tries again.
    useEffect(() => {
        // The page also lies below the one that switches off, and must not begin a new set-up from there.
        if (!isAccountKnown || !isFocused) {
            return;
        }
        if (!isValidated) {
            Navigation.navigate(ROUTES.SETTINGS_2FA_VERIFY_ACCOUNT.getRoute(), {forceReplace: true});
        } else if (!isOn && !hasCodes) {
            // Those that are there already may have been written down, also when the app was ended since.
            toggleTwoFactorAuth(true);
        }
    }, [isAccountKnown, isFocused, isValidated, isOn, hasCodes]);

    // Shared end of copying and downloading. It takes back the reminder, which may be showing from
    // an earlier press on the next button.
    const take = () => {
        setIsReminderVisible(false);
        setCodesAreCopied();
    };

    // Asks the account and not copiedCodes, because that state knows nothing of a download and is
    // lost when the page is unmounted. Without the mark the press only shows the reminder, and the
    // user stays here.
    const goOn = () => {
        if (account?.codesAreCopied) {
            Navigation.navigate(ROUTES.SETTINGS_2FA_VERIFY.getRoute(backTo, forwardTo));
        } else {
            setIsReminderVisible(true);
        }
    };

    return (
        <TwoFactorAuthWrapper
            stepName={CONST.TWO_FACTOR_AUTH_STEPS.COPY_CODES}
            title={translate('twoFactorAuth.headerTitle')}
            onBackButtonPress={() => quitAndNavigateBack(backTo ?? ROUTES.SETTINGS_SECURITY)}
        >
            <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                <View style={styles.alignItemsCenter}>
                    <ImageSVG src={ShieldYellow} width={StyleVariables.iconSizeUltraLarge} height={StyleVariables.iconSizeUltraLarge} />
                </View>
                <Text role="heading" style={[styles.textHeadlineH1, styles.textAlignCenter]}>
                    {translate('twoFactorAuth.keepCodesSafe')}
                </Text>
                <Text style={[styles.textSupportingNormal, styles.textAlignCenter]}>{translate('twoFactorAuth.codesLoseAccess')}</Text>
                <View
                    role="group"
                    accessibilityLabel={translate('twoFactorAuth.recoveryCodes')}
                    style={[
                        styles.border,
                        styles.p5,
                        styles.flexRow,
                        styles.flexWrap,
                        styles.justifyContentCenter,
                        {minHeight: 176, rowGap: 12, alignContent: 'center'},
                    ]}
                >
                    {hasCodes
                        ? codes.map((code) => (
                              <Text key={code} family="MONOSPACE" style={[styles.textAlignCenter, {width: '50%'}]}>
                                  {code}
                              </Text>
                          ))
                        : !error && <ActivityIndicator />}
                </View>
                <View style={[styles.flexRow, styles.gap3]}>
                    <Button
                        medium
                        style={styles.flex1}
                        icon={isCopied ? LedgerraIcons.Checkmark : LedgerraIcons.Copy}
                        text={translate(isCopied ? 'common.copied' : 'twoFactorAuth.copy')}
                        isDisabled={!hasCodes}
                        onPress={() => {
                            // One code on each line, unlike the comma-separated form in the store:
                            // 'a1, b2' is copied as two lines.
                            Clipboard.setString(codes.join('\n'));
                            // Must be the raw string and not the joined one, since isCopied
                            // compares it with account.recoveryCodes.
                            setCopiedCodes(account?.recoveryCodes);
                            take();
                        }}
                    />
                    <Button
                        medium
                        style={styles.flex1}
                        icon={icons.Download}
                        text={translate('common.download')}
                        isDisabled={!hasCodes}
                        onPress={async () => {
                            // Awaited so that the codes count as taken only once saving has
                            // finished. If it rejects, take is not reached and the next step stays
                            // closed.
                            await saveTextFile(`${translate('twoFactorAuth.downloadFileName')}.txt`, codes.join('\n'));
                            take();
                        }}
                    />
                </View>
                {!!error && <DotIndicatorMessage type="error" messages={{error}} />}
            </ScrollView>
            <FixedFooter>
                <FormHelpMessage message={isReminderVisible ? translate('twoFactorAuth.copyCodesFirst') : ''} style={styles.mb3} />
                <Button success large text={translate('common.next')} isDisabled={!hasCodes || isOffline} onPress={goOn} />
            </FixedFooter>
        </TwoFactorAuthWrapper>
    );
}
