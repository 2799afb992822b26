/*
 * Leads through the personal questions one at a time and ends on a summary. The answers in the
 * form decide the first page; each step forward sends the values unconfirmed, and finishing sends
 * them once more as confirmed.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {updatePersonalInformationForBankAccount} from '@/libs/actions/BankAccounts';
import {StepsPage} from '@/pages/frames/StepsPage';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useRefusedStep, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {readSubStepValues} from '../../form/values';
import {getInitialSubStepForPersonalInfo, QUESTIONS} from './getInitialSubStepForPersonalInfo';
import {Address, Confirmation, DateOfBirth, FullName, SocialSecurityNumber} from './steps';

const {PERSONAL_INFO_STEP} = ReimbursementAccountInputIDs;
/**
 * The first four must stay in the order of QUESTIONS, because the starting index is counted there
 * and used here. With name and birth date filled in, the index is 2, the social security number;
 * with everything filled in it is 4, the summary.
 */
const STEPS = [FullName, DateOfBirth, SocialSecurityNumber, Address, Confirmation];

/** Each answer is saved on the way, so that another device can go on with the next question. */
export function PersonalInfo({onBackButtonPress}: {onBackButtonPress: () => void}) {
    const {translate} = useLocalize();
    const {achData} = useSetUp();
    const values = useSubStepValues(PERSONAL_INFO_STEP);
    // Worked out once on mounting, so answers given later do not shift the start. An account being
    // verified starts at the first question even if all are answered.
    const [startFrom] = useState(() => (achData?.state === CONST.BANK_ACCOUNT.STATE.VERIFYING ? 0 : getInitialSubStepForPersonalInfo(values)));

    // Values are read at the moment of sending, not taken from the last render.
    const send = (confirm: boolean) =>
        updatePersonalInformationForBankAccount(Number(achData?.bankAccountID), readSubStepValues(PERSONAL_INFO_STEP), achData?.policyID, confirm);

    return (
        <StepsPage
            testID="PersonalInfo"
            title={translate('personalInfoStep.personalInfo')}
            formID={SET_UP_FORM.formID}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            startStepIndex={2}
            steps={STEPS}
            startFrom={startFrom}
            refusedStep={useRefusedStep(QUESTIONS)}
            onNextStep={() => send(false)}
            onFinish={() => send(true)}
            onLeave={onBackButtonPress}
        />
    );
}
