import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction, Transaction} from '@/types';
import {buildEvent} from '../records/builders';
import {getStoredAmount, toStoredAmount} from '../records/moneyReports';
import {refreshExpenseReport} from '../records/refreshExpenseReport';
import {type Call, command} from './command';
import {buildJourney, type Way} from './distance';
import {changeExpense, type ExpenseChange, findExpense, markAsRead, requireConvertible, requireOwable, saveReceipt} from './expenseSteps';
import {
    amount as amountParameter,
    anyText,
    currency as currencyParameter,
    day,
    file,
    flag,
    html,
    id,
    json,
    listOf,
    number,
    optional,
    record,
    text,
} from './parameters';
import {answerAboutTrackedExpense} from './whispers';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, UNREPORTED_REPORT_ID} = CONST.REPORT;

/** An entry in the thread of an expense, where it has one. */
function tellInThread(
    call: Call,
    transactionID: string,
    actionName: ReportAction['actionName'],
    words: string,
    reportActionID?: string,
    details?: object,
): void {
    const threadID = call.store.findActionOfExpense(transactionID)?.action.childReportID;
    if (threadID && call.store.getReport(threadID)) {
        call.records.addAction(threadID, buildEvent(call.now, call.accountID, actionName, words, details, reportActionID));
    }
}

const editParameters = {transactionID: id, reportActionID: optional(id)};

/** Changes one field and tells of it in the thread of the expense, under the ID that the app has shown it with. */
function editExpense(
    call: Call,
    {transactionID, reportActionID}: {transactionID: string; reportActionID?: string},
    describe: (transaction: Transaction, report: Report | undefined) => {change: ExpenseChange; told: object},
): void {
    const {transaction, report} = findExpense(call, transactionID, 'edit');
    const {change, told} = describe(transaction, report);
    changeExpense(call, transaction, change);
    tellInThread(call, transactionID, ACTIONS.TYPE.MODIFIED_EXPENSE, 'changed the expense', reportActionID, told);
}

function editDistance(call: Call, {transactionID, reportActionID, ...way}: Way & {transactionID: string; reportActionID?: string}): void {
    editExpense(call, {transactionID, reportActionID}, (old, report) => {
        const policy = report?.policyID ? call.store.getPolicy(report.policyID) : undefined;
        const known = {waypoints: old.comment?.waypoints, customUnitRateID: old.comment?.customUnit?.customUnitRateID};
        // A distance that somebody typed holds until they choose another way.
        const distance = way.distance ?? (way.waypoints === undefined ? (old.comment?.customUnit?.quantity ?? undefined) : undefined);
        const {amount, currency, customUnit, merchant, routes, waypoints} = buildJourney(policy, {...known, ...way, distance});
        requireConvertible(report, currency);
        return {
            change: {
                modifiedAmount: toStoredAmount(report, amount),
                modifiedCurrency: currency,
                modifiedMerchant: merchant,
                comment: {customUnit, waypoints},
                routes,
            },
            told: {
                oldMerchant: old.modifiedMerchant || old.merchant,
                merchant,
                oldAmount: toStoredAmount(report, getStoredAmount(old)),
                amount,
                currency,
            },
        };
    });
}

const attendeeList = listOf(record({email: anyText, displayName: optional(anyText), avatarUrl: optional(anyText)}));

export const expenseEditCommands = [
    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY,
        parameters: {...editParameters, amount: optional(amountParameter), currency: optional(currencyParameter)},
        run: (call, {amount, currency, ...ids}) =>
            editExpense(call, ids, (old, report) => {
                const oldAmount = toStoredAmount(report, getStoredAmount(old));
                const oldCurrency = old.modifiedCurrency || old.currency;
                requireConvertible(report, currency ?? oldCurrency);
                requireOwable(report, amount ?? oldAmount);
                const stored = toStoredAmount(report, amount ?? oldAmount);
                return {
                    change: {modifiedAmount: stored, modifiedCurrency: currency ?? oldCurrency},
                    told: {oldAmount, amount: amount ?? oldAmount, oldCurrency, currency: currency ?? oldCurrency},
                };
            }),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_MERCHANT,
        parameters: {...editParameters, merchant: text},
        run: (call, {merchant, ...ids}) =>
            editExpense(call, ids, (old) => ({change: {modifiedMerchant: merchant}, told: {oldMerchant: old.modifiedMerchant || old.merchant, merchant}})),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE,
        parameters: {...editParameters, created: day},
        run: (call, {created, ...ids}) =>
            editExpense(call, ids, (old) => ({change: {modifiedCreated: created}, told: {oldCreated: old.modifiedCreated || old.created, created}})),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION,
        parameters: {...editParameters, comment: html},
        run: (call, {comment, ...ids}) =>
            editExpense(call, ids, (old) => ({change: {comment: {comment}}, told: {oldComment: old.comment?.comment ?? '', newComment: comment}})),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY,
        parameters: {...editParameters, category: anyText},
        run: (call, {category, ...ids}) => editExpense(call, ids, (old) => ({change: {category}, told: {oldCategory: old.category ?? '', category}})),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG,
        parameters: {...editParameters, tag: anyText},
        run: (call, {tag, ...ids}) => editExpense(call, ids, (old) => ({change: {tag}, told: {oldTag: old.tag ?? '', tag}})),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_BILLABLE,
        parameters: {...editParameters, billable: flag},
        run: (call, {billable, ...ids}) =>
            editExpense(call, ids, (old) => ({change: {billable}, told: {oldBillable: String(old.billable ?? false), billable: String(billable)}})),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_REIMBURSABLE,
        parameters: {...editParameters, reimbursable: flag},
        run: (call, {reimbursable, ...ids}) =>
            editExpense(call, ids, (old) => ({
                change: {reimbursable},
                told: {oldReimbursable: String(old.reimbursable ?? true), reimbursable: String(reimbursable)},
            })),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES,
        parameters: {...editParameters, attendees: attendeeList},
        run: (call, {attendees, ...ids}) =>
            editExpense(call, ids, () => {
                const people = attendees.map(({email, displayName = email, avatarUrl = ''}) => ({email, displayName, avatarUrl}));
                return {change: {modifiedAttendees: people, comment: {attendees: people}}, told: {newAttendees: people}};
            }),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT,
        parameters: {...editParameters, taxAmount: amountParameter},
        run: (call, {taxAmount, ...ids}) =>
            editExpense(call, ids, (old, report) => ({
                change: {taxAmount: toStoredAmount(report, taxAmount)},
                told: {oldTaxAmount: Math.abs(old.taxAmount ?? 0), taxAmount, currency: old.modifiedCurrency || old.currency},
            })),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE,
        parameters: {...editParameters, taxCode: text, taxAmount: optional(amountParameter)},
        run: (call, {taxCode, taxAmount, ...ids}) =>
            editExpense(call, ids, (old, report) => ({
                change: {taxCode, ...(taxAmount !== undefined && {taxAmount: toStoredAmount(report, taxAmount)})},
                told: {oldTaxRate: old.taxCode ?? '', taxRate: taxCode},
            })),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE,
        parameters: {...editParameters, waypoints: optional(json), distance: optional(number)},
        run: editDistance,
    }),

    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE, parameters: {...editParameters, customUnitRateID: id}, run: editDistance}),

    // Receipts

    command({
        name: WRITE_COMMANDS.REPLACE_RECEIPT,
        parameters: {transactionID: id, receipt: file},
        run: (call, {transactionID, receipt}) => {
            const {transaction} = findExpense(call, transactionID, 'edit');
            const saved = saveReceipt(call, receipt, transaction.reportID ?? UNREPORTED_REPORT_ID, CONST.IOU.RECEIPT_STATE.OPEN);
            changeExpense(call, transaction, {receipt: saved, filename: receipt.name});
        },
    }),

    command({
        name: WRITE_COMMANDS.DETACH_RECEIPT,
        parameters: {transactionID: id, reportActionID: id},
        run: (call, {transactionID, reportActionID}) => {
            const {transaction, report} = findExpense(call, transactionID, 'edit');
            const {merchant} = transaction;
            changeExpense(call, transaction, {receipt: null, filename: null});
            if (report) {
                const words = `detached a receipt from expense '${merchant}'`;
                const action = buildEvent(call.now, call.accountID, ACTIONS.TYPE.MANAGER_DETACH_RECEIPT, words, {transactionID, merchant}, reportActionID);
                call.records.addAction(report.reportID, action);
                call.records.merge(memberKey(COLLECTION.REPORT, report.reportID), {lastVisibleActionCreated: call.now});
                markAsRead(call, report.reportID);
            }
        },
    }),

    // Holding back and deleting

    command({
        name: WRITE_COMMANDS.HOLD_MONEY_REQUEST,
        parameters: {transactionID: id, comment: text, reportActionID: id, commentReportActionID: id},
        run: (call, {transactionID, comment, reportActionID, commentReportActionID}) => {
            changeExpense(call, findExpense(call, transactionID, 'hold').transaction, {comment: {hold: reportActionID}});
            tellInThread(call, transactionID, ACTIONS.TYPE.HOLD, 'held this expense', reportActionID);
            tellInThread(call, transactionID, ACTIONS.TYPE.HOLD_COMMENT, comment, commentReportActionID);
        },
    }),

    command({
        name: WRITE_COMMANDS.UNHOLD_MONEY_REQUEST,
        parameters: {transactionID: id, reportActionID: id},
        run: (call, {transactionID, reportActionID}) => {
            changeExpense(call, findExpense(call, transactionID, 'hold').transaction, {comment: {hold: null}});
            tellInThread(call, transactionID, ACTIONS.TYPE.UNHOLD, 'unheld this expense', reportActionID);
        },
    }),

    /** The person says that a card's booking for this expense will not come. */
    command({
        name: WRITE_COMMANDS.MARK_AS_CASH,
        parameters: {transactionID: id, reportActionID: id},
        run: (call, {transactionID, reportActionID}) => {
            const {transaction} = findExpense(call, transactionID, 'edit');
            const violationName = CONST.VIOLATIONS.RTER;
            const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
            const violations = call.store.get(key) ?? [];
            if (violations.some(({name}) => name === violationName)) {
                call.records.merge(
                    key,
                    violations.filter(({name}) => name !== violationName),
                );
            }
            changeExpense(call, transaction, {comment: {dismissedViolations: {[violationName]: {[call.account.login]: call.now}}}});
            tellInThread(call, transactionID, ACTIONS.TYPE.DISMISSED_VIOLATION, 'marked the expense as cash', reportActionID, {
                reason: 'manual',
                violationName,
            });
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_MONEY_REQUEST,
        parameters: {transactionID: id, reportActionID: id},
        run: (call, {transactionID}) => deleteExpense(call, transactionID),
    }),
];

/** Takes an expense off its report for good. */
export function deleteExpense(call: Call, transactionID: string): void {
    const {report} = findExpense(call, transactionID, 'delete');
    const action = call.store.findActionOfExpense(transactionID);
    call.records.remove(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID));
    call.records.remove(memberKey(COLLECTION.TRANSACTION, transactionID));
    if (action) {
        call.records.removeAction(action);
    }
    if (report) {
        refreshExpenseReport(call.records, report.reportID, call.now);
    } else {
        answerAboutTrackedExpense(call, transactionID, CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION.NOTHING);
    }
}
