import {CONST} from '@/CONST';
import type {Policy, Report, Transaction} from '@/types';

const {ADMIN} = CONST.POLICY.ROLE;
const {OPTIONAL} = CONST.POLICY.APPROVAL_MODE;
const {OPEN, SUBMITTED, CLOSED, APPROVED, REIMBURSED} = CONST.REPORT.STATUS_NUM;

/** What decides about a person's steps, in plain words. */
export type Facts = {
    report: Report;
    policy: Policy;
    expenses: readonly Transaction[];
    accountID: number;
    /** An approver has agreed already, and the next one has it. */
    isForwarded: boolean;
    /** The owner and this person share another workspace, or this person manages one. */
    hasOtherWorkspace: boolean;
    /** Who has put the expense on hold, if it is. */
    holderID: number | undefined;
    /** Acts for somebody, and may do no more than submit. */
    isLimited: boolean;
};

/** Who may do what with an expense report of a workspace. Written apart from the app's rules, so that a slip in them shows. */
export function listExpected({report, policy, expenses, accountID, isForwarded, hasOtherWorkspace, holderID, isLimited}: Facts): Record<string, boolean> {
    const state = report.statusNum;
    const [isOwner, isManager, isAdmin] = [report.ownerAccountID === accountID, report.managerID === accountID, policy.role === ADMIN];
    const isInstant = !!policy.autoReporting && policy.autoReportingFrequency === CONST.POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT;
    const needsApproval = policy.approvalMode !== OPTIONAL;
    const isOneOfThem = isOwner || isManager || isAdmin;
    const isSingle = expenses.length === 1;
    // Nobody has acted on it yet.
    const isUntouched = state === OPEN || (state === SUBMITTED && !isForwarded);
    const isUnderWay = state === OPEN || state === SUBMITTED;
    const mayApprove = !policy.preventSelfApproval || !isOwner;
    const isEditable = isAdmin || isManager || (isOwner && isUntouched);
    const isCorrectable = isEditable && state !== APPROVED && state !== REIMBURSED;
    const mayDecide = !isLimited;
    const paysBack = policy.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    const isAgreedTo = state === APPROVED || state === CLOSED || (state === SUBMITTED && !needsApproval);

    return {
        submit: state === OPEN && isOneOfThem,
        approve: state === SUBMITTED && isManager && needsApproval && mayApprove && mayDecide,
        pay: isAgreedTo && isAdmin && paysBack && mayDecide,
        unapprove: state === APPROVED && (isManager || isAdmin) && mayDecide,
        cancelPayment: state === REIMBURSED && isAdmin && paysBack && mayDecide,
        retract: state === SUBMITTED && isOwner && !isInstant,
        reopen: state === CLOSED && isAdmin && mayDecide,
        hold: isSingle && !holderID && mayDecide && ((state === SUBMITTED && isOneOfThem) || (state === OPEN && isOwner)),
        // While nothing else is to be done with the report, its approver can let it go too.
        removeHold: !!holderID && isSingle && isUnderWay && (holderID === accountID || isAdmin || (isManager && state === OPEN)) && mayDecide,
        reject: state === SUBMITTED && isManager && mayDecide,
        split: isSingle && isUnderWay && (isAdmin || (isOwner && isUntouched) || (isManager && state === SUBMITTED)),
        merge: isSingle && isUnderWay && (isAdmin || (isOwner && isUntouched) || (isManager && state === SUBMITTED)),
        changeWorkspace: hasOtherWorkspace && (isAdmin || (isOwner && isUntouched) || (isManager && state !== OPEN)),
        delete: isOwner && isUntouched,
        addExpense: isOwner && isUntouched,
        'bypass approvers': state === SUBMITTED && isAdmin && needsApproval && mayApprove && mayDecide,
        rename: isAdmin || ((isOwner || isManager) && isUnderWay),

        'change description': isEditable,
        'change category': isEditable,
        'change billable': isEditable,
        'change amount': isCorrectable,
        'change date': isCorrectable,
        'change merchant': isCorrectable,
        'change reimbursable': isCorrectable && state !== CLOSED,
        'change report': isUntouched && (isAdmin || isOwner || (isManager && state === SUBMITTED)),
        'replace the receipt': isCorrectable,
        'remove the receipt': isCorrectable && isOwner,
    };
}
