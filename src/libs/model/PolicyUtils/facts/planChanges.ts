import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import type {Maybe, Policy} from '@/types';

const {DEFAULT_MAX_AMOUNT_NO_RECEIPT, DEFAULT_MAX_EXPENSE_AGE, DEFAULT_MAX_EXPENSE_AMOUNT, TYPE} = CONST.POLICY;

/** What a workspace begins the upper plan with. */
export function getUpperPlanSettings(policy: Maybe<Policy>) {
    return {
        type: TYPE.CORPORATE,
        maxExpenseAge: DEFAULT_MAX_EXPENSE_AGE,
        maxExpenseAmount: DEFAULT_MAX_EXPENSE_AMOUNT,
        maxExpenseAmountNoReceipt: DEFAULT_MAX_AMOUNT_NO_RECEIPT,
        glCodes: true,
        eReceipts: policy?.outputCurrency === CONST.CURRENCY.USD || policy?.eReceipts,
        harvesting: {enabled: false},
        isAttendeeTrackingEnabled: false,
    } satisfies MergeInput<Policy>;
}

export const LOWER_PLAN_SETTINGS = {type: TYPE.TEAM, isAttendeeTrackingEnabled: null} as const;

/** What else changes when the rules of a workspace are switched: without them no limit holds, members are paid back, and may approve for themselves. */
export function getRulesSettings(enabled: boolean): MergeInput<Policy> {
    const off = CONST.DISABLED_MAX_EXPENSE_VALUE;
    return enabled
        ? {areRulesEnabled: true}
        : {
              areRulesEnabled: false,
              maxExpenseAmountNoReceipt: off,
              maxExpenseAmount: off,
              maxExpenseAge: off,
              preventSelfApproval: false,
              defaultReimbursable: true,
              disabledFields: {reimbursable: false},
          };
}
