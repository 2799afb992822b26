/*
 * Runs the identity check and passes its result on for the bank account. The token and applicant
 * ID come from the store, while loading and error come from the shared set-up state, and together
 * they decide between a spinner, a message and the check itself. Success sends the result; failure
 * and the user's exit both lead back through the same callback.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {hideBankAccountErrors, verifyIdentityForBankAccount} from '@/libs/actions/BankAccounts';
import {Log} from '@/libs/base/Log';
import {Growl} from '@/libs/ui/Growl';
import {canCheckIdentity, IdentityCheckPage} from '@/platform/identityCheck';
import {useSetUp} from '../../form/useSetUp';

const GROWL_MS = 10_000;

/** The bank wants to see whose papers and face these are. */
export function VerifyIdentity({onBackButtonPress}: {onBackButtonPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {achData, isLoading, error} = useSetUp();
    // The token falls back to an empty string while the store holds none, so the check page gets a
    // string in any case.
    const [token = ''] = useKorund(KORUNDKEYS.ONFIDO_TOKEN);
    const [applicantID] = useKorund(KORUNDKEYS.ONFIDO_APPLICANT_ID);
    // The back button does the same as the header's arrow; returning true marks the press as
    // handled.
    useHandleBackButton(() => {
        onBackButtonPress();
        return true;
    });

    const renderCheck = () => {
        // Loading comes first, so an error still in the state is not shown while a request runs.
        if (isLoading) {
            return <FullScreenLoadingIndicator />;
        }
        // Both cases block the check, but only an error gets a button: clearing it brings the
        // check back on the next render, while nothing here can help a device that cannot run it.
        if (error || !canCheckIdentity()) {
            return (
                <View style={[styles.ph5, styles.gap3]}>
                    <FormHelpMessage message={translate(error ? 'onfidoStep.notVerified' : 'onfidoStep.unavailable')} />
                    {!!error && <Button large text={translate('bankAccount.tryAgain')} onPress={hideBankAccountErrors} />}
                </View>
            );
        }
        // The applicant ID is spread in last, so it wins over a field of the same name in the
        // result, and all of it travels as one JSON string.
        return (
            <IdentityCheckPage
                token={token}
                title={translate('onfidoStep.verifyIdentity')}
                loading={<FullScreenLoadingIndicator />}
                onSuccess={(result) =>
                    verifyIdentityForBankAccount(Number(achData?.bankAccountID), JSON.stringify({...result, applicantID}), achData?.policyID ?? '')
                }
                onError={(reason) => {
                    // The reason goes to the log only; the user sees a general message for ten
                    // seconds, which outlasts this page because the step is left right after.
                    Log.hmmm('[VerifyIdentity] The check could not be made', {reason});
                    Growl.error(translate('onfidoStep.genericError'), GROWL_MS);
                    onBackButtonPress();
                }}
                onUserExit={onBackButtonPress}
            />
        );
    };

    return (
        <InteractiveStepWrapper
            wrapperID="VerifyIdentity"
            headerTitle={translate('onfidoStep.verifyIdentity')}
            handleBackButtonPress={onBackButtonPress}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            startStepIndex={2}
        >
            <FullPageOfflineBlockingView>{renderCheck()}</FullPageOfflineBlockingView>
        </InteractiveStepWrapper>
    );
}
