import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {Log} from '@/libs/base/Log';
import {getOriginalMessage, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticExpenseReport,
    buildOptimisticRejectReportAction,
    buildOptimisticReportPreview,
    getParsedComment,
    isExpenseReport,
    isInvoiceReport,
    isIOUReport,
    isOneTransactionReport,
    isOpenReport,
    isProcessingReport,
} from '@/libs/model/ReportUtils';
import {withRejection} from '@/libs/model/ViolationsUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {UpdateLists} from '@/libs/records/updateLists';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Policy, Report, ReportAction} from '@/types';
import {Ledger} from './editExpense/Ledger';
import {findPlace} from './editExpense/place';
import {ensureThread, moveExpense, tellWithReason} from './editExpense/steps';
import {NO_TOTALS} from './newExpense/report';

const OPEN = {stateNum: CONST.REPORT.STATE_NUM.OPEN, statusNum: CONST.REPORT.STATUS_NUM.OPEN};

type RejectOptions = {
    /** Expenses of one report that are rejected one after the other go to this same new report. */
    sharedRejectedToReportID?: string;
};

type Rejection = UpdateLists & {
    parameters: CommandParameters[typeof WRITE_COMMANDS.REJECT_MONEY_REQUEST];
    urlToNavigateBack: ReturnType<typeof ROUTES.REPORT_WITH_ID.getRoute> | undefined;
};

/** An open report of the submitter, on which they can mend what was rejected. */
function beginReturnReport(ledger: Ledger, from: Report, reportID: string | undefined) {
    const {chatReportID, policyID, managerID, ownerAccountID = CONST.DEFAULT_NUMBER_ID, currency = CONST.CURRENCY.USD} = from;
    const previewID = rand64();
    const built = buildOptimisticExpenseReport(chatReportID, policyID, ownerAccountID, 0, currency, 0, previewID, reportID);
    const report = {...built, ...NO_TOTALS, ...OPEN, managerID};
    const start = buildOptimisticCreatedReportAction(getPersonalDetail(ownerAccountID)?.login ?? '');
    ledger.putReport(report);
    ledger.addAction(report.reportID, start);
    const chat = getReport(chatReportID);
    if (chat) {
        const {accountID, ...preview} = buildOptimisticReportPreview(chat, report, '', undefined, undefined, previewID);
        ledger.change(mergeActionUpdate(chat.reportID, previewID, preview), mergeReportUpdate(chat.reportID, {iouReportID: report.reportID}));
        ledger.onSuccess(mergeActionUpdate(chat.reportID, previewID, {pendingAction: null, isOptimisticAction: null}));
    }
    return {report, ids: {reportPreviewReportActionID: previewID, createdIOUReportActionID: start.reportActionID}};
}

/** Whether the expense waits for approval on this report, and hasn't been approved, taken back or moved meanwhile. */
export function isWaitingForApproval(transactionID: string, reportID: string): boolean {
    const report = getReport(reportID);
    return getTransaction(transactionID)?.reportID === reportID && isExpenseReport(report) && isProcessingReport(report);
}

/**
 * A rejected expense goes back to its submitter, marked with the reason: with its whole report when it is the only one there, otherwise on an
 * open report, so that the rest can go on. Nothing when it isn't on a submitted expense report.
 *
 * @param isBulk all expenses of the report are rejected in one command
 */
export function prepareRejectMoneyRequestData(
    transactionID: string,
    reportID: string,
    reason: string,
    policy?: Maybe<Policy>,
    {sharedRejectedToReportID}: RejectOptions = {},
    isBulk = false,
): Rejection | undefined {
    const transaction = getTransaction(transactionID);
    const report = getReport(reportID);
    if (!report || !transaction || !isWaitingForApproval(transactionID, reportID)) {
        return undefined;
    }
    const ledger = new Ledger({policy});
    const comment = getParsedComment(reason);
    const action = buildOptimisticRejectReportAction();
    const isWholeReport = isBulk || isOneTransactionReport(report);
    const thread = isBulk ? {transactionThreadReportID: findPlace(transaction).action?.childReportID} : ensureThread(ledger, transaction);
    const parameters: Rejection['parameters'] = {
        transactionID,
        reportID,
        comment,
        ...thread,
        rejectedActionReportActionID: action.reportActionID,
        rejectedCommentReportActionID: tellWithReason(ledger, thread.transactionThreadReportID, action, comment),
    };
    ledger.putViolations(transactionID, withRejection(ledger.getViolations(transactionID), getCurrentUserEmail(), comment));
    ledger.showErrorOn(transactionID, 'iou.error.genericRejectExpenseFailureMessage');
    if (isWholeReport) {
        ledger.putReport({...report, ...OPEN});
        return {...ledger.finish(), parameters, urlToNavigateBack: undefined};
    }
    const shared = getReport(sharedRejectedToReportID);
    const {report: target, ids} =
        shared && isOpenReport(shared) ? {report: shared, ids: {}} : beginReturnReport(ledger, report, shared ? undefined : sharedRejectedToReportID);
    const movedReportActionID = moveExpense(ledger, transaction, target, thread.transactionThreadReportID);
    return {
        ...ledger.finish(),
        parameters: {...parameters, ...ids, rejectedToReportID: target.reportID, movedReportActionID},
        urlToNavigateBack: ROUTES.REPORT_WITH_ID.getRoute(reportID),
    };
}

/** Gives the route to show when the expense has left its report. */
export function rejectMoneyRequest(transactionID: string, reportID: string, reason: string, policy?: Maybe<Policy>, options?: RejectOptions) {
    const rejection = prepareRejectMoneyRequestData(transactionID, reportID, reason, policy, options);
    if (!rejection) {
        return undefined;
    }
    const {parameters, urlToNavigateBack, ...korundData} = rejection;
    write(WRITE_COMMANDS.REJECT_MONEY_REQUEST, parameters, korundData);
    return urlToNavigateBack;
}

/** Opens the page that asks why an expense is rejected. Debts and invoices are not rejected. */
export function rejectMoneyRequestReason(reportAction: Maybe<ReportAction>): void {
    if (!isMoneyRequestAction(reportAction)) {
        return;
    }
    const {IOUReportID, IOUTransactionID} = getOriginalMessage(reportAction) ?? {};
    if (!IOUReportID || !IOUTransactionID) {
        Log.warn('Missing transactionID and moneyRequestReportID during the change of the money request hold status');
        return;
    }
    const report = getReport(IOUReportID);
    if (!isInvoiceReport(report) && !isIOUReport(report)) {
        Navigation.navigate(ROUTES.REJECT_MONEY_REQUEST_REASON.getRoute(IOUTransactionID, IOUReportID, Navigation.getActiveRoute()));
    }
}

/** An explanation that was closed doesn't come back, whatever the server says. */
export function dismissRejectUseExplanation(): void {
    const name = KORUNDKEYS.NVP_DISMISSED_REJECT_USE_EXPLANATION;
    write(WRITE_COMMANDS.SET_NAME_VALUE_PAIR, {name, value: true}, {optimisticData: [mergeUpdate(name, true)]});
}
