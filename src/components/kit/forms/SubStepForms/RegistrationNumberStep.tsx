/*
 * Asks for a company's registration number, as a SingleFieldStep with fixed texts and the help
 * links shown. The country goes into the validation and not into the field, so the same input
 * follows different rules per country.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {SingleFieldStep} from './SingleFieldStep';
import type {ReusableStepProps, StepValues} from './StepForm';
import {validateRegistrationNumber} from './validation';

export type RegistrationNumberStepProps<Values> = ReusableStepProps<Values> & {
    inputID: keyof Values & string;
    defaultValue: string;
    /** Code of the country whose register has the company. */
    country: string;
    shouldDelayAutoFocus?: boolean;
    forwardedFSClass?: string;
};

/**
 * The inputID and the country are taken out of the rest, since SingleFieldStep spells the first
 * inputId and does not take the second.
 */
export function RegistrationNumberStep<Values extends StepValues>({inputID, country, ...stepProps}: RegistrationNumberStepProps<Values>) {
    const {translate} = useLocalize();
    return (
        <SingleFieldStep
            {...stepProps}
            formTitle={translate('businessInfoStep.whatsTheBusinessRegistrationNumber')}
            inputId={inputID}
            inputLabel={translate('businessInfoStep.registrationNumber')}
            validate={(values, translateText) => validateRegistrationNumber(values, inputID, country, translateText)}
            shouldShowHelpLinks
        />
    );
}
