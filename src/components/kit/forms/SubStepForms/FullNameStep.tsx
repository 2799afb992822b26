/*
 * Renders the legal name question: a first and a last name as two text inputs in a StepForm. The
 * two input IDs serve twice, once to place the inputs and once to tell validateFullName which
 * answers must pass the name rules. Drafts are asked for on the first pass through the flow, but
 * not when an answer is being edited.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ReusableStepProps, StepForm, type StepLinks, type StepValues} from './StepForm';
import {validateFullName} from './validation';

export type FullNameStepProps<Values> = ReusableStepProps<Values> &
    StepLinks & {
        formTitle: string;
        stepFields: ReadonlyArray<keyof Values & string>;
        /**
         * Must differ from lastNameInputID, since the IDs are also the React keys of the two
         * fields.
         */
        firstNameInputID: keyof Values & string;
        lastNameInputID: keyof Values & string;
        defaultValues: {firstName: string; lastName: string};
        /**
         * Reaches the wrapping View as fsClass by way of a spread, which TypeScript does not check
         * for unknown props.
         */
        forwardedFSClass?: string;
    };

export function FullNameStep<Values extends StepValues>({
    formTitle,
    stepFields,
    firstNameInputID,
    lastNameInputID,
    defaultValues,
    forwardedFSClass,
    ...stepProps
}: FullNameStepProps<Values>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The const assertion keeps the autoComplete values as literal types rather than plain
    // strings. The order here is the order on screen, and the fields after the first get the gap
    // above them.
    const nameFields = [
        {
            inputID: firstNameInputID,
            label: translate('privatePersonalDetails.legalFirstName'),
            defaultValue: defaultValues.firstName,
            autoComplete: 'given-name',
        },
        {inputID: lastNameInputID, label: translate('privatePersonalDetails.legalLastName'), defaultValue: defaultValues.lastName, autoComplete: 'family-name'},
    ] as const;

    return (
        <StepForm
            {...stepProps}
            title={formTitle}
            validate={(values, translateText) => validateFullName(values, stepFields, [firstNameInputID, lastNameInputID], translateText)}
        >
            {nameFields.map((field, index) => (
                <View key={field.inputID} style={index > 0 && styles.mt6} {...{fsClass: forwardedFSClass}}>
                    <InputWrapper InputComponent={TextInput} {...field} role={CONST.ROLE.PRESENTATION} shouldSaveDraft={!stepProps.isEditing} />
                </View>
            ))}
        </StepForm>
    );
}
