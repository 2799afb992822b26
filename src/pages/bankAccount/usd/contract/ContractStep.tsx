/*
 * Wraps the single agreements screen in the set-up's step page and sends the accepted declarations
 * once that screen is finished.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {acceptACHContractForBankAccount} from '@/libs/actions/BankAccounts';
import {StepsPage} from '@/pages/frames/StepsPage';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSetUp} from '../../form/useSetUp';
import {readSubStepValues} from '../../form/values';
import {ConfirmAgreements} from './ConfirmAgreements';

/**
 * Kept outside the component so that the page gets the same array on every render.
 */
const STEPS = [ConfirmAgreements];

/** What the bank wants declared before it sends the test deposits. */
export function ContractStep({onBackButtonPress}: {onBackButtonPress: () => void}) {
    const {translate} = useLocalize();
    const {achData} = useSetUp();
    const accept = () => {
        // Without a policy ID nothing is sent, since the request needs one.
        if (achData?.policyID) {
            // The declarations are read here, when the steps finish, and not during render, so the
            // call gets the ticks as they stand at that moment.
            const declarations = readSubStepValues(ReimbursementAccountInputIDs.COMPLETE_VERIFICATION);
            acceptACHContractForBankAccount(Number(achData.bankAccountID), declarations, achData.policyID);
        }
    };
    return (
        <StepsPage
            testID="CompleteVerification"
            title={translate('completeVerificationStep.completeVerification')}
            formID={SET_UP_FORM.formID}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            startStepIndex={5}
            steps={STEPS}
            onFinish={accept}
            onLeave={onBackButtonPress}
        />
    );
}
