/*
 * Leads through the questions about the company, from its name to a summary. It opens at the first
 * question still lacking a good answer. After each step the stored answers are sent unconfirmed,
 * and the last step sends them once more with the confirmation.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {updateCompanyInformationForBankAccount} from '@/libs/actions/BankAccounts';
import {StepsPage} from '@/pages/frames/StepsPage';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useRefusedStep, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {readSubStepValues} from '../../form/values';
import {getInitialSubStepForBusinessInfo, QUESTIONS, toCompanyAnswers} from './answers';
import {ConfirmationBusiness} from './ConfirmationBusiness';
import {IncorporationCode} from './IncorporationCode';
import {
    AddressBusiness,
    IncorporationDateBusiness,
    IncorporationStateBusiness,
    NameBusiness,
    PhoneNumberBusiness,
    TaxIdBusiness,
    TypeBusiness,
    WebsiteBusiness,
} from './steps';

const {BUSINESS_INFO_STEP} = ReimbursementAccountInputIDs;
/**
 * The order must match FIELDS in answers.ts, since the start position is counted there and used as
 * an index here. The website, for example, is at 2 and the summary at 9 in both.
 */
const STEPS = [
    ...[NameBusiness, TaxIdBusiness, WebsiteBusiness, PhoneNumberBusiness, AddressBusiness],
    ...[TypeBusiness, IncorporationDateBusiness, IncorporationStateBusiness, IncorporationCode, ConfirmationBusiness],
];

/** The company behind the account. Its answers are saved on the way, as those of the person are. */
export function BusinessInfo({onBackButtonPress}: {onBackButtonPress: () => void}) {
    const {translate} = useLocalize();
    const {achData} = useSetUp();
    const values = useSubStepValues(BUSINESS_INFO_STEP);
    // Worked out once on mount. Answers given later change the values but must not move the
    // starting point.
    const [startFrom] = useState(() => getInitialSubStepForBusinessInfo(values));

    const send = (confirm: boolean) => {
        // Without a policy ID nothing is sent.
        if (achData?.policyID) {
            // The store is read at the moment of sending, because the values of the last render
            // may not yet hold the answer just given.
            const answers = toCompanyAnswers(readSubStepValues(BUSINESS_INFO_STEP));
            updateCompanyInformationForBankAccount(Number(achData.bankAccountID), answers, achData.policyID, confirm);
        }
    };

    return (
        <StepsPage
            testID="BusinessInfo"
            title={translate('businessInfoStep.businessInfoTitle')}
            formID={SET_UP_FORM.formID}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            startStepIndex={3}
            steps={STEPS}
            startFrom={startFrom}
            refusedStep={useRefusedStep(QUESTIONS)}
            onNextStep={() => send(false)}
            onFinish={() => send(true)}
            onLeave={onBackButtonPress}
        />
    );
}
