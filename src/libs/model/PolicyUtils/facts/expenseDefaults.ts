import {CONST} from '@/CONST';
import type {Maybe, Policy, PolicyReportField, ValueOf} from '@/types';

const {CASH_EXPENSE_REIMBURSEMENT_CHOICES: CHOICES, DEFAULT_FIELD_LIST_NAME, DEFAULT_FIELD_LIST_TARGET, DEFAULT_FIELD_LIST_TYPE, FIELDS} = CONST.POLICY;

export type ReimbursableChoice = ValueOf<typeof CHOICES>;

/** Whether cash expenses are paid back by default, and whether members may not change that. */
export const REIMBURSABLE_SETTINGS: Readonly<Record<ReimbursableChoice, {defaultReimbursable: boolean; reimbursable: boolean}>> = {
    [CHOICES.REIMBURSABLE_DEFAULT]: {defaultReimbursable: true, reimbursable: false},
    [CHOICES.NON_REIMBURSABLE_DEFAULT]: {defaultReimbursable: false, reimbursable: false},
    [CHOICES.ALWAYS_REIMBURSABLE]: {defaultReimbursable: true, reimbursable: true},
    [CHOICES.ALWAYS_NON_REIMBURSABLE]: {defaultReimbursable: false, reimbursable: true},
};

export function getCashExpenseReimbursableMode(policy: Maybe<Policy>): ReimbursableChoice | undefined {
    return Object.values(CHOICES).find((choice) => {
        const {defaultReimbursable, reimbursable} = REIMBURSABLE_SETTINGS[choice];
        return !!policy && !!policy.defaultReimbursable === defaultReimbursable && !!policy.disabledFields?.reimbursable === reimbursable;
    });
}

/** The field that names a workspace's reports. An old workspace may have none yet. */
export function getTitleField(policy: Maybe<Policy>): PolicyReportField {
    const stored = policy?.fieldList?.[FIELDS.FIELD_LIST_TITLE];
    return (
        stored ?? {
            fieldID: FIELDS.FIELD_LIST_TITLE,
            name: DEFAULT_FIELD_LIST_NAME,
            type: DEFAULT_FIELD_LIST_TYPE,
            target: DEFAULT_FIELD_LIST_TARGET,
        }
    );
}
