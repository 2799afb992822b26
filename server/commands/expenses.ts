import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Receipt, Report, Transaction, WaypointCollection} from '@/types';
import {createReport} from '../accounts/joinAccount';
import {buildChat, buildComment, escapeHTML} from '../records/builders';
import {addExpense, createExpenseReport, findFirstApprover, refreshExpenseReport, toStoredAmount} from '../records/expenseReports';
import type {Records} from '../records/Records';
import {describeReport} from '../records/views';
import {type Answer, type Call, command} from './command';
import {anyText, file, flag, json, number, optional, text, type Upload} from './parameters';
import {Refusal} from './Refusal';
import {buildRoutes, readWaypoints} from './routes';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, STATUS_NUM, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {RECEIPT_STATE} = CONST.IOU;

const SCAN_DURATION_MS = 2500;

/** What everybody enters about an expense. */
const expenseParameters = {
    transactionID: text,
    reportActionID: text,
    amount: number,
    currency: text,
    created: text,
    merchant: optional(anyText),
    comment: optional(anyText),
    category: optional(anyText),
    tag: optional(anyText),
    taxCode: optional(anyText),
    taxAmount: optional(number),
    billable: optional(flag),
    reimbursable: optional(flag),
    receipt: optional(file),
    chatReportID: optional(text),
    iouReportID: optional(text),
    createdChatReportActionID: optional(text),
    createdIOUReportActionID: optional(text),
    reportPreviewReportActionID: optional(text),
    transactionThreadReportID: optional(text),
    createdReportActionIDForThread: optional(text),
};

type SentExpense = {
    transactionID: string;
    amount: number;
    currency: string;
    created: string;
    merchant?: string;
    comment?: string;
    category?: string;
    tag?: string;
    taxCode?: string;
    taxAmount?: number;
    billable?: boolean;
    reimbursable?: boolean;
    receipt?: Upload;
};

function saveReceipt(call: Call, receipt: Upload, reportID: string, state: Receipt['state']): Receipt {
    const source = `/${call.files.save(receipt, call.accountID, {reportID})}`;
    return {source, filename: receipt.name, state};
}

function buildTransaction(call: Call, report: Report | undefined, sent: SentExpense): Omit<Transaction, 'reportID'> {
    const {amount, comment = '', merchant, receipt, ...rest} = sent;
    // A picture alone still has to be read.
    const isScan = receipt !== undefined && amount === 0;
    const state = isScan ? RECEIPT_STATE.SCANNING : RECEIPT_STATE.OPEN;
    return {
        ...rest,
        amount: report ? toStoredAmount(report, amount) : -amount,
        merchant: merchant || (isScan ? CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT : CONST.TRANSACTION.DEFAULT_MERCHANT),
        comment: {comment},
        reimbursable: sent.reimbursable ?? true,
        billable: sent.billable ?? false,
        ...(receipt && {receipt: saveReceipt(call, receipt, report?.reportID ?? UNREPORTED_REPORT_ID, state), filename: receipt.name}),
    };
}

/** This server cannot read pictures. It makes up what a receipt says, so that the way there can be tried. */
function scanLater(call: Call, {transactionID, receipt}: Omit<Transaction, 'reportID'>): void {
    if (receipt?.state !== RECEIPT_STATE.SCANNING) {
        return;
    }
    const {accountID} = call;
    call.later(SCAN_DURATION_MS, (recordsOf, now) => {
        const records = recordsOf(accountID);
        const transaction = records.store.getTransaction(transactionID);
        if (transaction?.receipt?.state !== RECEIPT_STATE.SCANNING) {
            return;
        }
        const report = transaction.reportID ? records.store.getReport(transaction.reportID) : undefined;
        const amount = 1280;
        records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), {
            amount: report ? toStoredAmount(report, amount) : -amount,
            merchant: 'Corner Coffee',
            receipt: {state: RECEIPT_STATE.SCAN_COMPLETE},
        });
        if (report) {
            refreshExpenseReport(records, report.reportID, now);
        }
    });
}

type Place = {chat: Report; ownerAccountID: number; managerID: number};

/** Where an expense belongs: the chat that the app has named, or the one with the person who owes it. */
function findPlace(call: Call, chatReportID: string | undefined, createdChatActionID: string | undefined, debtorID: number | undefined): Place {
    const known = chatReportID ? call.store.getReport(chatReportID) : undefined;
    if (known) {
        const chat = call.records.reportToWriteIn(known.reportID);
        const policy = chat.policyID && chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT ? call.store.getPolicy(chat.policyID) : undefined;
        if (policy) {
            const ownerAccountID = chat.ownerAccountID || call.accountID;
            return {chat, ownerAccountID, managerID: findFirstApprover(call.records, policy, ownerAccountID)};
        }
        const other = call.store.listReportMembers(chat.reportID).find((accountID) => accountID !== call.accountID);
        return {chat, ownerAccountID: call.accountID, managerID: debtorID ?? other ?? call.accountID};
    }
    if (!debtorID) {
        throw new Refusal('The expense needs a chat as "chatReportID" or somebody who owes it.');
    }
    const chat = buildChat(call.now, [call.accountID, debtorID], {reportID: chatReportID});
    createReport(call.records, chat, [], createdChatActionID);
    return {chat, ownerAccountID: call.accountID, managerID: debtorID};
}

/** The report that an expense goes to: the one that the app has named, while it can still take some, or a new one. */
function findExpenseReport(
    call: Call,
    place: Place,
    sent: {currency: string; iouReportID?: string; createdIOUReportActionID?: string; reportPreviewReportActionID?: string},
): Report {
    const known = sent.iouReportID ? call.store.getReport(sent.iouReportID) : undefined;
    if (known) {
        const report = call.records.report(known.reportID);
        if ((report.statusNum ?? 0) > STATUS_NUM.SUBMITTED) {
            throw Refusal.notAllowed(`Report "${report.reportID}" is closed for new expenses.`);
        }
        return report;
    }
    return createExpenseReport(call.records, {
        ...place,
        currency: sent.currency,
        created: call.now,
        reportID: sent.iouReportID,
        createdActionID: sent.createdIOUReportActionID,
        previewActionID: sent.reportPreviewReportActionID,
    });
}

/** An expense that may still be changed, by the one who made it or who approves it. */
function findEditable(call: Call, transactionID: string): Transaction {
    const transaction = call.records.transaction(transactionID);
    const report = transaction.reportID ? call.store.getReport(transaction.reportID) : undefined;
    const isOwn = call.store.getTransactionOwner(transactionID) === call.accountID;
    const isSettled = (report?.statusNum ?? 0) > STATUS_NUM.SUBMITTED;
    const mayManage =
        report?.managerID === call.accountID ||
        (report?.policyID !== undefined && call.store.getPolicyRole(report.policyID, call.accountID) === CONST.POLICY.ROLE.ADMIN);
    if (isSettled || !(isOwn || mayManage)) {
        throw Refusal.notAllowed(`Expense "${transactionID}" can no longer be changed, or not by you.`);
    }
    return transaction;
}

function changeExpense(records: Records, transaction: Transaction, change: Partial<Record<keyof Transaction, unknown>>, now: string): void {
    records.mergeExpense(transaction.transactionID, change);
    if (transaction.reportID && transaction.reportID !== UNREPORTED_REPORT_ID) {
        refreshExpenseReport(records, transaction.reportID, now);
    }
}

type Change = {change: Partial<Record<keyof Transaction, unknown>>; told: object};

/** Changes one field and tells of it in the thread of the expense, under the ID that the app has shown it with. */
function editExpense(
    call: Call,
    {transactionID, transactionThreadReportID, reportActionID}: {transactionID: string; transactionThreadReportID?: string; reportActionID?: string},
    describe: (transaction: Transaction, report: Report | undefined) => Change,
): void {
    const transaction = findEditable(call, transactionID);
    const report = transaction.reportID ? call.store.getReport(transaction.reportID) : undefined;
    const {change, told} = describe(transaction, report);
    changeExpense(call.records, transaction, change, call.now);
    if (transactionThreadReportID && call.store.getReport(transactionThreadReportID)) {
        const words = 'changed the expense';
        const action = {
            ...buildComment(call.now, call.accountID, words, words, reportActionID),
            actionName: ACTIONS.TYPE.MODIFIED_EXPENSE,
            originalMessage: told,
        };
        call.records.saveAction(transactionThreadReportID, action);
    }
}

const editParameters = {transactionID: text, transactionThreadReportID: optional(text), reportActionID: optional(text)};

export const expenseCommands = [
    command({
        name: WRITE_COMMANDS.REQUEST_MONEY,
        parameters: {...expenseParameters, debtorEmail: optional(text), debtorAccountID: optional(number)},
        knownBy: 'transactionID',
        run: (call, {debtorAccountID, debtorEmail, ...sent}): Answer => {
            const debtorID = debtorEmail ? call.accounts.ensure(debtorEmail).accountID : debtorAccountID && call.accounts.find(debtorAccountID)?.accountID;
            const place = findPlace(call, sent.chatReportID, sent.createdChatReportActionID, debtorID || undefined);
            const report = findExpenseReport(call, place, sent);
            const transaction = buildTransaction(call, report, pickExpense(sent));
            addExpense(call.records, report, place.ownerAccountID, {
                created: call.now,
                transaction,
                reportActionID: sent.reportActionID,
                threadReportID: sent.transactionThreadReportID,
                threadCreatedActionID: sent.createdReportActionIDForThread,
            });
            scanLater(call, transaction);
            return {
                korundData: [
                    ...describeReport(call.store, call.accountID, place.chat.reportID),
                    ...describeReport(call.store, call.accountID, report.reportID),
                ],
            };
        },
    }),

    /** An expense that lies on no report yet. It stands in the chat with oneself. */
    command({
        name: WRITE_COMMANDS.TRACK_EXPENSE,
        parameters: expenseParameters,
        knownBy: 'transactionID',
        run: (call, sent): Answer => {
            const selfChatID = call.store.listReportsOf(call.accountID).find((reportID) => call.store.getReport(reportID)?.chatType === CHAT_TYPE.SELF_DM);
            if (!selfChatID) {
                throw new Refusal('You have no chat with yourself to keep the expense in.');
            }
            const transaction = {...buildTransaction(call, undefined, pickExpense(sent)), reportID: UNREPORTED_REPORT_ID, inserted: call.now};
            call.store.setTransactionOwner(sent.transactionID, call.accountID);
            call.records.merge(memberKey(COLLECTION.TRANSACTION, sent.transactionID), transaction);
            call.records.saveAction(selfChatID, {
                ...buildComment(call.now, call.accountID, escapeHTML(transaction.merchant), transaction.merchant, sent.reportActionID),
                actionName: ACTIONS.TYPE.IOU,
                originalMessage: {
                    type: CONST.IOU.REPORT_ACTION_TYPE.TRACK,
                    IOUTransactionID: sent.transactionID,
                    amount: sent.amount,
                    currency: sent.currency,
                    comment: sent.comment ?? '',
                },
            });
            scanLater(call, transaction);
        },
    }),

    // Changing one field

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY,
        parameters: {...editParameters, amount: optional(number), currency: optional(text)},
        run: (call, {amount, currency, ...ids}) =>
            editExpense(call, ids, (old, report) => {
                const oldAmount = Math.abs(Number(old.modifiedAmount || old.amount));
                const oldCurrency = old.modifiedCurrency || old.currency;
                const stored = report ? toStoredAmount(report, amount ?? oldAmount) : -(amount ?? oldAmount);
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
        parameters: {...editParameters, created: text},
        run: (call, {created, ...ids}) =>
            editExpense(call, ids, (old) => ({change: {modifiedCreated: created}, told: {oldCreated: old.modifiedCreated || old.created, created}})),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION,
        parameters: {...editParameters, comment: anyText},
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

    // Receipts

    command({
        name: WRITE_COMMANDS.REPLACE_RECEIPT,
        parameters: {transactionID: text, receipt: file},
        run: (call, {transactionID, receipt}) => {
            const transaction = findEditable(call, transactionID);
            const saved = saveReceipt(call, receipt, transaction.reportID ?? UNREPORTED_REPORT_ID, RECEIPT_STATE.OPEN);
            changeExpense(call.records, transaction, {receipt: saved, filename: receipt.name}, call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.DETACH_RECEIPT,
        parameters: {transactionID: text, reportActionID: text},
        run: (call, {transactionID}) => changeExpense(call.records, findEditable(call, transactionID), {receipt: null, filename: null}, call.now),
    }),

    // Holding back and deleting

    command({
        name: WRITE_COMMANDS.HOLD_MONEY_REQUEST,
        parameters: {transactionID: text, comment: text, reportActionID: text, commentReportActionID: text},
        run: (call, {transactionID, comment, reportActionID, commentReportActionID}) => {
            const transaction = findEditable(call, transactionID);
            const threadID = call.store.findThreadOfExpense(transactionID);
            changeExpense(call.records, transaction, {comment: {hold: reportActionID}}, call.now);
            if (threadID) {
                call.records.saveAction(threadID, {
                    ...buildComment(call.now, call.accountID, 'held this expense', undefined, reportActionID),
                    actionName: ACTIONS.TYPE.HOLD,
                });
                call.records.saveAction(threadID, {
                    ...buildComment(call.now, call.accountID, escapeHTML(comment), comment, commentReportActionID),
                    actionName: ACTIONS.TYPE.HOLD_COMMENT,
                });
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.UNHOLD_MONEY_REQUEST,
        parameters: {transactionID: text, reportActionID: text},
        run: (call, {transactionID, reportActionID}) => {
            const transaction = findEditable(call, transactionID);
            const threadID = call.store.findThreadOfExpense(transactionID);
            changeExpense(call.records, transaction, {comment: {hold: null}}, call.now);
            if (threadID) {
                call.records.saveAction(threadID, {
                    ...buildComment(call.now, call.accountID, 'unheld this expense', undefined, reportActionID),
                    actionName: ACTIONS.TYPE.UNHOLD,
                });
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_MONEY_REQUEST,
        parameters: {transactionID: text, reportActionID: text},
        run: (call, {transactionID, reportActionID}) => {
            const transaction = findEditable(call, transactionID);
            const action = call.records.action(reportActionID);
            call.records.remove(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID));
            call.records.remove(memberKey(COLLECTION.TRANSACTION, transactionID));
            call.records.removeAction(action);
            if (transaction.reportID && transaction.reportID !== UNREPORTED_REPORT_ID) {
                refreshExpenseReport(call.records, transaction.reportID, call.now);
            }
        },
    }),

    // Ways

    ...(
        [
            [READ_COMMANDS.GET_ROUTE, COLLECTION.TRANSACTION],
            [READ_COMMANDS.GET_ROUTE_FOR_DRAFT, COLLECTION.TRANSACTION_DRAFT],
            [READ_COMMANDS.GET_ROUTE_FOR_BACKUP, COLLECTION.TRANSACTION_BACKUP],
        ] as const
    ).map(([name, collection]) =>
        command({
            name,
            parameters: {transactionID: text, waypoints: json},
            run: (_call, {transactionID, waypoints}): Answer => {
                const way: WaypointCollection = readWaypoints(waypoints);
                return {korundData: [{korundMethod: 'merge', key: memberKey<Transaction>(collection, transactionID), value: {routes: buildRoutes(way)}}]};
            },
        }),
    ),
];

/** Only what belongs to the expense itself, out of all that came with it. */
function pickExpense({
    transactionID,
    amount,
    currency,
    created,
    merchant,
    comment,
    category,
    tag,
    taxCode,
    taxAmount,
    billable,
    reimbursable,
    receipt,
}: SentExpense): SentExpense {
    return {transactionID, amount, currency, created, merchant, comment, category, tag, taxCode, taxAmount, billable, reimbursable, receipt};
}
