/*
 * Edits the description of an expense as the text one types, not as the HTML that may be stored.
 * getTypedDescription gives the starting text, fieldRules checks the input, and useTextStep
 * decides whether there is anything to save. Unlike the date step, this one never calls leaveStep
 * on submit itself; the hook does so once its saved state is set.
 */
import {InputWrapper} from '@/components/kit/forms/Form';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setMoneyRequestDescription, updateMoneyRequestDescription} from '@/libs/actions/IOU';
import {EditForm} from '@/pages/frames/EditForm';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {MoneyRequestDescriptionFormInputIDs} from '@/types/form';
import {type StepProps, StepScreen, saveField, withStep} from '../frame';
import {getDescriptionError, getTypedDescription, isDescriptionRequired} from './fieldRules';
import {useTextStep} from './useTextStep';

const INPUT_ID = MoneyRequestDescriptionFormInputIDs.MONEY_REQUEST_COMMENT;

function DescriptionStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {place, transaction} = step;
    // Also the text that useTextStep compares with. Stored HTML in its place would make an
    // untouched description look changed.
    const description = useComputed(() => getTypedDescription({place, transaction}), [place, transaction]);
    // The callback gets trimmed text, and only if it differs from the description. An emptied
    // field arrives as an empty string and is saved as such.
    const {noteText, submitText, discardQuestion} = useTextStep(step, description, (comment) =>
        saveField(step, {
            draft: (transactionID) => setMoneyRequestDescription(transactionID, comment, true),
            saved: ({transactionID, transactionThreadReportID}) => updateMoneyRequestDescription(transactionID, transactionThreadReportID, comment),
            splitDraft: {comment},
        }),
    );

    return (
        <StepScreen step={step} headerTitle={translate('common.description')} testID="IOURequestStepDescription">
            <EditForm
                formID={KORUNDKEYS.FORMS.MONEY_REQUEST_DESCRIPTION_FORM}
                validate={(values) => {
                    // Whether it is required depends on the category of the transaction, so it is
                    // worked out at each validation.
                    const error = getDescriptionError(values[INPUT_ID], isDescriptionRequired(step), translate);
                    return error ? {[INPUT_ID]: error} : {};
                }}
                onSubmit={(values) => submitText(values[INPUT_ID])}
                allowHTML
            >
                <InputWrapper
                    InputComponent={LongTextInput}
                    inputID={INPUT_ID}
                    label={translate('expenseEntry.whatsItFor')}
                    defaultValue={description}
                    onValueChange={noteText}
                    autoGrowHeight
                    shouldSubmitForm
                />
            </EditForm>
            {discardQuestion}
        </StepScreen>
    );
}

export const IOURequestStepDescription = withStep(DescriptionStep);
