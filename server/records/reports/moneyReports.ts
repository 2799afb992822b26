import {CONST} from '@/CONST';
import {getCurrencyOptions, STORED_UNITS} from '@/common/currency';
import type {Policy, RefusalReason, Report, Transaction} from '@/types';
import type {RecordStore} from '../RecordStore';

const {STATUS_NUM, TYPE} = CONST.REPORT;

const REASONS = {
    [STATUS_NUM.OPEN]: CONST.REFUSAL_REASON.REPORT_OPEN,
    [STATUS_NUM.SUBMITTED]: CONST.REFUSAL_REASON.REPORT_SUBMITTED,
    [STATUS_NUM.CLOSED]: CONST.REFUSAL_REASON.REPORT_CLOSED,
    [STATUS_NUM.APPROVED]: CONST.REFUSAL_REASON.REPORT_APPROVED,
    [STATUS_NUM.REIMBURSED]: CONST.REFUSAL_REASON.REPORT_PAID,
};

/** What keeps a report that is no longer, or not yet, in the state that a step starts from. */
export function getReasonOfState({statusNum}: Report): RefusalReason {
    return REASONS[statusNum ?? STATUS_NUM.OPEN];
}

/** Money goes to workspaces in expense reports, and between people in IOU reports. */
export function isWorkspaceReport({type}: Report): boolean {
    return type === TYPE.EXPENSE || type === TYPE.INVOICE;
}

export function isMoneyReport(report: Report): boolean {
    return isWorkspaceReport(report) || report.type === TYPE.IOU;
}

/** The reports whose previews stand in a chat. */
export function listReportsOfChat(store: RecordStore, chatReportID: string): Report[] {
    const previews = store.actions.listNamed(chatReportID, CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW);
    return previews.flatMap(({childReportID}) => (childReportID ? (store.getReport(childReportID) ?? []) : []));
}

/** On workspace reports and on none, money is kept the other way round. It also turns a stored amount back. */
export function toStoredAmount(report: Report | undefined, amount: number): number {
    return report && !isWorkspaceReport(report) ? amount : 0 - amount;
}

/** With its stored sign. An edit holds also when it says 0. */
export function getStoredAmount({amount, modifiedAmount}: Pick<Transaction, 'amount' | 'modifiedAmount'>): number {
    return typeof modifiedAmount === 'number' ? modifiedAmount : Number(modifiedAmount || amount);
}

/** What an expense adds to its report, from an amount as it is stored. What the one who owes has paid for the other counts against the debt. */
export function toShare(store: RecordStore, report: Report | undefined, {transactionID}: Pick<Transaction, 'transactionID'>, stored: number): number {
    return report?.type === TYPE.IOU && store.getTransactionOwner(transactionID) !== report.ownerAccountID ? 0 - stored : stored;
}

/** What the one who spent the money gets back. Below zero it is they who owe. */
export function getAmountDue(report: Report): number {
    return toStoredAmount(report, (report.total ?? 0) - (report.nonReimbursableTotal ?? 0));
}

export function policyOf({store}: {store: RecordStore}, {policyID}: Report): Policy | undefined {
    return policyID ? store.getPolicy(policyID) : undefined;
}

/** In English, as the texts of the server's messages name it, unless a reader's language is given. */
export function formatMoney(hundredths: number, currency: string, locale = 'en'): string {
    return new Intl.NumberFormat(locale, getCurrencyOptions(currency)).format(hundredths / STORED_UNITS);
}

/** A sum as a number, without the currency's sign. */
export function formatNumber(hundredths: number, currency: string): string {
    return new Intl.NumberFormat('en', {...getCurrencyOptions(currency), style: 'decimal'}).format(hundredths / STORED_UNITS);
}
