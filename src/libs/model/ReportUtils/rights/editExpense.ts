import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isTrackExpenseAction, isTransactionThread} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {isDistanceRequest, isManagedCardTransaction, isManualDistanceRequest, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isExpenseUnreported, isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import type {Maybe, OutstandingReportsByPolicyID, Policy, Report, ReportAction, Transaction, ValueOf} from '@/types';
import {isPartlyApproved} from '../facts/approval';
import {isExpenseReport, isInvoiceReport, isIOUReport} from '../facts/kinds';
import {isClosedReport, isOpenReport, isPaid, isProcessingReport, isReportApproved} from '../facts/states';
import {getLinkedTransaction} from '../relations/expenses';
import {getReportOrDraftReport} from '../relations/lookups';
import {getOutstandingReportsForUser, hasLostWorkspace, isLeftToOwner, isReportOutstanding} from '../relations/outstanding';
import {isActionCreator, isReportManager, isReportOwner} from '../relations/people';
import {isBoundByDebt, isReportFinished} from './expenseReports';

const FIELD = CONST.EDIT_REQUEST_FIELD;

export type EditRequestField = ValueOf<typeof FIELD>;

/** Fields that change what is owed or to whom. All others can be edited for as long as the expense can. */
const RESTRICTED_FIELDS: readonly EditRequestField[] = [
    FIELD.AMOUNT,
    FIELD.CURRENCY,
    FIELD.MERCHANT,
    FIELD.DATE,
    FIELD.RECEIPT,
    FIELD.DISTANCE,
    FIELD.DISTANCE_RATE,
    FIELD.REIMBURSABLE,
    FIELD.REPORT,
];

function getMoneyReportID(action: Maybe<ReportAction>): string | undefined {
    const reportID = getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.IOU)?.IOUReportID;
    return reportID === CONST.REPORT.UNREPORTED_REPORT_ID ? undefined : reportID;
}

/** Whether the user may change anything of an expense. Records that are not given are looked up. */
export function canEditMoneyRequest(
    reportAction: Maybe<ReportAction>,
    isChatReportArchived = false,
    givenReport?: Maybe<Report>,
    givenPolicy?: Maybe<Policy>,
    givenTransaction?: Maybe<Transaction>,
): boolean {
    if (!isTransactionThread(reportAction) || isDeletedAction(reportAction)) {
        return false;
    }
    const transaction = givenTransaction ?? getLinkedTransaction(reportAction);
    const wasRefused = transaction?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && !isEmptyObject(transaction.errors);
    if (!transaction?.transactionID || wasRefused) {
        return false;
    }
    const isAuthor = isActionCreator(reportAction);
    const reportID = getMoneyReportID(reportAction);
    if (!reportID) {
        return isAuthor && isTrackExpenseAction(reportAction);
    }
    const report = givenReport ?? getReportOrDraftReport(reportID);
    if (isIOUReport(report)) {
        return isAuthor && isProcessingReport(report);
    }
    // The manager of an invoice is the one who has to pay it.
    if (isInvoiceReport(report) && (isReportManager(report) || isChatReportArchived)) {
        return false;
    }
    if (hasLostWorkspace(report)) {
        return isAuthor && isLeftToOwner(report);
    }
    const policy = givenPolicy ?? getPolicy(report?.policyID);
    if (isPolicyAdmin(policy) || isReportManager(report)) {
        return true;
    }
    if (isPartlyApproved(report)) {
        return false;
    }
    if (isVorrantPolicy(policy) && isProcessingReport(report) && isReportOwner(report)) {
        // A debt that was moved here can have brought an expense of the other one.
        return isAuthor && getSubmitToAccountID(policy, report) === report?.managerID;
    }
    return isAuthor && !isReportFinished(report);
}

function canMoveOutOf(report: Maybe<Report>, isAdmin: boolean, outstandingReports: Maybe<OutstandingReportsByPolicyID>): boolean {
    if (isLeftToOwner(report)) {
        return true;
    }
    // Only expense reports are ever outstanding, so nothing leaves an IOU report or an invoice.
    if (!report || !isReportOutstanding(report, report.policyID)) {
        return false;
    }
    if (isAdmin || isReportOwner(report)) {
        return true;
    }
    if (isOpenReport(report)) {
        return false;
    }
    const listOutstanding = ({id}: Policy) =>
        getOutstandingReportsForUser(id, report.ownerAccountID, outstandingReports ? (outstandingReports[id] ?? {}) : undefined);
    return isReportManager(report) || Object.values(getAllPolicies()).flatMap(listOutstanding).length > 1;
}

/**
 * Whether the user may change one field of an expense. Records that are not given are looked up.
 * @param isDeleteAction asks about removing the receipt, which is its owner's alone to do
 */
export function canEditFieldOfMoneyRequest(
    reportAction: Maybe<ReportAction>,
    field: EditRequestField,
    isDeleteAction = false,
    isChatReportArchived = false,
    outstandingReportsByPolicyID?: Maybe<OutstandingReportsByPolicyID>,
    givenTransaction?: Maybe<Transaction>,
    givenReport?: Maybe<Report>,
    givenPolicy?: Maybe<Policy>,
): boolean {
    if (!canEditMoneyRequest(reportAction, isChatReportArchived, givenReport, givenPolicy, givenTransaction)) {
        return false;
    }
    if (!RESTRICTED_FIELDS.includes(field)) {
        return true;
    }
    const report = givenReport ?? getReportOrDraftReport(getMoneyReportID(reportAction));
    const transaction = givenTransaction ?? getLinkedTransaction(reportAction);
    if (isPaid(report) || isReportApproved({report})) {
        return false;
    }
    const isAuthor = isActionCreator(reportAction);
    if (!isAuthor && isBoundByDebt(report)) {
        return false;
    }
    const isAdmin = isExpenseReport(report) && isPolicyAdmin(givenPolicy ?? getPolicy(report?.policyID));
    const hasSay = isAuthor || isAdmin || (isExpenseReport(report) && isReportManager(report));
    const isInReach = isAuthor || !isExpenseUnreported(transaction);
    switch (field) {
        case FIELD.AMOUNT:
        case FIELD.CURRENCY:
            return !isManagedCardTransaction(transaction) && (isDistanceRequest(transaction) ? hasSay : !isPerDiemRequest(transaction) && isInReach);
        case FIELD.DATE:
            return !isManagedCardTransaction(transaction) && isInReach;
        case FIELD.MERCHANT:
            return !isPerDiemRequest(transaction) && isInReach;
        case FIELD.REIMBURSABLE:
            return !isClosedReport(report) && hasSay;
        case FIELD.RECEIPT: {
            const isMadeBySystem = isPerDiemRequest(transaction) || (isDistanceRequest(transaction) && !isManualDistanceRequest(transaction));
            return !isInvoiceReport(report) && !isReceiptBeingScanned(transaction) && !isMadeBySystem && (isDeleteAction ? isAuthor : hasSay);
        }
        case FIELD.DISTANCE_RATE:
            return isExpenseReport(report) && isDistanceRequest(transaction);
        case FIELD.REPORT:
            return isExpenseUnreported(transaction) || canMoveOutOf(report, isAdmin, outstandingReportsByPolicyID);
        default:
            return isInReach;
    }
}
