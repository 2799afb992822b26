/*
 * Edits the merchant of an expense, with an empty field standing for a missing one. Whether it may
 * stay empty depends on where the expense stands and whom it is for, which isMerchantRequired
 * decides. useTextStep trims the input, skips unchanged text and leaves the step after saving.
 */
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setMoneyRequestMerchant, updateMoneyRequestMerchant} from '@/libs/actions/IOU';
import {getMerchant, isMerchantMissing} from '@/libs/model/TransactionUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {MoneyRequestMerchantFormInputIDs} from '@/types/form';
import {type StepProps, StepScreen, saveField, withStep} from '../frame';
import {getMerchantError, isMerchantRequired} from './fieldRules';
import {useTextStep} from './useTextStep';

const INPUT_ID = MoneyRequestMerchantFormInputIDs.MONEY_REQUEST_MERCHANT;

function MerchantStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {place, transaction} = step;
    // A missing merchant is shown as empty, so submitting the untouched field equals the current
    // text and saves nothing.
    const current = useComputed(() => (isMerchantMissing(transaction) ? '' : getMerchant(transaction)), [transaction]);
    const isRequired = useComputed(() => isMerchantRequired({place, transaction}), [place, transaction]);
    const {noteText, submitText, discardQuestion} = useTextStep(step, current, (text) => {
        // Clearing a merchant "Cafe" gives an empty text here: a draft or saved expense then gets
        // the partial merchant constant, while a split draft keeps the empty string. Validation
        // lets this through only where no merchant is required.
        const merchant = text || CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT;
        saveField(step, {
            draft: (transactionID) => setMoneyRequestMerchant(transactionID, merchant, true),
            saved: ({transactionID, transactionThreadReportID}) => updateMoneyRequestMerchant(transactionID, transactionThreadReportID, merchant),
            splitDraft: {merchant: text},
        });
    });

    // The hook only returns discardQuestion; it has to be drawn here, or leaving with unsaved text
    // would not ask.
    return (
        <StepScreen step={step} headerTitle={translate('common.merchant')} testID="IOURequestStepMerchant">
            <EditForm
                formID={KORUNDKEYS.FORMS.MONEY_REQUEST_MERCHANT_FORM}
                validate={(values) => {
                    const error = getMerchantError(values[INPUT_ID], isRequired, translate);
                    return error ? {[INPUT_ID]: error} : {};
                }}
                onSubmit={(values) => submitText(values[INPUT_ID])}
            >
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={INPUT_ID}
                    label={translate('common.merchant')}
                    defaultValue={current}
                    onValueChange={noteText}
                    ref={inputCallbackRef}
                />
            </EditForm>
            {discardQuestion}
        </StepScreen>
    );
}

export const IOURequestStepMerchant = withStep(MerchantStep);
