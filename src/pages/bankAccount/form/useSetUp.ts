import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useReimbursementAccountStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useNetwork} from '@/hooks/store/useNetwork';
import {usePolicy} from '@/hooks/workspace/usePolicy';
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

type CompanyPlace = Record<'city' | 'country' | 'state' | 'street' | 'zipCode', string>;

/**
 * Where the company is, as it was typed. A question that begins without an answer proposes what the workspace says.
 *
 * @param country outside of it nothing is proposed
 */
export function useCompanyAddress(typed: CompanyPlace, country?: string): CompanyPlace {
    const {achData} = useSetUp();
    const address = usePolicy(achData?.policyID)?.address;
    // Decided once, so that the first letter in one field leaves the proposals in the others.
    const [isOpen] = useState(() => !typed.street && !typed.city && !typed.zipCode);
    if (!isOpen || !address || (country && address.country !== country)) {
        return typed;
    }
    return {
        street: typed.street || address.addressStreet.split('\n').filter(Boolean).join(', '),
        city: typed.city || address.city,
        state: typed.state || address.state,
        zipCode: typed.zipCode || address.zipCode,
        country: typed.country || address.country,
    };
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
