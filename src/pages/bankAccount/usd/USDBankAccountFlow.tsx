import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {clearPlaid, goToWithdrawalAccountSetupStep} from '@/libs/actions/BankAccounts';
import type {USDStep} from '@/libs/model/BankAccountUtils';
import type {Policy} from '@/types';
import {CountryFullStep} from '../country';
import {BankInfo} from './bankInfo';
import {BusinessInfo} from './company';
import {ContractStep} from './contract';
import {BeneficialOwnersStep} from './owners';
import {RequestorStep} from './requestor';
import {ValidationStep} from './validation';

const {STEP, STEP_NAMES} = CONST.BANK_ACCOUNT;

type USDBankAccountFlowProps = {
    policy: Policy;
    step: USDStep;
    shouldShowOnfido: boolean;
    setUSDBankAccountStep: (step: USDStep | null) => void;
    onBackButtonPress: () => void;
};

/** The set-up of an account in US dollars. Each answer of the server says which step comes next. */
export function USDBankAccountFlow({policy, step, shouldShowOnfido, setUSDBankAccountStep, onBackButtonPress}: USDBankAccountFlowProps) {
    // What a bank has told about all accounts there stays no longer than the flow.
    useEffect(() => clearPlaid, []);
    // Whoever presses the last button of a step twice has not seen the next one.
    useSceneChange(step);
    switch (step) {
        case STEP.BANK_ACCOUNT:
            return <BankInfo policyID={policy.id} onBackButtonPress={onBackButtonPress} />;
        case STEP.REQUESTOR:
            return <RequestorStep shouldShowOnfido={shouldShowOnfido} onBackButtonPress={onBackButtonPress} />;
        case STEP.COMPANY:
            return <BusinessInfo onBackButtonPress={onBackButtonPress} />;
        case STEP.BENEFICIAL_OWNERS:
            return <BeneficialOwnersStep onBackButtonPress={onBackButtonPress} />;
        case STEP.ACH_CONTRACT:
            return <ContractStep onBackButtonPress={onBackButtonPress} />;
        case STEP.VALIDATION:
            return <ValidationStep policy={policy} onBackButtonPress={onBackButtonPress} />;
        default:
            return (
                <CountryFullStep
                    policyID={policy.id}
                    stepNames={STEP_NAMES}
                    onBackButtonPress={onBackButtonPress}
                    onSubmit={() => {
                        setUSDBankAccountStep(STEP.BANK_ACCOUNT);
                        goToWithdrawalAccountSetupStep(STEP.BANK_ACCOUNT);
                    }}
                />
            );
    }
}
