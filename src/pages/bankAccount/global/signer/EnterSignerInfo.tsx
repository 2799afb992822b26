/*
 * Lets a director who was named by somebody else give their details for one bank account, then
 * thanks them. SignerPage first has lost papers dropped from the form, then shows SignerDetails,
 * which fills the draft. On finishing, the draft is turned into details and files and saved. A
 * finished save, or a request already marked as completed, replaces the form with a confirmation.
 * The wrapper around it all decides about delegates.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {clearEnterSignerInformationFormSave, forgetLostPapers, saveCorpayOnboardingDirectorInformation} from '@/libs/actions/BankAccounts';
import {clearDraftValues, clearErrors} from '@/libs/actions/FormActions';
import {handleUnvalidatedAccount} from '@/libs/actions/PaymentMethods';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils';
import {isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {useSaving} from '../../form/useSaving';
import {SignerDetails} from './SignerDetails';
import {getSignerDetailsAndSignerFilesForSignerInfo} from './signerValues';

/**
 * Two records: the form holds the state of saving and its errors, the draft holds what was typed
 * and chosen.
 */
const {ENTER_SINGER_INFO_FORM, ENTER_SINGER_INFO_FORM_DRAFT} = KORUNDKEYS.FORMS;
const {REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED} = CONST.REPORT.ACTIONS.TYPE;
const NO_DELEGATES = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

/**
 * Route parameters are text, so `bankAccountID` is compared as text with the request and turned
 * into a number for saving.
 */
type EnterSignerInfoProps = {route: {params: {policyID: string; bankAccountID: string; currency?: string; country?: string}}};

/** The message that has asked for the details tells whether they were given. */
const hasAnswered = (bankAccountID: string): boolean =>
    Object.values(getAllReportActions(Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID))).some((action) => {
        // Other kinds of actions have to give nothing here. A completed request for another bank
        // account doesn't count, so one director can be asked for several accounts.
        const request = getOriginalMessageOfType(action, REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED);
        return !!request?.completed && request.bankAccountID === bankAccountID;
    });

/** For a director whom somebody else has named: their own details for a company's bank account. */
function SignerPage({route}: EnterSignerInfoProps) {
    const {translate} = useLocalize();
    const {bankAccountID, currency = '', country = ''} = route.params;
    const [form] = useKorund(ENTER_SINGER_INFO_FORM);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    // Stays false until lost papers have been dealt with, which keeps SignerDetails from starting
    // with them.
    const [isReady, setIsReady] = useState(false);
    const [isSent, setIsSent] = useState(false);
    const wasAnswered = useComputed(() => hasAnswered(bankAccountID), [bankAccountID]);

    useEffect(() => {
        clearErrors(ENTER_SINGER_INFO_FORM);
        // `finally` opens the form even if the clean-up fails; with `then` a failure would leave
        // the loading indicator up for good.
        forgetLostPapers(ENTER_SINGER_INFO_FORM).finally(() => setIsReady(true));
    }, []);
    const {isLoading, save} = useSaving({
        state: form,
        isSaving: form?.isSavingSignerInformation,
        forget: clearEnterSignerInformationFormSave,
        // Marking the details as sent puts the confirmation in place of the form, so the draft can
        // be emptied without the person seeing blank fields.
        onSaved: () => {
            setIsSent(true);
            clearDraftValues(ENTER_SINGER_INFO_FORM);
        },
    });

    const leave = () => Navigation.goBack();
    // Comes before the check for readiness, so somebody who has answered already doesn't wait for
    // a form they won't see. `isSent` also picks the heading: after sending, the request may
    // become completed too, and the person should still read the thanks.
    if (isSent || wasAnswered) {
        return (
            <ScreenWrapper testID="EnterSignerInfo">
                <HeaderWithBackButton title={translate('signerInfoStep.signerInfo')} onBackButtonPress={leave} />
                <ConfirmationPage
                    heading={translate(isSent ? 'signerInfoStep.thankYou' : 'signerInfoStep.alreadyGiven')}
                    description={translate('signerInfoStep.thankYouDescription')}
                    shouldShowButton
                    buttonText={translate('common.done')}
                    onButtonPress={leave}
                />
            </ScreenWrapper>
        );
    }
    if (!isReady) {
        return <FullScreenLoadingIndicator />;
    }
    return (
        <SignerDetails
            testID="EnterSignerInfo"
            formID={ENTER_SINGER_INFO_FORM}
            currency={currency}
            country={country}
            isShort={false}
            isLoading={isLoading}
            error={getLatestErrorMessage(form)}
            onFinish={() => {
                // Anybody can sign up with any address. Who signs for a company has to show that theirs is their own.
                if (!isUserValidatedSelector(account)) {
                    // Nothing has been saved at this point and the draft is left as it is, so the
                    // person can finish again once the address is confirmed.
                    handleUnvalidatedAccount(undefined);
                    return;
                }
                // The draft is read at the moment of finishing, so the page needn't render again
                // for each change to it. `false` takes the details from the signer's own fields,
                // not from those of an owner.
                const {signerDetails, signerFiles} = getSignerDetailsAndSignerFilesForSignerInfo(
                    Korund.get(ENTER_SINGER_INFO_FORM_DRAFT),
                    session?.email,
                    false,
                );
                // The details travel as JSON text, while each file is passed beside them under its
                // input's name.
                save(() =>
                    saveCorpayOnboardingDirectorInformation({inputs: JSON.stringify(signerDetails), ...signerFiles, bankAccountID: Number(bankAccountID)}),
                );
            }}
            onLeave={leave}
        />
    );
}

/**
 * SignerPage is a child of the wrapper so that its hooks, and the effect that clears errors and
 * lost papers, run only if the wrapper renders it.
 */
export function EnterSignerInfo(props: EnterSignerInfoProps) {
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={NO_DELEGATES}>
            <SignerPage {...props} />
        </DelegateNoAccessWrapper>
    );
}
