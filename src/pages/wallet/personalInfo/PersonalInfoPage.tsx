/*
 * Shows one of two screens, depending on what is stored for the wallet. Without identity questions
 * it runs the steps for name, birthday, address, phone, SSN and summary, and finishing them sends
 * the merged values. As soon as questions are stored, the same page draws those instead, and
 * emptying them brings the steps back. No local state switches between the two.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setAdditionalDetailsQuestions, updateCurrentStep, updatePersonalDetails} from '@/libs/actions/Wallet';
import {StepsPage} from '@/pages/frames/StepsPage';
import {STAGE, StepFrame} from '../enablePayments/StepFrame';
import {IdologyQuestions} from './IdologyQuestions';
import {
    LegalNameStep,
    PhoneNumberStep,
    SocialSecurityNumberStep,
    usePersonalInfo,
    WalletAddressStep,
    WalletConfirmationStep,
    WalletDateOfBirthStep,
} from './steps';
import {FIELDS, getInitialSubstepForPersonalInfo} from './values';

const FORM = KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS;
/**
 * The position in this list is the step number. It has to match the order of FIELDS and the step
 * indexes in CONST, since both are used to jump here.
 */
const STEPS = [LegalNameStep, WalletDateOfBirthStep, WalletAddressStep, PhoneNumberStep, SocialSecurityNumberStep, WalletConfirmationStep] as const;
const QUESTIONS: ReadonlyArray<readonly string[]> = Object.values(FIELDS);

const backToBankAccount = () => updateCurrentStep(CONST.WALLET.STEP.ADD_BANK_ACCOUNT);

/** Opens the question whose answer the server has refused. */
function useRefusedStep(): number | undefined {
    const [form] = useKorund(FORM);
    // While the form is loading, errors are ignored, so old ones move nobody. An error on the
    // city, for example, is found in the third group and gives 2, the address step.
    const index = form?.isLoading ? -1 : QUESTIONS.findIndex((inputIDs) => inputIDs.some((inputID) => !isEmptyObject(form?.errorFields?.[inputID])));
    return index < 0 ? undefined : index;
}

function Details() {
    const {translate} = useLocalize();
    const values = usePersonalInfo();
    const refusedStep = useRefusedStep();
    // Worked out once on mounting. Otherwise each saved answer would change the starting point
    // under a running flow.
    const [startFrom] = useState(() => getInitialSubstepForPersonalInfo(values));
    return (
        <StepsPage
            testID="PersonalInfoPage"
            title={translate('personalInfoStep.personalInfo')}
            formID={FORM}
            stepNames={CONST.WALLET.STEP_NAMES}
            startStepIndex={STAGE.PERSON}
            steps={STEPS}
            startFrom={startFrom}
            refusedStep={refusedStep}
            onFinish={() => updatePersonalDetails(values)}
            onLeave={backToBankAccount}
        />
    );
}

/** Who the person is, on the way to a wallet. What they have said may lead to questions that only they can answer. */
export function PersonalInfoPage() {
    const {translate} = useLocalize();
    const [stored] = useKorund(KORUNDKEYS.WALLET_ADDITIONAL_DETAILS);
    const values = usePersonalInfo();
    const {idNumber = '', questions} = stored ?? {};
    if (!questions?.length) {
        return <Details />;
    }
    // Step 0 means that part of the name is missing, so there are no finished details to return
    // to.
    const goBack = () => (getInitialSubstepForPersonalInfo(values) === 0 ? backToBankAccount() : setAdditionalDetailsQuestions(null));
    return (
        <StepFrame testID="PersonalInfoPage" title={translate('personalInfoStep.personalInfo')} stage={STAGE.PERSON} onBack={goBack}>
            <IdologyQuestions questions={questions} idNumber={idNumber} />
        </StepFrame>
    );
}
