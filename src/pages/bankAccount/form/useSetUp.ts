import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useReimbursementAccountStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {hideBankAccountErrors, setBankAccountFormValidationErrors} from '@/libs/actions/BankAccounts';
import {setErrorFields} from '@/libs/actions/FormActions';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import type {ReimbursementAccountForm} from '@/types/form';
import {getSubStepValues, type InputGroup, type SubStepValues} from './values';

const {REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {REIMBURSEMENT_ACCOUNT_FORM, REIMBURSEMENT_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;

/** The form of every question, and what keeps its answers out of recordings. */
export const SET_UP_FORM = {formID: REIMBURSEMENT_ACCOUNT_FORM, forwardedFSClass: CONST.FULLSTORY.CLASS.MASK} as const;

export type SetUpStepProps = SubStepProps<Partial<ReimbursementAccountForm>>;

/** What the form of a question does. @param shouldSaveDraft also where nothing was typed, because the field had a proposal in it */
export const useSaveAnswers = (
    {onNext, isEditing}: SetUpStepProps,
    fieldIds: ReadonlyArray<keyof ReimbursementAccountForm & string>,
    shouldSaveDraft: boolean = isEditing,
) => useReimbursementAccountStepFormSubmit({fieldIds, onNext, shouldSaveDraft});

/** The account that is being set up. */
export function useSetUp() {
    const [record] = useKorund(REIMBURSEMENT_ACCOUNT);
    const {isOffline} = useNetwork();
    // Without a connection nothing spins: buttons that need one say so.
    return {achData: record?.achData, isLoading: !!record?.isLoading && !isOffline, error: getLatestErrorMessage(record)};
}

/** What a group of questions has been answered with so far. */
export function useSubStepValues<Group extends InputGroup>(inputIDs: Group): SubStepValues<Group> {
    const [record] = useKorund(REIMBURSEMENT_ACCOUNT);
    const [draft] = useKorund(REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    return getSubStepValues(inputIDs, draft, record);
}

/**
 * The question whose answer the server has refused, for `StepsPage`. What was wrong with it stands at its field.
 *
 * @param questions the inputs of each question, in their order
 */
export function useRefusedStep(questions: ReadonlyArray<readonly string[]>): number | undefined {
    const [record] = useKorund(REIMBURSEMENT_ACCOUNT);
    const errorFields = record?.isLoading ? undefined : record?.errorFields;
    const index = isEmptyObject(errorFields) ? -1 : questions.findIndex((inputIDs) => inputIDs.some((inputID) => !isEmptyObject(errorFields?.[inputID])));
    const isRefused = index >= 0;

    const handOver = useEffectEvent(() => {
        setErrorFields(REIMBURSEMENT_ACCOUNT_FORM, errorFields);
        // They stand at the field now.
        setBankAccountFormValidationErrors({});
        hideBankAccountErrors();
    });
    useEffect(() => {
        if (isRefused) {
            handOver();
        }
    }, [isRefused]);

    return isRefused ? index : undefined;
}
