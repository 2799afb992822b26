import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearErrors} from '@/libs/actions/FormActions';
import {getNextNonUSDStep, getPreviousNonUSDStep, type NonUSDStep} from '@/libs/model/BankAccountUtils';
import type {Policy} from '@/types';
import {CountryFullStep} from '../country';

const {STEP} = CONST.NON_USD_BANK_ACCOUNT;

/** What each step gets. */
export type NonUSDStepProps = {
    policyID: string;
    policyCurrency: string | undefined;
    stepNames: readonly string[];
    isComingFromLedgerraCard: boolean;
    onBackButtonPress: () => void;
    onSubmit: () => void;
};

const STEPS: Partial<Record<NonUSDStep, ComponentType<NonUSDStepProps>>> = {
    [STEP.COUNTRY]: CountryFullStep,
};

/** Until it is, accounts in other currencies aren't offered. */
export const isNonUSDFlowBuilt = Object.values(STEP).every((step) => step in STEPS);

type NonUSDBankAccountFlowProps = {
    policy: Policy;
    step: NonUSDStep;
    /** Nothing closes the flow. */
    setNonUSDBankAccountStep: (step: NonUSDStep | null) => void;
    isComingFromLedgerraCard: boolean;
};

/** The set-up of an account in another currency. The page knows which step is shown. */
export function NonUSDBankAccountFlow({policy, step, setNonUSDBankAccountStep, isComingFromLedgerraCard}: NonUSDBankAccountFlowProps) {
    const Step = STEPS[step];
    return (
        Step && (
            <Step
                policyID={policy.id}
                policyCurrency={policy.outputCurrency}
                stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
                isComingFromLedgerraCard={isComingFromLedgerraCard}
                onSubmit={() => setNonUSDBankAccountStep(getNextNonUSDStep(step, policy.outputCurrency))}
                onBackButtonPress={() => {
                    clearErrors(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM);
                    setNonUSDBankAccountStep(getPreviousNonUSDStep(step));
                }}
            />
        )
    );
}
