import {type ComponentType, useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {forgetLostPapers} from '@/libs/actions/BankAccounts';
import {clearErrors} from '@/libs/actions/FormActions';
import {getNextNonUSDStep, getPreviousNonUSDStep, type NonUSDStep, requiresDocusignStep} from '@/libs/model/BankAccountUtils';
import type {Policy} from '@/types';
import {CountryFullStep} from '../country';
import {Agreements, Docusign} from './agreements/steps';
import {BankInfo} from './bank/BankInfo';
import {BusinessInfo} from './company/BusinessInfo';
import {Finish} from './Finish';
import {BeneficialOwnerInfo} from './owners/BeneficialOwnerInfo';
import {SignerInfo} from './signer/SignerInfo';
import type {NonUSDStepProps} from './types';

const {STEP, STEP_NAMES} = CONST.NON_USD_BANK_ACCOUNT;
const {REIMBURSEMENT_ACCOUNT_FORM} = KORUNDKEYS.FORMS;

const STEPS: Record<NonUSDStep, ComponentType<NonUSDStepProps>> = {
    [STEP.COUNTRY]: CountryFullStep,
    [STEP.BANK_INFO]: BankInfo,
    [STEP.BUSINESS_INFO]: BusinessInfo,
    [STEP.BENEFICIAL_OWNER_INFO]: BeneficialOwnerInfo,
    [STEP.SIGNER_INFO]: SignerInfo,
    [STEP.AGREEMENTS]: Agreements,
    [STEP.DOCUSIGN]: Docusign,
    [STEP.FINISH]: Finish,
};

type NonUSDBankAccountFlowProps = {
    policy: Policy;
    step: NonUSDStep;
    /** Nothing closes the flow. */
    setNonUSDBankAccountStep: (step: NonUSDStep | null) => void;
    isComingFromLedgerraCard: boolean;
};

/** The set-up of an account in another currency. The page knows which step is shown. */
export function NonUSDBankAccountFlow({policy, step, setNonUSDBankAccountStep, isComingFromLedgerraCard}: NonUSDBankAccountFlowProps) {
    // What was chosen on another day is asked for again where the flow goes on.
    const [isReady, setIsReady] = useState(false);
    useEffect(() => {
        forgetLostPapers(REIMBURSEMENT_ACCOUNT_FORM).finally(() => setIsReady(true));
    }, []);
    const Step = STEPS[step];
    // Whoever presses the last button of a step twice has not seen the next one.
    useSceneChange(step);
    return isReady ? (
        <Step
            policyID={policy.id}
            policyCurrency={policy.outputCurrency}
            // The last one is the form that has to be signed.
            stepNames={requiresDocusignStep(policy.outputCurrency) ? STEP_NAMES : STEP_NAMES.slice(0, -1)}
            isComingFromLedgerraCard={isComingFromLedgerraCard}
            onSubmit={() => setNonUSDBankAccountStep(getNextNonUSDStep(step, policy.outputCurrency))}
            onBackButtonPress={() => {
                clearErrors(REIMBURSEMENT_ACCOUNT_FORM);
                setNonUSDBankAccountStep(getPreviousNonUSDStep(step, Korund.get(KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData, policy.outputCurrency));
            }}
        />
    ) : (
        <FullScreenLoadingIndicator />
    );
}
