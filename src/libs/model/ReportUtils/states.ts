/*
 * Answers where a report stands from its state and status numbers, and whether it is archived from
 * a flag kept outside it. A missing report is neither open, processing nor settled.
 */
import {CONST} from '@/CONST';
import type {Report, ReportNameValuePairs} from '@/types';
import {isExpenseReport, isMoneyRequestReport} from './kinds';

type MaybeReport = Report | null | undefined;

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

export function isOpenReport(report: MaybeReport): boolean {
    // Both numbers have to match. A missing report fails the first comparison, so the second never
    // reads from null.
    return report?.stateNum === STATE_NUM.OPEN && report.statusNum === STATUS_NUM.OPEN;
}

export function isOpenExpenseReport(report: MaybeReport): boolean {
    return isExpenseReport(report) && isOpenReport(report);
}

/** Submitted, and waiting for approval. */
export function isProcessingReport(report: MaybeReport): boolean {
    return report?.stateNum === STATE_NUM.SUBMITTED && report.statusNum === STATUS_NUM.SUBMITTED;
}

/** Paid. */
export function isSettled(report: MaybeReport): boolean {
    // The status alone decides, whatever the state number is.
    return report?.statusNum === STATUS_NUM.REIMBURSED;
}

export function isArchivedReport(nameValuePairs: Pick<ReportNameValuePairs, 'private_isArchived'> | null | undefined): boolean {
    return !!nameValuePairs?.private_isArchived;
}

/** Expense reports are never left for good: whoever archives their chat still has to settle them. */
export function isArchivedNonExpenseReport(report: MaybeReport, isArchived = false): boolean {
    // The caller supplies the flag. Left out, it makes the answer false for any report.
    return isArchived && !isMoneyRequestReport(report);
}
