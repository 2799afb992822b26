/*
 * Puts the workflow and rule settings of a workspace into short texts. Both exported functions
 * pair a condition with a text for each setting, and listTexts keeps the texts whose condition
 * holds, in the order written. When the feature itself is switched off the result is an empty
 * list, whatever the single settings say, and listDuplicationItems then leaves out the row.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {isDelayedSubmissionEnabled, isSubmissionAutomatic, isSubmitAndClose} from '@/libs/model/PolicyUtils';
import {writeInSentence} from '@/libs/text/Localize';
import type {Policy} from '@/types';

/**
 * A limit can be absent in two ways: undefined, or the value that stands for disabled. A limit of
 * 0 does count, and so does a maxExpenseAge of 30.
 */
const isLimit = (limit: number | undefined) => limit !== undefined && limit !== CONST.DISABLED_MAX_EXPENSE_VALUE;

/**
 * The callers join these texts with commas, so each is first fitted to the middle of a sentence,
 * as in 'max expense age'.
 */
const listTexts = (texts: ReadonlyArray<readonly [isSet: boolean, text: string]>) => texts.flatMap(([isSet, text]) => (isSet ? [writeInSentence(text)] : []));

/** How a workspace submits, approves and pays, in a few words. @param ownBankAccountIDs a copy can only pay from an account of whoever makes it */
export function getWorkflowRules(policy: Policy, ownBankAccountIDs: readonly string[], translate: Translate): string[] {
    // Without a payment account the lookup is for the text 'undefined', which is no account ID, so
    // reimbursement is not listed.
    return policy.areWorkflowsEnabled
        ? listTexts([
              [isDelayedSubmissionEnabled(policy) && isSubmissionAutomatic(policy), translate('workspace.duplicateWorkspace.delayedSubmission')],
              [!isSubmitAndClose(policy), translate('workflowsPage.approvalsTitle')],
              [ownBankAccountIDs.includes(String(policy.achAccount?.bankAccountID)), translate('workspace.duplicateWorkspace.reimbursementAccount')],
          ])
        : [];
}

/** By what a workspace judges expenses and reports, in a few words. */
export function getWorkspaceRules(policy: Policy, translate: Translate): string[] {
    const {autoApproval, autoReimbursement, customRules, prohibitedExpenses, shouldShowAutoApprovalOptions, shouldShowAutoReimbursementLimitOption} = policy;
    // One prohibited kind of expense set to true is enough for its text. Automatic approval and
    // payment need their option shown as well as a limit other than 0, so a limit that remains
    // while the option is off is not listed. Unlike with isLimit, 0 means unset for these two.
    return policy.areRulesEnabled
        ? listTexts([
              [isLimit(policy.maxExpenseAmountNoReceipt), translate('workspace.rules.individualExpenseRules.receiptRequiredAmount')],
              [isLimit(policy.maxExpenseAmount), translate('workspace.rules.individualExpenseRules.maxExpenseAmount')],
              [isLimit(policy.maxExpenseAge), translate('workspace.rules.individualExpenseRules.maxExpenseAge')],
              [!!policy.defaultBillable, translate('workspace.rules.individualExpenseRules.billableDefault')],
              [Object.values(prohibitedExpenses ?? {}).includes(true), translate('workspace.rules.individualExpenseRules.prohibitedExpenses')],
              [!!policy.preventSelfApproval, translate('workspace.rules.expenseReportRules.preventSelfApproval')],
              [!!shouldShowAutoApprovalOptions && !!autoApproval?.limit, translate('workspace.rules.expenseReportRules.autoApproveCompliantReports')],
              [!!shouldShowAutoReimbursementLimitOption && !!autoReimbursement?.limit, translate('workspace.rules.expenseReportRules.autoPayApprovedReports')],
              [!!customRules, translate('workspace.rules.customRules.title')],
          ])
        : [];
}
