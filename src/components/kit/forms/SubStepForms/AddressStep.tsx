/*
 * Renders the address question of a flow. It splits the incoming props in two: the step's own
 * props go on to StepForm, which draws the title and the form around it, while the input IDs and
 * defaults go to AddressFormFields. The answers are checked by validateAddress, built here from
 * the same input IDs, so the fields and the rules speak of the same inputs.
 */
import {AddressFormFields, type AddressFormFieldsProps} from './AddressFormFields';
import {type ReusableStepProps, StepForm, type StepLinks, type StepValues} from './StepForm';
import {validateAddress} from './validation';

export type AddressStepProps<Values> = ReusableStepProps<Values> &
    StepLinks &
    Pick<AddressFormFieldsProps, 'defaultValues' | 'shouldDisplayCountrySelector' | 'forwardedFSClass'> & {
        formTitle: string;
        /** Where post office boxes are of no use. */
        formPOBoxDisclaimer?: string;
        /**
         * IDs of the inputs that must be filled. The state is taken off this list for a country
         * without states, once the country selector is shown.
         */
        stepFields: ReadonlyArray<keyof Values & string>;
        inputFieldsIDs: Record<'street' | 'city' | 'state' | 'zipCode', keyof Values & string> & {country?: keyof Values & string};
        /**
         * True unless given. When false, any postal code text passes.
         */
        shouldValidateZipCodeFormat?: boolean;
    };

export function AddressStep<Values extends StepValues>({
    formTitle,
    formPOBoxDisclaimer,
    stepFields,
    inputFieldsIDs,
    defaultValues,
    shouldValidateZipCodeFormat = true,
    shouldDisplayCountrySelector = false,
    forwardedFSClass,
    ...stepProps
}: AddressStepProps<Values>) {
    // The city is left out because validateAddress has no format rule for it; it is checked for
    // presence if stepFields names it.
    const {street, state, zipCode, country} = inputFieldsIDs;
    return (
        <StepForm
            {...stepProps}
            title={formTitle}
            disclaimer={formPOBoxDisclaimer}
            validate={(values, translate) =>
                validateAddress(
                    values,
                    stepFields,
                    {street, state, zipCode, country, shouldValidateZipCodeFormat, isInternational: shouldDisplayCountrySelector},
                    translate,
                )
            }
        >
            <AddressFormFields
                inputFieldsIDs={inputFieldsIDs}
                defaultValues={defaultValues}
                shouldDisplayCountrySelector={shouldDisplayCountrySelector}
                shouldSaveDraft={!stepProps.isEditing}
                forwardedFSClass={forwardedFSClass}
            />
        </StepForm>
    );
}
