import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {toNumberCell, writeCSV} from '../files/csv';
import {getAmountDue, toStoredAmount} from '../records/reports/moneyReports';
import {getWords, type Words} from '../words';
import {getCurrency, getDay, getMerchant, getPostedDay, getRecipientID, getSpent, toText} from './fields';
import type {Expense, Reader} from './Reader';

const {STATUS_NUM} = CONST.REPORT;

export const STATUS_WORDS = {
    [STATUS_NUM.OPEN]: 'draft',
    [STATUS_NUM.SUBMITTED]: 'outstanding',
    [STATUS_NUM.CLOSED]: 'done',
    [STATUS_NUM.APPROVED]: 'approved',
    [STATUS_NUM.REIMBURSED]: 'paid',
} as const;

type SheetWords = Words['sheet'];

const readWords = ({call: {store, accountID}}: Reader): SheetWords => getWords(store, accountID).sheet;

const listReportHeads = ({report, reportID, status, workspace, to, submitted, approved}: SheetWords) => [
    report,
    reportID,
    status,
    workspace,
    to,
    submitted,
    approved,
];

function describeReport(reader: Reader, report: Report | undefined, words: SheetWords): string[] {
    if (!report) {
        return ['', '', words.unreported, '', '', '', ''];
    }
    const {reportName = '', reportID, statusNum = STATUS_NUM.OPEN, policyID, policyName, submitted = '', approved = ''} = report;
    const workspace = (reader.role(policyID) ? reader.policy(policyID)?.name : policyName) ?? '';
    const status = words[STATUS_WORDS[statusNum]];
    return [reportName, reportID, status, workspace, reader.name(getRecipientID(report)), submitted.slice(0, 10), approved.slice(0, 10)];
}

/** A line for each expense. */
export function writeExpenses(reader: Reader, expenses: readonly Expense[]): string {
    const words = readWords(reader);
    const yesOrNo = (isSo: boolean) => (isSo ? words.yes : words.no);
    const heads = [
        ...[words.date, words.merchant, words.amount, words.currency, words.category, words.tag, words.description, words.reimbursable, words.billable],
        ...[words.tax, words.card, words.posted, words.from],
    ];
    const rows = expenses.map((expense) => {
        const {transaction, report, ownerID} = expense;
        const {category = '', tag = '', comment, reimbursable, billable, taxAmount = 0, cardName = ''} = transaction;
        return [
            ...[getDay(transaction).slice(0, 10), getMerchant(transaction), toNumberCell(getSpent(expense)), getCurrency(transaction)],
            ...[category, tag, toText(comment?.comment), yesOrNo(reimbursable !== false), yesOrNo(!!billable)],
            ...[toNumberCell(toStoredAmount(report, taxAmount)), cardName, getPostedDay(transaction) ?? '', reader.name(ownerID)],
            ...describeReport(reader, report, words),
        ];
    });
    return writeCSV([[...heads, ...listReportHeads(words)], ...rows]);
}

/** A line for each report. */
export function writeReports(reader: Reader, reports: readonly Report[]): string {
    const words = readWords(reader);
    const rows = reports.map((report) => [
        ...[(report.created ?? '').slice(0, 10), reader.name(report.ownerAccountID), {number: String(report.transactionCount ?? 0)}],
        ...[toNumberCell(toStoredAmount(report, report.total ?? 0)), toNumberCell(getAmountDue(report)), report.currency ?? ''],
        ...describeReport(reader, report, words),
    ]);
    const {date, from, expenses, total, reimbursable, currency} = words;
    return writeCSV([[date, from, expenses, total, reimbursable, currency, ...listReportHeads(words)], ...rows]);
}
