import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {getOriginalMessage, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import {buildOptimisticHoldReportAction, buildOptimisticUnHoldReportAction, getParsedComment, getReportOrDraftReport} from '@/libs/model/ReportUtils';
import {isOnHold} from '@/libs/model/TransactionUtils';
import {withoutViolations} from '@/libs/model/ViolationsUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {Maybe, ReportAction} from '@/types';
import {Ledger} from './editExpense/Ledger';
import {ensureThread, revealNewestIn, tellWithReason} from './editExpense/steps';

/** Keeps an expense from being approved and paid with the rest of its report. */
export function putOnHold(transactionID: string, reason: string, threadID?: string): void {
    const transaction = getTransaction(transactionID);
    if (isOnHold(transaction)) {
        return;
    }
    const ledger = new Ledger();
    const thread = transaction ? ensureThread(ledger, transaction, threadID) : {transactionThreadReportID: threadID};
    const action = buildOptimisticHoldReportAction();
    const {reportActionID} = action;
    const comment = getParsedComment(reason);
    const commentReportActionID = tellWithReason(ledger, thread.transactionThreadReportID, action, comment);
    if (transaction) {
        ledger.putPendingExpense({...transaction, comment: {...transaction.comment, hold: reportActionID}});
    }
    ledger.showErrorOn(transactionID, 'iou.error.genericHoldExpenseFailureMessage');
    write(WRITE_COMMANDS.HOLD_MONEY_REQUEST, {transactionID, comment, reportActionID, commentReportActionID, ...thread}, ledger.finish());
    revealNewestIn(thread.transactionThreadReportID);
}

/** @param threadID a new part of a split expense has none */
export function unholdRequest(transactionID: string, threadID?: string): void {
    const transaction = getTransaction(transactionID);
    if (transaction && !isOnHold(transaction)) {
        return;
    }
    const ledger = new Ledger();
    const action = buildOptimisticUnHoldReportAction();
    if (threadID) {
        ledger.addAction(threadID, action);
    }
    if (transaction) {
        ledger.putPendingExpense({...transaction, comment: {...transaction.comment, hold: undefined}});
        ledger.putViolations(transactionID, withoutViolations(ledger.getViolations(transactionID), [CONST.VIOLATIONS.HOLD]));
    }
    ledger.showErrorOn(transactionID, 'iou.error.genericUnholdExpenseFailureMessage');
    write(WRITE_COMMANDS.UNHOLD_MONEY_REQUEST, {transactionID, reportActionID: action.reportActionID}, ledger.finish());
    revealNewestIn(threadID);
}

/** Takes the hold off an expense that has one. For any other it opens the page that asks why it is to be held. */
export function changeMoneyRequestHoldStatus(reportAction: Maybe<ReportAction>): void {
    if (!isMoneyRequestAction(reportAction)) {
        return;
    }
    const {IOUReportID, IOUTransactionID} = getOriginalMessage(reportAction) ?? {};
    const {childReportID} = reportAction;
    const report = getReportOrDraftReport(IOUReportID);
    if (!report) {
        return;
    }
    if (!IOUTransactionID) {
        Log.warn('Missing transactionID during the change of the money request hold status');
    } else if (!isOnHold(getTransaction(IOUTransactionID))) {
        const type = getPolicy(report.policyID)?.type ?? CONST.POLICY.TYPE.PERSONAL;
        Navigation.navigate(ROUTES.MONEY_REQUEST_HOLD_REASON.getRoute(type, IOUTransactionID, childReportID, Navigation.getActiveRoute()));
    } else {
        unholdRequest(IOUTransactionID, childReportID);
    }
}
