import {CONST} from '@/CONST';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findMoveAfterPayment, getStateWithoutPayment, REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import type {Report} from '@/types';
import {buildEvent, createID} from '../builders';
import type {Records} from '../Records';
import {findFirstApprover, moveExpenseReport} from './expenseReports';
import {getAmountDue, policyOf} from './moneyReports';
import {findApproverOfReturned, listExpenses} from './reportPlaces';

const {STATUS_NUM, TYPE} = CONST.REPORT;
const {CHANGE_POLICY, IOU, MOVED, REIMBURSEMENT_ACH_BOUNCE, REIMBURSEMENT_DEQUEUED} = CONST.REPORT.ACTIONS.TYPE;

/** Money that was sent is an expense and its payment in one entry. Unpaid, the expense can be moved or deleted, and the history must not go with it. */
export function partExpenseFromPayment(records: Records, {reportID, ownerAccountID}: Report): void {
    const {store} = records;
    for (const transactionID of store.listTransactionsOfReport(reportID)) {
        const saved = store.findActionOfExpense(transactionID);
        if (saved && isPayAction(saved.action)) {
            const {actionName, actorAccountID, created, message, originalMessage} = saved.action;
            const details = {...originalMessage, type: CONST.IOU.REPORT_ACTION_TYPE.PAY, IOUTransactionID: undefined, IOUDetails: undefined};
            records.addAction(reportID, {reportActionID: createID(), actionName, actorAccountID, created, message, originalMessage: details});
            const expense = {type: CONST.IOU.REPORT_ACTION_TYPE.CREATE, paymentType: null, IOUDetails: null};
            records.mergeAction(saved, {actorAccountID: ownerAccountID, originalMessage: expense});
        }
    }
}

/** Where a report goes whose payment doesn't count any more. Whoever approved it in another workspace has no say in this one. */
export function getUnpaidMove(records: Records, report: Report): Partial<Report> {
    if (report.type !== TYPE.EXPENSE) {
        return REPORT_STATE.SUBMITTED;
    }
    const {ownerAccountID = records.accountID, managerID, reportID} = report;
    const policy = policyOf(records, report);
    // The workspace was deleted while the money was on its way. Its owner can claim it elsewhere.
    if (!policy) {
        return {...REPORT_STATE.OPEN, hasReportBeenReopened: true};
    }
    const actions = records.store.actions.listNamed(reportID, IOU, CHANGE_POLICY, MOVED);
    const state = getStateWithoutPayment(policy, actions);
    if (findMoveAfterPayment(actions)) {
        return {...state, managerID: findFirstApprover(records, policy, ownerAccountID, listExpenses(records.store, reportID))};
    }
    return {...state, managerID: state.statusNum === STATUS_NUM.SUBMITTED ? findApproverOfReturned(records, report) : managerID};
}

/** The payer has their money again, because of their bank or because nobody has received it: the report has to be paid again. */
export function reopenPayment(records: Records, report: Report, payerID: number, now: string, isUnreceived: boolean): void {
    const {currency, reportID: expenseReportID} = report;
    const action = isUnreceived
        ? buildEvent(now, payerID, REIMBURSEMENT_DEQUEUED, 'canceled the payment', {expenseReportID, amount: getAmountDue(report), currency})
        : buildEvent(now, payerID, REIMBURSEMENT_ACH_BOUNCE, "couldn't process the payment because of a problem with the bank account", {expenseReportID});
    const move = getUnpaidMove(records, report);
    partExpenseFromPayment(records, report);
    const {managerID, stateNum, statusNum} = report;
    moveExpenseReport(records, report, {managerID, stateNum, statusNum, ...move, isWaitingOnBankAccount: false}, action);
}
