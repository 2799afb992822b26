import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateCurrentStep, updatePersonalDetails} from '@/libs/actions/Wallet';
import {StepsPage} from '@/pages/frames/StepsPage';
import {
    LegalNameStep,
    PhoneNumberStep,
    SocialSecurityNumberStep,
    usePersonalInfo,
    WalletAddressStep,
    WalletConfirmationStep,
    WalletDateOfBirthStep,
} from './steps';
import {getInitialSubstepForPersonalInfo} from './values';

const STEPS = [LegalNameStep, WalletDateOfBirthStep, WalletAddressStep, PhoneNumberStep, SocialSecurityNumberStep, WalletConfirmationStep] as const;

/** Who the person is, on the way to a wallet. */
export function PersonalInfoPage() {
    const {translate} = useLocalize();
    const values = usePersonalInfo();
    const [startFrom] = useState(() => getInitialSubstepForPersonalInfo(values));
    return (
        <StepsPage
            testID="PersonalInfoPage"
            title={translate('personalInfoStep.personalInfo')}
            formID={KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS}
            stepNames={CONST.WALLET.STEP_NAMES}
            startStepIndex={1}
            steps={STEPS}
            startFrom={startFrom}
            onFinish={() => updatePersonalDetails(values)}
            onLeave={() => updateCurrentStep(CONST.WALLET.STEP.ADD_BANK_ACCOUNT)}
        />
    );
}
