/*
 * Turns the rule fields of a policy into the short texts that stand beside each rule. The
 * functions keep no state and change nothing; they get the policy and the translator and return a
 * string, apart from the audit share, which is a number. What matters most is how "off" is stored:
 * the approval and payment limits use zero, while the limits on single expenses use a special
 * number, because zero is a real limit there.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getCashExpenseReimbursableMode} from '@/libs/model/PolicyUtils';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Policy} from '@/types';

// Each value reads as a rule: "Over $75.00", or "Never".

const {AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS, AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS, PROHIBITED_EXPENSES, RANDOM_AUDIT_DEFAULT_PERCENTAGE} = CONST.POLICY;
/**
 * Means "no limit" for the age, amount and receipt rules. It must be compared before a value is
 * formatted, or it would be shown as a real amount.
 */
const OFF = CONST.DISABLED_MAX_EXPENSE_VALUE;

/** In whole percent. Seven hundredths are not quite seven percent to a computer. */
export function getAuditPercentage({autoApproval}: Policy): number {
    // A missing rate falls back to the default, while a rate of 0 is kept. 0.07 * 100 gives
    // 7.000000000000001, which rounds to 7.
    return Math.round((autoApproval?.auditRate ?? RANDOM_AUDIT_DEFAULT_PERCENTAGE) * 100);
}

/**
 * The default fills in only for a missing limit. A stored 0 survives the ?? and then counts as
 * off, so it reads "never" and not "under 0".
 */
export function describeApprovalLimit({autoApproval, outputCurrency}: Policy, translate: Translate): string {
    const limit = autoApproval?.limit ?? AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS;
    return limit
        ? translate('workspace.rules.expenseReportRules.under', {amount: convertToDisplayString(limit, outputCurrency)})
        : translate('workspace.rules.individualExpenseRules.never');
}

export function describePaymentLimit({autoReimbursement, autoReimbursementLimit, outputCurrency}: Policy, translate: Translate): string {
    // The newer-looking nested limit wins over the flat one, and a nested 0 also wins: it means
    // that nothing is paid automatically, so it must not fall through to the other field or the
    // default.
    const limit = autoReimbursement?.limit ?? autoReimbursementLimit ?? AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS;
    return limit
        ? translate('workspace.rules.expenseReportRules.upTo', {amount: convertToDisplayString(limit, outputCurrency)})
        : translate('workspace.rules.individualExpenseRules.never');
}

/**
 * Has three outcomes: the off value means that a receipt is never needed, 0 that it is needed for
 * everything, and 7500 reads "Over $75.00" in dollars. Testing the limit for truth would mix up
 * the first two meanings.
 */
export function describeReceiptRule({maxExpenseAmountNoReceipt: limit = OFF, outputCurrency}: Policy, translate: Translate): string {
    if (limit === OFF) {
        return translate('workspace.rules.individualExpenseRules.never');
    }
    return limit === 0
        ? translate('workspace.rules.individualExpenseRules.always')
        : translate('workspace.rules.individualExpenseRules.over', {amount: convertToDisplayString(limit, outputCurrency)});
}

/**
 * Zero gets no word of its own here, so it reads as over a zero amount.
 */
export function describeAmountRule({maxExpenseAmount: limit = OFF, outputCurrency}: Policy, translate: Translate): string {
    return limit === OFF
        ? translate('workspace.rules.individualExpenseRules.never')
        : translate('workspace.rules.individualExpenseRules.over', {amount: convertToDisplayString(limit, outputCurrency)});
}

/**
 * The variable is called count because the translation takes the number of days under that name.
 */
export function describeAgeRule({maxExpenseAge: count = OFF}: Policy, translate: Translate): string {
    return count === OFF ? translate('workspace.rules.individualExpenseRules.never') : translate('workspace.rules.individualExpenseRules.olderThan', {count});
}

/**
 * Without a mode there is no key to translate, so the text stays empty.
 */
export function describeReimbursableRule(policy: Policy, translate: Translate): string {
    const mode = getCashExpenseReimbursableMode(policy);
    return mode ? translate(`workspace.rules.individualExpenseRules.cashExpenseChoices.${mode}`) : '';
}

/**
 * The disabled field is looked at first, as on the page that edits this rule, so a leftover
 * defaultBillable can't hide that the feature is off.
 */
export function describeBillableRule({defaultBillable, disabledFields}: Policy, translate: Translate): string {
    if (disabledFields?.defaultBillable) {
        return translate('workspace.rules.individualExpenseRules.billableOff');
    }
    return translate(`workspace.rules.individualExpenseRules.${defaultBillable ? 'billable' : 'nonBillable'}`);
}

export function describeProhibitedKinds({prohibitedExpenses}: Policy, translate: Translate): string {
    // Follows the order of the constants, not that of the policy, so the list reads the same
    // whichever kind was switched on first.
    const kinds = Object.values(PROHIBITED_EXPENSES).filter((kind) => prohibitedExpenses?.[kind]);
    return (
        kinds.map((kind) => translate(`workspace.rules.individualExpenseRules.${kind}`)).join(', ') || translate('workspace.rules.individualExpenseRules.none')
    );
}
