import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import type {Report, ReportAction, Transaction} from '@/types';
import {markAsRead} from '../../records/chats/chats';
import {describeLastMessage} from '../../records/Records';
import {exportByItself, takeExportAlong} from '../../records/reports/accountingExports';
import {createExpenseReport, moveExpense, moveExpenseReport} from '../../records/reports/expenseReports';
import {getReasonOfState} from '../../records/reports/moneyReports';
import {findTitleByHand} from '../../records/reports/reportFields';
import {letAdminsFollow, listExpenses} from '../../records/reports/reportPlaces';
import {describeReport} from '../../records/views';
import type {Call} from '../command';
import {flag, id, listOf, optional, type ParametersOf, record} from '../parameters';
import {Refusal} from '../Refusal';
import {tellOfLeaving} from './changeSteps';
import {requireWorkspaceMember} from './expenseRights';

// What the commands of a report's workflow share.

const {COLLECTION} = KORUNDKEYS;
const {TYPE} = CONST.REPORT;

export function isAdminOf({records}: Call, {policyID}: Report): boolean {
    return records.isAdminOf(policyID);
}

export function requireRight(isAllowed: boolean, step: string, {reportID}: Report): void {
    if (!isAllowed) {
        throw Refusal.notAllowed(`It is not for you to ${step} report "${reportID}".`);
    }
}

/** A report of one of these types, in a state that the step starts from. */
export function findReportFor(call: Call, reportID: string, step: string, states: Report['statusNum'][], types: Report['type'][] = [TYPE.EXPENSE]): Report {
    const report = call.records.report(reportID);
    if (!types.includes(report.type)) {
        throw new Refusal(`Report "${reportID}" is not of a kind that one could ${step}.`);
    }
    requireWorkspaceMember(call, report);
    if (!states.includes(report.statusNum)) {
        throw Refusal.notAllowed(`You cannot ${step} report "${reportID}" in its present state.`, getReasonOfState(report));
    }
    return report;
}

/** What a receipt comes to would be added after the step, and nobody would have agreed to it or be paid it. */
export function requireRead({store}: Call, {reportID}: Report): void {
    if (listExpenses(store, reportID).some(isReceiptBeingScanned)) {
        throw Refusal.notAllowed(`A receipt on report "${reportID}" is still being read.`, CONST.REFUSAL_REASON.RECEIPT_SCANNING);
    }
}

/** As everybody has it, without the asker's own fields. */
export function readAgain({store}: Call, report: Report): Report {
    return store.getReport(report.reportID) ?? report;
}

export function takeStep(call: Call, report: Report, move: Partial<Report>, action: ReportAction): void {
    letAdminsFollow(call.records, report);
    const {managerID, stateNum, statusNum} = report;
    moveExpenseReport(call.records, readAgain(call, report), {managerID, stateNum, statusNum, ...move}, action);
    markAsRead(call, report.reportID);
    exportByItself(call, report.reportID);
}

/** With the IDs that the app has given the report for the rest, when only part of a report goes on. */
export const heldParameters = {
    full: optional(flag),
    optimisticHoldReportID: optional(id),
    optimisticHoldActionID: optional(id),
    optimisticHoldCreatedActionID: optional(id),
    optimisticHoldReportExpenseActionIDs: optional(listOf(record({optimisticReportActionID: id, oldReportActionID: id}))),
};

export type SentHolds = Partial<ParametersOf<typeof heldParameters>>;

function setAside(call: Call, report: Report, held: readonly Transaction[], sent: SentHolds): void {
    const {records, store, now} = call;
    const {currency = CONST.CURRENCY.USD, ownerAccountID = call.accountID, stateNum, statusNum, participants} = report;
    // An approver need not be in the chat.
    const chat = store.getReport(report.chatReportID ?? '');
    if (!chat || held.length === report.transactionCount) {
        throw new Refusal(`Nothing is left of report "${report.reportID}" without the expenses on hold.`);
    }
    const {reportID} = createExpenseReport(records, {
        chat,
        ownerAccountID,
        currency,
        created: now,
        name: findTitleByHand(records, report),
        state: {stateNum, statusNum},
        managerID: report.managerID ?? call.accountID,
        reportID: sent.optimisticHoldReportID,
        previewActionID: sent.optimisticHoldActionID,
        createdActionID: sent.optimisticHoldCreatedActionID,
    });
    takeExportAlong(records, report, reportID, now);
    const newIDs = new Map(sent.optimisticHoldReportExpenseActionIDs?.map((ids) => [ids.oldReportActionID, ids.optimisticReportActionID]));
    for (const transaction of held) {
        const {transactionID} = transaction;
        moveExpense(records, transactionID, reportID, now, newIDs.get(store.findActionOfExpense(transactionID)?.action.reportActionID ?? ''));
        tellOfLeaving(call, report, transaction, CONST.REPORT.LEAVING_CAUSE.HELD, reportID);
    }
    const last = store.findActionOfExpense(held.at(-1)?.transactionID ?? '')?.action;
    records.merge(memberKey(COLLECTION.REPORT, reportID), {
        participants,
        approvals: report.approvals,
        submitted: report.submitted,
        ...describeLastMessage(last),
    });
    records.tell(call.accountID, ...describeReport(store, call.accountID, reportID));
}

/** Who takes the whole report overrules its holds. Otherwise those expenses stay behind, on a report of their own in the same state. Gives what goes on. */
export function settleHolds(call: Call, report: Report, sent: SentHolds): Report {
    letAdminsFollow(call.records, report);
    const held = listExpenses(call.store, report.reportID).filter(({comment}) => comment?.hold);
    if (sent.full === false && held.length > 0) {
        setAside(call, readAgain(call, report), held, sent);
    } else {
        for (const {transactionID} of held) {
            call.records.mergeExpense(transactionID, {comment: {hold: null}});
            const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
            call.records.merge(
                key,
                (call.store.get(key) ?? []).filter(({name}) => name !== CONST.VIOLATIONS.HOLD),
            );
        }
    }
    return readAgain(call, report);
}
