/*
 * Renders a step made of a list of PushRowFields inside a StepForm. The same list drives what is
 * shown and what is required, so a field that is added to it becomes mandatory without further
 * work.
 */
import {View} from 'react-native';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {PushRowField, type PushRowFieldProps} from './PushRowField';
import {type ReusableStepProps, StepForm, type StepValues} from './StepForm';

export type PushRowFieldsStepProps<Values> = ReusableStepProps<Values> & {
    formTitle: string;
    forwardedFSClass?: string;
    /**
     * shouldSaveDraft is left out of the type because the step sets it itself, from isEditing. The
     * input IDs must be distinct, as they are the keys of the rows.
     */
    pushRowFields: ReadonlyArray<Omit<PushRowFieldProps, 'shouldSaveDraft'> & {inputID: keyof Values & string}>;
};

/** A step of choices, each of which must be made. */
export function PushRowFieldsStep<Values extends StepValues>({formTitle, pushRowFields, forwardedFSClass, ...stepProps}: PushRowFieldsStepProps<Values>) {
    const inputIDs = pushRowFields.map(({inputID}) => inputID);
    return (
        <StepForm {...stepProps} title={formTitle} validate={(values) => getFieldRequiredErrors(values, inputIDs)}>
            {pushRowFields.map((field) => (
                <View key={field.inputID} {...{fsClass: forwardedFSClass}}>
                    <PushRowField {...field} shouldSaveDraft={!stepProps.isEditing} />
                </View>
            ))}
        </StepForm>
    );
}
