/*
 * Lets the date of an expense be changed, whether it is a draft, a saved expense or the draft of a
 * split. The form starts from the stored date and refuses an empty one. On submit, a changed date
 * goes to saveField with one way of writing for each of these cases, and then the step is left.
 */
import {InputWrapper} from '@/components/kit/forms/Form';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setMoneyRequestCreated, updateMoneyRequestDate} from '@/libs/actions/IOU';
import {getFormattedCreated} from '@/libs/model/TransactionUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {MoneyRequestDateFormInputIDs} from '@/types/form';
import {leaveStep, type StepProps, StepScreen, saveField, useRestartOnReceiptFailure, withStep} from '../frame';

/**
 * Registers the input and reads its value in validate and onSubmit; with differing keys the form
 * would report a filled date as missing.
 */
const INPUT_ID = MoneyRequestDateFormInputIDs.MONEY_REQUEST_CREATED;

function DateStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {singleExecution} = useSingleExecution();
    const {transaction} = step;
    const current = useComputed(() => getFormattedCreated(transaction), [transaction]);
    useRestartOnReceiptFailure(transaction, step.reportID, step.iouType, step.action);

    const submit = singleExecution((created: string) => {
        // Compares strings, so the picker has to give the same format as getFormattedCreated for
        // an untouched date to count as unchanged.
        if (created !== current) {
            saveField(step, {
                draft: (transactionID) => setMoneyRequestCreated(transactionID, created, true),
                saved: (expense) => updateMoneyRequestDate({...expense, value: created}),
                splitDraft: {created},
            });
        }
        // Stands outside the condition: submitting an unchanged date writes nothing but still
        // closes the step.
        leaveStep(step);
    });

    return (
        <StepScreen step={step} headerTitle={translate('common.date')} testID="IOURequestStepDate">
            <EditForm
                formID={KORUNDKEYS.FORMS.MONEY_REQUEST_DATE_FORM}
                validate={(values) => (values[INPUT_ID] ? {} : {[INPUT_ID]: translate('common.error.fieldRequired')})}
                onSubmit={(values) => submit(values[INPUT_ID])}
            >
                <InputWrapper
                    InputComponent={DatePicker}
                    inputID={INPUT_ID}
                    label={translate('common.date')}
                    defaultValue={current}
                    shouldHideClearButton
                    autoFocus
                />
            </EditForm>
        </StepScreen>
    );
}

export const IOURequestStepDate = withStep(DateStep);
