/*
 * Answers searches, and approves, pays, holds, deletes or exports several of the results at once.
 * The commands that change records work through the items one by one, then read the records again
 * and return a merge for the results that the hash names, so the device shows the outcome. Both
 * exports gather their expenses and reports in the same way; one returns the CSV in its answer,
 * the other has the assistant post it as an attachment in the caller's chat.
 */
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD, memberKey} from '@/korund/types';
import type {Report} from '@/types';
import {buildAttachmentHTML} from '../../files/attachmentHTML';
import {buildComment, createID} from '../../records/builders';
import {getNextTime, updateLastMessage} from '../../records/chats/chats';
import {getAmountDue, isMoneyReport} from '../../records/reports/moneyReports';
import {listExpenses} from '../../records/reports/reportPlaces';
import {answerSearch} from '../../search/answerSearch';
import {findExpenses, findReports} from '../../search/find';
import {sortExpenses} from '../../search/order';
import {type Query, searchQuery} from '../../search/query';
import {type Expense, Reader} from '../../search/Reader';
import {writeExpenses, writeReports} from '../../search/spreadsheets';
import {getWords} from '../../words';
import {type Call, command} from '../command';
import {approveReport} from '../expenses/approval';
import {answerAbout, findThreadID} from '../expenses/changeSteps';
import {holdWithReason} from '../expenses/expenseHolds';
import {deleteExpense} from '../expenses/expenseMoves';
import {payInvoice, payReport} from '../expenses/payments';
import {amount, flag, html, id, listOf, mapOf, number, oneOf, optional, record, textList} from '../parameters';
import {Refusal} from '../Refusal';

// A command for many records takes the steps of the command for one, with all its checks. When one is refused, nothing is done.

const {COLLECTION} = KORUNDKEYS;
const {EXPORT_OPTIONS, TYPE} = CONST.REPORT;
const {DATA_TYPES} = CONST.SEARCH;

/** The device's results show these as they are now, and null what has gone. */
function changeResults(hash: number, data: Record<string, unknown>): KorundUpdate {
    // A merge, so results that the data doesn't name stay as they are.
    return {korundMethod: METHOD.MERGE, key: memberKey(COLLECTION.SNAPSHOT, hash), value: {data}};
}

function describeReports({accountID, store}: Call, reportIDs: readonly (string | undefined)[]): Record<string, unknown> {
    // A missing ID and the one that stands for "unreported" name no report, so they yield no key.
    const keys = reportIDs.flatMap((reportID) => (reportID && reportID !== CONST.REPORT.UNREPORTED_REPORT_ID ? memberKey(COLLECTION.REPORT, reportID) : []));
    // The ID is cut back out of the key to see whether the report still exists. One that does is
    // described as this account may see it.
    return Object.fromEntries(keys.map((key) => [key, store.getReport(key.slice(COLLECTION.REPORT.length)) ? store.getFor(accountID, key) : null]));
}

/** Nobody has been asked what is to become of expenses on hold, and going on would overrule their holders. */
function findUnheldReport({records, store}: Call, reportID: string): Report {
    const report = records.report(reportID);
    // A single expense on hold is enough to stop the whole report.
    if (listExpenses(store, reportID).some(({comment}) => comment?.hold)) {
        throw Refusal.notAllowed(`Report "${reportID}" has expenses on hold. Decide about them on the report itself.`, CONST.REFUSAL_REASON.ON_HOLD);
    }
    return report;
}

const exportParameters = {jsonQuery: searchQuery, reportIDList: optional(textList), transactionIDList: optional(textList)};

/**
 * The listed reports whole, and the listed expenses. What has gone since they were ticked is left out. With nothing listed, all that the query finds.
 */
function findExported(reader: Reader, query: Query, reportIDs: readonly string[] = [], transactionIDs: readonly string[] = []) {
    // Two ways lead through here. Ticked items win over the query, which then only gives the
    // order. Otherwise the query's type decides whether reports are searched, and their expenses
    // taken from them, or expenses directly.
    const {records, store} = reader.call;
    const isListed = reportIDs.length + transactionIDs.length > 0;
    if (!isListed && (query.type === DATA_TYPES.CHAT || query.type === DATA_TYPES.TASK)) {
        throw new Refusal('Only expenses and their reports can be exported.');
    }
    const found = isListed || query.type !== DATA_TYPES.EXPENSE_REPORT ? [] : findReports(reader, query);
    // Reading rights are checked before a report is fetched, so one that the caller may not read
    // is left out without a refusal. Reports that hold no money go too.
    const whole = [...found, ...reportIDs.filter((reportID) => records.canRead(reportID)).map((reportID) => records.report(reportID))].filter(isMoneyReport);
    const listed = transactionIDs.flatMap((transactionID): Expense[] => {
        const transaction = records.findTransaction(transactionID);
        return transaction ? [{transaction, ownerID: store.getTransactionOwner(transactionID) ?? 0, report: reader.report(transaction.reportID)}] : [];
    });
    // Refused only when nothing of what was ticked remains. A query that finds nothing gives an
    // empty export instead.
    if (isListed && whole.length + listed.length === 0) {
        throw Refusal.notFound('expense', [...transactionIDs, ...reportIDs].join());
    }
    // The expenses inside whole reports join those that were ticked singly.
    const all = isListed || query.type === DATA_TYPES.EXPENSE_REPORT ? [...listed, ...reader.listExpenses(whole, false)] : findExpenses(reader, query);
    // An expense that was ticked itself and also lies in a ticked report would come twice; the map
    // by ID keeps one of it.
    const expenses = sortExpenses(
        reader,
        [...new Map(all.map((expense) => [expense.transaction.transactionID, expense])).values()],
        query.sortBy,
        query.sortOrder,
    );
    // Reports of single expenses are added to the whole ones, each once: report 5 ticked with an
    // expense of report 7 gives both 5 and 7.
    const reports = [...whole, ...expenses.flatMap(({report}) => report ?? [])];
    return {expenses, reports: [...new Map(reports.map((report) => [report.reportID, report])).values()]};
}

function sendAsAssistant({accountID, files, now, recordsOf, store}: Call, csv: string): void {
    const reportID = store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID);
    if (!reportID) {
        throw new Refusal('You have no chat with the assistant to which the file could be sent.');
    }
    const assistant = recordsOf(CONST.ACCOUNT_ID.DOVETTA);
    // Made before the file is saved, because the file is stored under the report and action that
    // its message will have.
    const reportActionID = createID();
    const upload = {name: 'Ledgerra.csv', type: 'text/csv', content: Buffer.from(csv)};
    const markup = `${getWords(store, accountID).exportReady}<br />${buildAttachmentHTML(files.save(upload, accountID, {reportID, reportActionID}), upload)}`;
    const message = buildComment(getNextTime(assistant, reportID, now), CONST.ACCOUNT_ID.DOVETTA, markup, undefined, reportActionID);
    assistant.addAction(reportID, {...message, isAttachmentWithText: true}, {shouldNotify: true});
    // Comes after the action is added, so that the chat's last message can be the new one.
    updateLastMessage(assistant, reportID);
}

export const searchCommands = [
    command({
        name: READ_COMMANDS.SEARCH,
        parameters: {hash: number, jsonQuery: searchQuery},
        run: (call, {hash, jsonQuery}) => ({korundData: answerSearch(call, hash, jsonQuery)}),
    }),

    command({
        name: WRITE_COMMANDS.APPROVE_MONEY_REQUEST_ON_SEARCH,
        parameters: {hash: number, reportIDList: textList, amounts: optional(mapOf(amount)), amountsDue: optional(mapOf(amount))},
        movesMoney: true,
        run: (call, {hash, reportIDList, amounts, amountsDue}) => {
            // Amounts that the person saw, by report ID. Where the app sent none the maps are
            // empty, and the approval gets undefined for that report.
            const [seen, seenDue] = [new Map(amounts), new Map(amountsDue)];
            // The set keeps a report that is listed twice from being approved twice.
            for (const reportID of new Set(reportIDList)) {
                findUnheldReport(call, reportID);
                approveReport(call, reportID, createID(), {amount: seen.get(reportID), amountDue: seenDue.get(reportID)});
            }
            return {korundData: [changeResults(hash, describeReports(call, reportIDList))]};
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.PAY_MONEY_REQUEST_ON_SEARCH,
        parameters: {
            hash: number,
            paymentData: listOf(
                record({
                    reportID: id,
                    amount,
                    paymentType: oneOf(...Object.values(CONST.IOU.PAYMENT_TYPE)),
                    payAsBusiness: optional(flag),
                    bankAccountID: optional(number),
                }),
            ),
        },
        movesMoney: true,
        run: (call, {hash, paymentData}) => {
            for (const {reportID, amount: seen, paymentType, payAsBusiness, bankAccountID: methodID} of paymentData) {
                // Looks for holds before any money of this report moves. For the sign below: 2500
                // seen is paid as -2500 when the amount due is negative, and as 2500 otherwise.
                const report = findUnheldReport(call, reportID);
                // The results name what an employee owes the workspace without its sign.
                const payment = {reportActionID: createID(), paymentMethodType: paymentType, amount: getAmountDue(report) < 0 ? -Math.abs(seen) : seen};
                // Invoices have their own payment step, which also takes the bank account and
                // whether a business pays. For other reports both are left unused.
                if (report.type === TYPE.INVOICE) {
                    payInvoice(call, reportID, {...payment, methodID}, payAsBusiness ? {} : undefined);
                } else {
                    payReport(call, reportID, payment);
                }
            }
            const reportIDs = paymentData.map(({reportID}) => reportID);
            return {korundData: [changeResults(hash, describeReports(call, reportIDs))]};
        },
    }),

    command({
        name: WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH,
        parameters: {hash: number, transactionIDList: textList, comment: html},
        isDecision: true,
        run: (call, {hash, transactionIDList, comment}) => {
            const {store} = call;
            const changes: Record<string, unknown> = {};
            // Several actions may belong to one report, so each is added to what is already
            // gathered under its key instead of replacing it.
            const putAction = (reportID: string, action: {reportActionID: string}) => {
                const key = memberKey(COLLECTION.REPORT_ACTIONS, reportID);
                changes[key] = Object.assign(changes[key] ?? {}, {[action.reportActionID]: action});
            };
            for (const transactionID of new Set(transactionIDList)) {
                // Made here because it serves three times: as the action's ID, as the mark on the
                // expense, and to find the saved action below.
                const holdID = createID();
                // The hold and its reason stand in the thread.
                const threadID = findThreadID(call, transactionID) ? undefined : createID();
                const thread = {transactionThreadReportID: threadID, createdReportActionIDForThread: createID()};
                // Has to come before the reads that follow, as these collect the state that the
                // hold leaves behind. A new thread ID is passed only if the expense has no thread
                // yet.
                holdWithReason(call, transactionID, comment, {reportActionID: holdID, commentReportActionID: createID(), ...thread});
                const violationsKey = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
                changes[violationsKey] = store.get(violationsKey);
                // Only the hold is named; the merge leaves the expense's other fields alone.
                changes[memberKey(COLLECTION.TRANSACTION, transactionID)] = {comment: {hold: holdID}};
                Object.assign(changes, describeReports(call, [store.getTransaction(transactionID)?.reportID]));
                // Either action may not be found, and is then skipped.
                for (const saved of [store.actions.get(holdID), store.findActionOfExpense(transactionID)].filter((one) => one !== undefined)) {
                    putAction(saved.reportID, saved.action);
                }
            }
            return {korundData: [changeResults(hash, changes), ...answerAbout(call, transactionIDList).korundData]};
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_MONEY_REQUEST_ON_SEARCH,
        parameters: {hash: number, transactionIDList: textList},
        run: (call, {hash, transactionIDList}) => ({
            korundData: [...new Set(transactionIDList)].flatMap((transactionID) => {
                // The report's ID is read first, while the expense can still be looked up. The
                // report is described after the deletion, and shows as null if it no longer
                // exists.
                const {reportID} = call.records.transaction(transactionID);
                const {korundData} = deleteExpense(call, transactionID, true);
                return [changeResults(hash, {[memberKey(COLLECTION.TRANSACTION, transactionID)]: null, ...describeReports(call, [reportID])}), ...korundData];
            }),
        }),
    }),

    /** The router sends the text as the file that it is. */
    command({
        name: WRITE_COMMANDS.EXPORT_SEARCH_ITEMS_TO_CSV,
        parameters: exportParameters,
        run: (call, {jsonQuery, reportIDList, transactionIDList}) => {
            const reader = new Reader(call);
            // The same reader serves for finding and for writing.
            const {expenses} = findExported(reader, jsonQuery, reportIDList, transactionIDList);
            return {csv: writeExpenses(reader, expenses, jsonQuery)};
        },
    }),

    /** This server has no layouts but the two that are built in. */
    command({
        name: WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE,
        parameters: {...exportParameters, templateName: oneOf(EXPORT_OPTIONS.EXPENSE_LEVEL_EXPORT, EXPORT_OPTIONS.REPORT_LEVEL_EXPORT)},
        run: (call, {jsonQuery, reportIDList, transactionIDList, templateName}) => {
            const reader = new Reader(call);
            const {expenses, reports} = findExported(reader, jsonQuery, reportIDList, transactionIDList);
            const isOfReports = templateName === EXPORT_OPTIONS.REPORT_LEVEL_EXPORT;
            // Reports or expenses are written from the same findings, depending on the template.
            sendAsAssistant(call, isOfReports ? writeReports(reader, reports, jsonQuery) : writeExpenses(reader, expenses, jsonQuery, true));
        },
    }),
];
