import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {MergeTransaction, Transaction} from '@/types';
import {moveExpense} from '../records/expenseReports';
import {getStoredAmount, isMoneyReport, toStoredAmount} from '../records/moneyReports';
import {describeTransactions} from '../records/views';
import {type Call, command} from './command';
import {deleteExpense} from './expenseEdits';
import {changeExpense, type ExpenseChange, findExpense, requireConvertible, requireOwable, requireWorkspaceMember} from './expenseSteps';
import {amount, anyText, currency, day, flag, html, id, mapOf, number, optional, record, textList} from './parameters';
import {Refusal} from './Refusal';

const {COLLECTION} = KORUNDKEYS;
const {STATUS_NUM, UNREPORTED_REPORT_ID} = CONST.REPORT;

const UNREPORTED_PAGE_SIZE = 50;

/** Another report of the same person that still takes expenses, or none. */
function moveToReport(call: Call, transactionID: string, reportID: string, reportActionID?: string): void {
    const {transaction, report} = findExpense(call, transactionID, 'edit');
    if (transaction.reportID === reportID) {
        return;
    }
    if (reportID !== UNREPORTED_REPORT_ID) {
        const target = call.records.report(reportID);
        if (
            !isMoneyReport(target) ||
            (target.statusNum ?? 0) > STATUS_NUM.SUBMITTED ||
            target.ownerAccountID !== call.store.getTransactionOwner(transactionID)
        ) {
            throw Refusal.notAllowed(`Expense "${transactionID}" cannot go to report "${reportID}".`);
        }
        requireWorkspaceMember(call, target);
        requireOwable(target, toStoredAmount(report, getStoredAmount(transaction)));
        requireConvertible(target, transaction.modifiedCurrency || transaction.currency);
    }
    moveExpense(call.records, transactionID, reportID, call.now, reportActionID);
    if (transaction.receipt?.source) {
        call.files.giveToReport(transaction.receipt.source, reportID);
    }
}

/** Expenses of the same person that the asker sees and that still may be changed. A card's booking can take in another one, but never go itself. */
function listMergeable(call: Call, target: Transaction): Transaction[] {
    const ownerID = call.store.getTransactionOwner(target.transactionID) ?? call.accountID;
    return call.store
        .listTransactionsOfOwner(ownerID)
        .flatMap((transactionID) => call.store.getTransaction(transactionID) ?? [])
        .filter(({transactionID, reportID, managedCard}) => {
            const statusNum = reportID ? call.store.getReport(reportID)?.statusNum : undefined;
            const isSeen = ownerID === call.accountID || call.records.canRead(reportID ?? '');
            return isSeen && transactionID !== target.transactionID && !managedCard && (statusNum ?? 0) <= STATUS_NUM.SUBMITTED;
        });
}

export const expenseMoveCommands = [
    command({
        name: READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE,
        parameters: {offset: optional(number)},
        run: ({accountID, store}, {offset = 0}) => {
            const transactionIDs = store.listUnreportedTransactions(accountID);
            const page = transactionIDs.slice(offset, offset + UNREPORTED_PAGE_SIZE);
            return {korundData: describeTransactions(store, page), hasMoreUnreportedTransactionsResults: transactionIDs.length > offset + page.length};
        },
    }),

    command({
        name: WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT,
        parameters: {
            transactionList: textList,
            reportID: id,
            transactionIDToReportActionAndThreadData: optional(mapOf(record({reportActionID: optional(id)}))),
        },
        run: (call, {transactionList, reportID, transactionIDToReportActionAndThreadData: sentIDs = []}) => {
            for (const transactionID of transactionList) {
                const [, ids] = sentIDs.find(([known]) => known === transactionID) ?? [];
                moveToReport(call, transactionID, reportID, ids?.reportActionID);
            }
        },
    }),

    command({
        name: READ_COMMANDS.GET_TRANSACTIONS_FOR_MERGING,
        parameters: {transactionID: id},
        run: (call, {transactionID}) => {
            const value: Partial<MergeTransaction> = {eligibleTransactions: listMergeable(call, findExpense(call, transactionID, 'edit').transaction)};
            return {korundData: [{korundMethod: 'merge', key: memberKey(COLLECTION.MERGE_TRANSACTION, transactionID), value}]};
        },
    }),

    /** Two entries of the same expense become one: it takes the chosen values, and the others go. */
    command({
        name: WRITE_COMMANDS.MERGE_TRANSACTION,
        parameters: {
            transactionID: id,
            transactionIDList: textList,
            amount: optional(amount),
            currency: optional(currency),
            created: optional(day),
            merchant: optional(anyText),
            comment: optional(html),
            category: optional(anyText),
            tag: optional(anyText),
            billable: optional(flag),
            reimbursable: optional(flag),
            receiptID: optional(id),
            reportID: optional(id),
        },
        run: (call, {transactionID, transactionIDList, receiptID, reportID, ...chosen}) => {
            const {transaction, report} = findExpense(call, transactionID, 'edit');
            const mergeable = listMergeable(call, transaction);
            const sources = transactionIDList
                .filter((sourceID) => sourceID !== transactionID)
                .map((sourceID) => {
                    const source = mergeable.find((known) => known.transactionID === sourceID);
                    if (!source) {
                        throw Refusal.notAllowed(`Expense "${sourceID}" cannot be merged into "${transactionID}".`);
                    }
                    return source;
                });
            requireConvertible(report, chosen.currency ?? (transaction.modifiedCurrency || transaction.currency));
            const receipt = [transaction, ...sources].find((known) => known.receipt && String(known.receipt.receiptID) === receiptID)?.receipt;
            const change: ExpenseChange = {
                ...(chosen.amount !== undefined && {modifiedAmount: toStoredAmount(report, Math.abs(chosen.amount))}),
                ...(chosen.currency && {modifiedCurrency: chosen.currency}),
                ...(chosen.created && {modifiedCreated: chosen.created}),
                ...(chosen.merchant && {modifiedMerchant: chosen.merchant}),
                ...(chosen.comment !== undefined && {comment: {comment: chosen.comment}}),
                ...(chosen.category !== undefined && {category: chosen.category}),
                ...(chosen.tag !== undefined && {tag: chosen.tag}),
                ...(chosen.billable !== undefined && {billable: chosen.billable}),
                ...(chosen.reimbursable !== undefined && {reimbursable: chosen.reimbursable}),
                ...(receipt && {receipt, filename: receipt.filename}),
            };
            changeExpense(call, transaction, change);
            for (const source of sources) {
                deleteExpense(call, source.transactionID);
            }
            if (reportID) {
                moveToReport(call, transactionID, reportID);
            }
        },
    }),
];
