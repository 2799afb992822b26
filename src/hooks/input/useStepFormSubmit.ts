import {useCallback} from 'react';
import {type FormKey, KORUNDKEYS} from '@/KORUNDKEYS';
import type {MergeInput} from '@/korund';
import {setDraftValues} from '@/libs/actions/FormActions';
import type {SubStepProps} from './useSubStep';

type StepSubmitSettings<Values> = {
    /** Goes on to the next step. */
    onNext: SubStepProps<Partial<Values>>['onNext'];
    /** The inputs of this step. */
    fieldIds: ReadonlyArray<keyof Values & string>;
    /** The values are kept, since the flow reads them again later. */
    shouldSaveDraft: boolean;
};

/** What the form of one step does with its values. */
export function useStepFormSubmit<Values extends object>({formId, onNext, fieldIds, shouldSaveDraft}: StepSubmitSettings<Values> & {formId: FormKey<Values>}) {
    return useCallback(
        (values: Partial<Values>) => {
            if (!shouldSaveDraft) {
                onNext();
                return;
            }
            const stepValues: Partial<Values> = {};
            for (const fieldId of fieldIds) {
                stepValues[fieldId] = values[fieldId];
            }
            setDraftValues(formId, stepValues as MergeInput<Partial<Values>>);
            onNext(stepValues);
        },
        [formId, onNext, fieldIds, shouldSaveDraft],
    );
}

/** Makes the hook for the steps of one form. */
const createSubmitHook =
    <Values extends object>(formId: FormKey<Values>) =>
    (settings: StepSubmitSettings<Values>) =>
        useStepFormSubmit({...settings, formId});

const {FORMS} = KORUNDKEYS;

export const usePersonalDetailsFormSubmit = createSubmitHook(FORMS.PERSONAL_DETAILS_FORM);
export const useWalletAdditionalDetailsStepFormSubmit = createSubmitHook(FORMS.WALLET_ADDITIONAL_DETAILS);
export const useEnableGlobalReimbursementsStepFormSubmit = createSubmitHook(FORMS.ENABLE_GLOBAL_REIMBURSEMENTS);
export const useInternationalBankAccountFormSubmit = createSubmitHook(FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM);
export const useReimbursementAccountStepFormSubmit = createSubmitHook(FORMS.REIMBURSEMENT_ACCOUNT_FORM);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const useEnterSignerInfoStepFormSubmit = createSubmitHook(FORMS.ENTER_SINGER_INFO_FORM);
export const useNetSuiteImportAddCustomListFormSubmit = createSubmitHook(FORMS.NETSUITE_CUSTOM_LIST_ADD_FORM);
export const useNetSuiteImportAddCustomSegmentFormSubmit = createSubmitHook(FORMS.NETSUITE_CUSTOM_SEGMENT_ADD_FORM);
