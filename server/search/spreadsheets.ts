import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {toNumberCell, writeCSV} from '../files/csv';
import {getAmountDue, toStoredAmount} from '../records/moneyReports';
import {getCurrency, getDay, getMerchant, getPostedDay, getRecipientID, getSpent, toText} from './fields';
import {STATUS_NAMES} from './order';
import type {Expense, Reader} from './Reader';

const REPORT_HEADS = ['Report', 'Report ID', 'Status', 'Workspace', 'To', 'Submitted', 'Approved'];

const yesOrNo = (isSo: boolean) => (isSo ? 'yes' : 'no');

function describeReport(reader: Reader, report: Report | undefined): string[] {
    if (!report) {
        return ['', '', 'Unreported', '', '', '', ''];
    }
    const {reportName = '', reportID, statusNum = CONST.REPORT.STATUS_NUM.OPEN, policyID, policyName, submitted = '', approved = ''} = report;
    const workspace = (reader.role(policyID) ? reader.policy(policyID)?.name : policyName) ?? '';
    return [reportName, reportID, STATUS_NAMES[statusNum], workspace, reader.name(getRecipientID(report)), submitted.slice(0, 10), approved.slice(0, 10)];
}

/** A line for each expense. */
export function writeExpenses(reader: Reader, expenses: readonly Expense[]): string {
    const heads = ['Date', 'Merchant', 'Amount', 'Currency', 'Category', 'Tag', 'Description', 'Reimbursable', 'Billable', 'Tax', 'Card', 'Posted', 'From'];
    const rows = expenses.map((expense) => {
        const {transaction, report, ownerID} = expense;
        const {category = '', tag = '', comment, reimbursable, billable, taxAmount = 0, cardName = ''} = transaction;
        return [
            ...[getDay(transaction).slice(0, 10), getMerchant(transaction), toNumberCell(getSpent(expense)), getCurrency(transaction)],
            ...[category, tag, toText(comment?.comment), yesOrNo(reimbursable !== false), yesOrNo(!!billable)],
            ...[toNumberCell(toStoredAmount(report, taxAmount)), cardName, getPostedDay(transaction) ?? '', reader.name(ownerID)],
            ...describeReport(reader, report),
        ];
    });
    return writeCSV([[...heads, ...REPORT_HEADS], ...rows]);
}

/** A line for each report. */
export function writeReports(reader: Reader, reports: readonly Report[]): string {
    const rows = reports.map((report) => [
        ...[(report.created ?? '').slice(0, 10), reader.name(report.ownerAccountID), {number: String(report.transactionCount ?? 0)}],
        ...[toNumberCell(toStoredAmount(report, report.total ?? 0)), toNumberCell(getAmountDue(report)), report.currency ?? ''],
        ...describeReport(reader, report),
    ]);
    return writeCSV([['Date', 'From', 'Expenses', 'Total', 'Reimbursable', 'Currency', ...REPORT_HEADS], ...rows]);
}
