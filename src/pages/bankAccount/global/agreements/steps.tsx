/*
 * Draws two pages of the set-up: the one with the consents and, for some currencies, the one with
 * the signed authorization form. Both use useFinishing, which reads the answers from the saved
 * values when it runs and sends them in one request. Where requiresDocusignStep holds for the
 * currency, the consents page just moves on and the form's page sends everything. Otherwise the
 * consents page sends it itself.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearReimbursementAccountFinishCorpayBankAccountOnboarding, finishCorpayBankAccountOnboarding} from '@/libs/actions/BankAccounts';
import {requiresDocusignStep} from '@/libs/model/BankAccountUtils';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {useSaving} from '../../form/useSaving';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {readSubStepValues} from '../../form/values';
import {takePapers} from '../papers/papers';
import type {NonUSDStepProps} from '../types';
import {AgreementsFullStep} from './AgreementsFullStep';
import {CONSENT_INPUTS} from './consents';
import {DocusignFullStep} from './DocusignFullStep';

const {ACH_AUTHORIZATION_FORM} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;

/** Sends all that was agreed to. After that the provider has a look at everything. */
function useFinishing(onSubmit: () => void) {
    const {achData, error} = useSetUp();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    // The busy state comes from the shared record and not from the page, so both pages watch the
    // same flag. onSubmit is handed over as onSaved and is not called by finish.
    const {isLoading, save} = useSaving({
        state: record,
        isSaving: record?.isFinishingCorpayBankAccountOnboarding,
        forget: clearReimbursementAccountFinishCorpayBankAccountOnboarding,
        onSaved: onSubmit,
    });
    const finish = () => {
        // Read at this moment and not taken from the drawn page: on the form's page the consents
        // were given a page earlier, and they still have to go along.
        const inputs = JSON.stringify(readSubStepValues(CONSENT_INPUTS));
        const form = takePapers([ACH_AUTHORIZATION_FORM], readSubStepValues({ACH_AUTHORIZATION_FORM}));
        // Without a known account the default ID is sent. Number(undefined) would be NaN.
        save(() => finishCorpayBankAccountOnboarding({inputs, ...form, bankAccountID: Number(achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID)}));
    };
    return {isLoading, error, finish};
}

export function Agreements({policyCurrency = '', stepNames, onBackButtonPress, onSubmit}: NonUSDStepProps) {
    const values = useSubStepValues(CONSENT_INPUTS);
    // Called even where finish goes unused, because a hook may not depend on the currency. The
    // choice is made at onSubmit below.
    const {isLoading, error, finish} = useFinishing(onSubmit);
    return (
        <AgreementsFullStep
            formID={SET_UP_FORM.formID}
            inputIDs={CONSENT_INPUTS}
            defaultValues={{
                provideTruthfulInformation: values.provideTruthfulInformation === true,
                agreeToTermsAndConditions: values.agreeToTermsAndConditions === true,
                consentToPrivacyNotice: values.consentToPrivacyNotice === true,
                authorizedToBindClientToAgreement: values.authorizedToBindClientToAgreement === true,
            }}
            isLoading={isLoading}
            error={error}
            currency={policyCurrency}
            stepNames={stepNames}
            startStepIndex={5}
            onBackButtonPress={onBackButtonPress}
            onSubmit={requiresDocusignStep(policyCurrency) ? onSubmit : finish}
        />
    );
}

export function Docusign({policyCurrency = '', stepNames, onBackButtonPress, onSubmit}: NonUSDStepProps) {
    // The answer stands under the input's own ID, not under the constant's name that is the key in
    // the argument.
    const {achAuthorizationForm} = useSubStepValues({ACH_AUTHORIZATION_FORM});
    const {isLoading, error, finish} = useFinishing(onSubmit);
    return (
        <DocusignFullStep
            formID={SET_UP_FORM.formID}
            inputID={ACH_AUTHORIZATION_FORM}
            defaultValue={achAuthorizationForm}
            isLoading={isLoading}
            error={error}
            currency={policyCurrency}
            stepNames={stepNames}
            startStepIndex={6}
            onBackButtonPress={onBackButtonPress}
            onSubmit={finish}
        />
    );
}
