/*
 * Runs the company part of the setup for accounts outside US dollars: ten questions and a summary,
 * shown one at a time by StepsPage. The steps get the bank country, the currency and the saving
 * state through stepProps and share their answers through the draft and the record rather than
 * through this component. When the last step is done, finish gathers the answers into one request
 * and hands it to useSaving, which is given onSubmit as the way onwards.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {untracked, useKorund} from '@/korund';
import {clearReimbursementAccountSaveCorpayOnboardingCompanyDetails, saveCorpayOnboardingCompanyDetails} from '@/libs/actions/BankAccounts';
import {StepsPage} from '@/pages/frames/StepsPage';
import {useSaving} from '../../form/useSaving';
import {SET_UP_FORM, useRefusedStep} from '../../form/useSetUp';
import {readSubStepValues} from '../../form/values';
import {useFetchPicklists} from '../picklists';
import type {NonUSDStepProps} from '../types';
import {useBankCountry} from '../useBankCountry';
import {buildCompanyDetails, COMPANY_INPUTS, getInitialSubStepForBusinessInfoStep, QUESTIONS} from './answers';
import {ConfirmationBusiness} from './ConfirmationBusiness';
import {IncorporationLocation} from './IncorporationLocation';
import {AnnualVolume, BusinessAddress, BusinessType, ContactInformation, Name, RegistrationNumber, TaxIDEINNumber, TradeVolume, Website} from './steps';

/**
 * The position in this list is the step's number. FIELDS, the checks in
 * getInitialSubStepForBusinessInfoStep and the rows of the summary count in the same order, so a
 * question that is moved or added here has to be moved or added there too. The summary stays last,
 * at 10.
 */
const STEPS = [
    ...[Name, Website, BusinessAddress, ContactInformation, RegistrationNumber, TaxIDEINNumber],
    ...[IncorporationLocation, BusinessType, AnnualVolume, TradeVolume, ConfirmationBusiness],
];

/** The company behind the account. */
export function BusinessInfo({policyCurrency = '', stepNames, onBackButtonPress, onSubmit}: NonUSDStepProps) {
    const {translate} = useLocalize();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const bankCountry = useBankCountry(policyCurrency);
    useFetchPicklists(bankCountry);
    // Worked out once, on mounting. Answers given later do not move the starting point.
    const [startFrom] = useState(() => getInitialSubStepForBusinessInfoStep(untracked(() => readSubStepValues(COMPANY_INPUTS))));
    const {isLoading, save} = useSaving({
        state: record,
        isSaving: record?.isSavingCorpayOnboardingCompanyFields,
        forget: clearReimbursementAccountSaveCorpayOnboardingCompanyDetails,
        onSaved: onSubmit,
    });
    // Reads the answers when it is called, not when the page was rendered.
    const finish = () => {
        const details = buildCompanyDetails(readSubStepValues(COMPANY_INPUTS), bankCountry, policyCurrency);
        save(() => saveCorpayOnboardingCompanyDetails(details, Number(record?.achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID)));
    };
    return (
        <StepsPage
            testID="BusinessInfo"
            title={translate('businessInfoStep.businessInfoTitle')}
            formID={SET_UP_FORM.formID}
            stepNames={stepNames}
            startStepIndex={2}
            steps={STEPS}
            stepProps={{bankCountry, currency: policyCurrency, isLoading}}
            startFrom={startFrom}
            refusedStep={useRefusedStep(QUESTIONS)}
            onFinish={finish}
            onLeave={onBackButtonPress}
        />
    );
}
