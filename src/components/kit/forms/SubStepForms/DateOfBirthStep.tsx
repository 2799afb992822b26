/*
 * Renders the date of birth question: one DatePicker inside a StepForm. The picker's limits and
 * validateDateOfBirth rest on the same two age constants, so the range on offer and the range that
 * is accepted change together. A flow can add a component of its own below the field.
 */
import {subYears} from 'date-fns/subYears';
import type {ComponentType} from 'react';
import {InputWrapper} from '@/components/kit/forms/Form';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {MAXIMUM_AGE, MINIMUM_AGE} from '@/libs/text/ValidationUtils';
import {type ReusableStepProps, StepForm, type StepLinks, type StepValues} from './StepForm';
import {validateDateOfBirth} from './validation';

export type DateOfBirthStepProps<Values> = ReusableStepProps<Values> &
    Pick<StepLinks, 'shouldShowPatriotActLink'> & {
        formTitle: string;
        stepFields: ReadonlyArray<keyof Values & string>;
        dobInputID: keyof Values & string;
        dobDefaultValue: string;
        /**
         * Rendered without props, so it has to get its data by itself. It is renamed to Footer
         * below because JSX takes a lowercase tag for a built-in element.
         */
        footerComponent?: ComponentType;
        forwardedFSClass?: string;
    };

export function DateOfBirthStep<Values extends StepValues>({
    formTitle,
    stepFields,
    dobInputID,
    dobDefaultValue,
    footerComponent: Footer,
    forwardedFSClass,
    ...stepProps
}: DateOfBirthStepProps<Values>) {
    const {translate} = useLocalize();
    // Both limits count back from this one moment: the earliest day from the maximum age, the
    // latest from the minimum age.
    const today = new Date();

    return (
        <StepForm
            {...stepProps}
            title={formTitle}
            validate={(values, translateText) => validateDateOfBirth(values, stepFields, dobInputID, translateText)}
            footer={Footer && <Footer />}
        >
            <InputWrapper
                InputComponent={DatePicker}
                inputID={dobInputID}
                label={translate('privatePersonalDetails.dateOfBirth')}
                defaultValue={dobDefaultValue}
                minDate={subYears(today, MAXIMUM_AGE)}
                maxDate={subYears(today, MINIMUM_AGE)}
                shouldSaveDraft={!stepProps.isEditing}
                forwardedFSClass={forwardedFSClass}
            />
        </StepForm>
    );
}
