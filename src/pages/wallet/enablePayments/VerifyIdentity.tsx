/*
 * Asks for agreement to an identity check, fetches a token for it, runs it and sends the result
 * on. The stored record holds the token, the errors and the acceptance, while the local attempt
 * says whether they belong to this visit. Pressing the button moves attempt from none to asked,
 * and the arrival of a token moves it to started. The check is drawn once the acceptance is stored
 * as well; an error or an exit returns to none.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {acceptOnfidoPrivacyPolicy, openOnfidoFlow, updateCurrentStep, verifyIdentity} from '@/libs/actions/Wallet';
import {Log} from '@/libs/base/Log';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {Growl} from '@/libs/ui/Growl';
import {canCheckIdentity, IdentityCheckPage} from '@/platform/identityCheck';
import type {Maybe, WalletOnfido} from '@/types';
import {STAGE, StepFrame} from './StepFrame';

const GROWL_MS = 10_000;

/**
 * Used for back at every point of the check, since the introduction and the check itself share one
 * frame.
 */
const backToDetails = () => updateCurrentStep(CONST.WALLET.STEP.ADDITIONAL_DETAILS);

type OnfidoPrivacyProps = {
    walletOnfidoData: Maybe<WalletOnfido>;
    /** Something came of the last attempt, and it was made here. */
    hasTried: boolean;
    onAccept: () => void;
};

/** Before the check begins: who makes it, and what becomes of the pictures. */
function OnfidoPrivacy({walletOnfidoData, hasTried, onAccept}: OnfidoPrivacyProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Fixable errors get a message of their own, which wins over the general one. Both depend on
    // hasTried, so errors kept from an earlier visit stay hidden.
    const wasUnreadable = hasTried && !isEmptyObject(walletOnfidoData?.fixableErrors);
    const error = hasTried ? getLatestErrorMessage(walletOnfidoData) : '';
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                    {translate('onfidoStep.beginTitle')}
                </Text>
                <MessageText isHTML message={translate('onfidoStep.beginText')} style={styles.textSupportingNormal} />
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <FormAlertWithSubmitButton
                    buttonText={translate('onfidoStep.begin')}
                    message={wasUnreadable ? translate('onfidoStep.notVerified') : error}
                    isLoading={!!walletOnfidoData?.isLoading}
                    onSubmit={onAccept}
                />
            </FixedFooter>
        </>
    );
}

/** Compares the person's papers with their face. The next page comes when the server has the result. */
export function VerifyIdentity() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [check] = useKorund(KORUNDKEYS.WALLET_ONFIDO);
    // What is left of an earlier visit begins nothing.
    const [attempt, setAttempt] = useState<'none' | 'asked' | 'started'>('none');
    // Before the record exists, each of these is undefined except applicantID, which falls back to
    // an empty string.
    const {applicantID = '', errors, hasAcceptedPrivacyPolicy, isLoading, sdkToken} = check ?? {};
    // A token alone is not enough: the request must be over, free of errors and made during this
    // visit.
    const isReady = attempt !== 'none' && !isLoading && isEmptyObject(errors) && !!sdkToken;

    // An effect event can be called from the effect without being one of its dependencies, so the
    // effect runs for changes of attempt and isReady alone.
    const begin = useEffectEvent(() => {
        // Asking for a token has emptied the record.
        acceptOnfidoPrivacyPolicy();
        // Leaving 'asked' closes the condition of the effect, so the acceptance is sent once for
        // each press of the button.
        setAttempt('started');
    });
    useEffect(() => {
        if (attempt === 'asked' && isReady) {
            begin();
        }
    }, [attempt, isReady]);

    const renderStep = () => {
        // Where the platform can't make the check, a message takes the place of the button, and no
        // token is asked for. Back still works, as it belongs to the frame.
        if (!canCheckIdentity()) {
            return (
                <View style={styles.ph5}>
                    <FormHelpMessage message={translate('onfidoStep.unavailable')} />
                </View>
            );
        }
        // Covers the wait for the token and for the acceptance, when the button can show that it
        // is loading. It also catches a failure after the start: errors in the record make isReady
        // false, and this page returns with the message, because attempt is still 'started'.
        if (!isReady || !hasAcceptedPrivacyPolicy) {
            const accept = () => {
                openOnfidoFlow();
                setAttempt('asked');
            };
            return <OnfidoPrivacy walletOnfidoData={check} hasTried={attempt !== 'none'} onAccept={accept} />;
        }
        // The applicant's ID is spread in last, so it wins over a key of the same name in the
        // result. The whole is sent as one JSON string.
        return (
            <IdentityCheckPage
                token={sdkToken}
                title={translate('onfidoStep.verifyIdentity')}
                loading={<FullScreenLoadingIndicator />}
                onSuccess={(result) => verifyIdentity({onfidoData: JSON.stringify({...result, applicantID})})}
                onError={(reason) => {
                    Log.hmmm('[VerifyIdentity] The check could not be made', {reason});
                    Growl.error(translate('onfidoStep.genericError'), GROWL_MS);
                    // Returning to 'none' takes the check off the screen, but also hides stored
                    // errors, which is why the failure is told in a growl. An exit by the person
                    // does the same without a message.
                    setAttempt('none');
                }}
                onUserExit={() => setAttempt('none')}
            />
        );
    };
    // The offline view sits inside the frame, so the header and its back button remain usable
    // without a connection.
    return (
        <StepFrame testID="VerifyIdentity" title={translate('onfidoStep.verifyIdentity')} stage={STAGE.IDENTITY} onBack={backToDetails}>
            <FullPageOfflineBlockingView>{renderStep()}</FullPageOfflineBlockingView>
        </StepFrame>
    );
}
