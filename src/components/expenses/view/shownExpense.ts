import {CONST} from '@/CONST';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {getExpenseShownIn, getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {
    canEditFieldOfMoneyRequest,
    canEditMoneyRequest,
    canUserPerformWriteAction,
    type EditRequestField,
    isInvoiceReport,
    isReportIDArchived,
} from '@/libs/model/ReportUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';

const {INVOICE, SUBMIT, TRACK} = CONST.IOU.TYPE;

export type ExpenseSource = {
    /** The expense's thread, or a report that has this one expense. */
    reportID?: string;
    /** A changed copy that is shown in place of the stored expense. */
    updatedTransaction?: Transaction;
    /** Nothing can be changed, and nothing is said to be wrong. */
    readonly?: boolean;
};

export type ShownExpense = ReturnType<typeof findShownExpense>;

/** An expense with all that stands around it. One that is on no report follows the workspace that it would be moved to. */
export function findShownExpense({reportID, updatedTransaction, readonly = false}: ExpenseSource, policyIDIfUnreported?: string) {
    const shownIn = getReport(reportID);
    const action = getExpenseShownIn(shownIn);
    const transaction = updatedTransaction ?? getTransaction(getLinkedTransactionID(action));
    const isUnreported = isExpenseUnreported(transaction);
    const report = getReport(transaction?.reportID);
    const policy = getPolicy(isUnreported ? (transaction?.payingPolicyID ?? policyIDIfUnreported) : report?.policyID);
    const isArchived = isReportIDArchived(report?.chatReportID);
    const canEdit = !readonly && !!canUserPerformWriteAction(shownIn, isReportIDArchived(reportID)) && canEditMoneyRequest(action, isArchived);
    const reportedType = isInvoiceReport(report) ? INVOICE : SUBMIT;
    return {
        action,
        transaction,
        report,
        policy,
        readonly,
        isUnreported,
        isArchived,
        canEdit,
        iouType: isUnreported ? TRACK : reportedType,
        companyCardPageURL: policy && `${getKnownEnvironmentURL()}/${ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id)}`,
    };
}

export function canEditField({canEdit, action, isArchived}: ShownExpense, field: EditRequestField): boolean {
    return canEdit && canEditFieldOfMoneyRequest(action, field, false, isArchived);
}
