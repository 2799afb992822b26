/*
 * Turns expenses or reports into the text of a CSV file, in the language and number format of the
 * reader. Both writers first settle the one currency in which the whole file is added up, then
 * build heads and rows as separate lists. Only the position ties a cell to its title, so a new
 * column has to go into both lists at the same place. The cells about a report are shared by the
 * two writers and come last in the row.
 */
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import {getCommaSeparatedTagNameWithSanitizedColons} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getCreatedDay, getCurrency, getPostedDay} from '@/libs/model/TransactionUtils/facts/fields';
import type {Report} from '@/types';
import {toNumberCell, writeCSV} from '../files/csv';
import {describeMerchant} from '../records/reports/describeMerchant';
import {getAmountDue, toShare, toStoredAmount} from '../records/reports/moneyReports';
import {getLocale, getWords, type Words} from '../words';
import {getRecipientID, getRecipientOfExpense, getSpent, toText} from './fields';
import {findGroupCurrency, getWorth} from './groups';
import {nameStatus} from './order';
import type {Query} from './query';
import type {Expense, Reader} from './Reader';

type SheetWords = Words['sheet'];

const readWords = ({call: {store, accountID}}: Reader): SheetWords => getWords(store, accountID).sheet;
const readLocale = ({call: {store, accountID}}: Reader) => getLocale(store, accountID);

/**
 * These seven titles belong to the cells that `describeReport` returns, in the same order.
 */
const listReportHeads = ({report, reportID, status, workspace, to, submitted, approved}: SheetWords) => [
    report,
    reportID,
    status,
    workspace,
    to,
    submitted,
    approved,
];

/**
 * The recipient defaults to that of the report. `writeExpenses` passes its own, since expenses of
 * one report can have gone to different people.
 */
function describeReport(reader: Reader, report: Report | undefined, words: SheetWords, recipientID = getRecipientID(report)): string[] {
    if (!report) {
        // An expense without a report still gets seven cells, so that the row stays as long as the
        // heads; only the status says something.
        return ['', '', words.unreported, '', '', '', ''];
    }
    const {reportName = '', reportID, policyID, policyName, submitted = '', approved = ''} = report;
    // A reader with a role in the workspace sees its present name, anybody else the name that the
    // report itself carries.
    const workspace = (reader.role(policyID) ? reader.policy(policyID)?.name : policyName) ?? '';
    // The first ten characters are the day: "2026-12-01 09:30:00" becomes "2026-12-01". A report
    // that was never submitted or approved has an empty cell.
    return [reportName, reportID, nameStatus(reader, report), workspace, reader.name(recipientID), submitted.slice(0, 10), approved.slice(0, 10)];
}

/** Amounts as they were paid can't be added up, so there is a column in the currency of the screen's total. Its sum is that total. */
const nameConverted = (words: SheetWords, currency: string) => `${words.amount} (${currency})`;

/** A line for each expense. */
export function writeExpenses(reader: Reader, expenses: readonly Expense[], query: Query, isDetailed = false): string {
    const [locale, words] = [readLocale(reader), readWords(reader)];
    // Found once for all rows, because the title of the converted column names this currency.
    const totalCurrency = findGroupCurrency(reader, query, expenses);
    const yesOrNo = (isSo: boolean) => (isSo ? words.yes : words.no);
    // Five columns, then four, then either one for the report's name or twelve with details: 10 or
    // 21 in all. The rows below are put together in the same groups.
    const heads = [
        ...[words.date, words.merchant, words.amount, words.currency, nameConverted(words, totalCurrency)],
        ...[words.category, words.tag, words.description, words.reimbursable],
        ...(isDetailed ? [words.billable, words.tax, words.card, words.posted, words.from, ...listReportHeads(words)] : [words.report]),
    ];
    const rows = expenses.map((expense) => {
        const {transaction, report, ownerID} = expense;
        const {category = '', tag, comment, reimbursable, billable, taxAmount = 0, cardName = ''} = transaction;
        // A missing `reimbursable` counts as yes, a missing `billable` as no.
        return [
            ...[getCreatedDay(transaction), describeMerchant(transaction, locale), toNumberCell(getSpent(expense)), getCurrency(transaction)],
            toNumberCell(getWorth(expense, totalCurrency, query)),
            ...[getDecodedCategoryName(category), getCommaSeparatedTagNameWithSanitizedColons(tag), toText(comment?.comment), yesOrNo(reimbursable !== false)],
            ...(isDetailed
                ? [
                      ...[yesOrNo(!!billable), toNumberCell(toStoredAmount(report, taxAmount)), cardName],
                      ...[getPostedDay(transaction) ?? '', reader.name(ownerID), ...describeReport(reader, report, words, getRecipientOfExpense(expense))],
                  ]
                : [report?.reportName ?? words.unreported]),
        ];
    });
    return writeCSV([heads, ...rows], locale);
}

/** A line for each report. */
export function writeReports(reader: Reader, reports: readonly Report[], query: Query): string {
    const words = readWords(reader);
    const totalCurrency = findGroupCurrency(reader, query);
    // Each expense is rounded for itself, as in the screen's total.
    const addWorth = (report: Report) =>
        reader
            .listExpenses([report], false)
            .reduce((sum, expense) => sum + toShare(reader.call.store, report, expense.transaction, getWorth(expense, totalCurrency, query)), 0);
    // Fourteen cells, as in the heads below. The total stands here twice: once as stored, in the
    // report's own currency, and once added up from its expenses in the currency of the file. The
    // number of expenses is no amount, so it becomes a number cell without `toNumberCell`.
    const rows = reports.map((report) => [
        ...[(report.created ?? '').slice(0, 10), reader.name(report.ownerAccountID), {number: String(report.transactionCount ?? 0)}],
        ...[toNumberCell(toStoredAmount(report, report.total ?? 0)), toNumberCell(getAmountDue(report)), report.currency ?? ''],
        toNumberCell(addWorth(report)),
        ...describeReport(reader, report, words),
    ]);
    const {date, from, expenses, total, reimbursable, currency} = words;
    const heads = [date, from, expenses, total, reimbursable, currency, `${total} (${totalCurrency})`, ...listReportHeads(words)];
    return writeCSV([heads, ...rows], readLocale(reader));
}
