import {CONST} from '@/CONST';
import type {Collection} from '@/korund/types';
import type {Maybe, Report} from '@/types';
import {isExpenseReport} from './kinds';
import {isReportPendingDeletion} from './states';

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** What decides whether a report is an empty one. Unlike the report, it stays the same when a message arrives. */
export type ReportEmptyStateSummary = Pick<
    Report,
    | 'reportID'
    | 'policyID'
    | 'ownerAccountID'
    | 'type'
    | 'stateNum'
    | 'statusNum'
    | 'total'
    | 'nonReimbursableTotal'
    | 'pendingAction'
    | 'pendingFields'
    | 'errors'
>;

export type ReportsOrSummaries = Maybe<Collection<Report> | ReadonlyArray<Maybe<ReportEmptyStateSummary>>>;

export function toReportEmptyStateSummary(report: Maybe<ReportEmptyStateSummary>): ReportEmptyStateSummary | undefined {
    if (!report) {
        return undefined;
    }
    const {reportID, policyID, ownerAccountID, type, stateNum, statusNum, total, nonReimbursableTotal, pendingAction, pendingFields, errors} = report;
    return {
        reportID,
        policyID,
        ownerAccountID,
        type,
        stateNum,
        statusNum,
        total,
        nonReimbursableTotal,
        pendingAction: pendingAction ?? undefined,
        pendingFields,
        errors: errors ?? undefined,
    };
}

export function getReportSummariesForEmptyCheck(reports: ReportsOrSummaries): ReportEmptyStateSummary[] {
    return Object.values<Maybe<ReportEmptyStateSummary>>(reports ?? {}).flatMap((report) => toReportEmptyStateSummary(report) ?? []);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const reportSummariesKorundSelector = getReportSummariesForEmptyCheck;

/** A sound expense report of this account that nobody has approved yet. */
export function isUnfinishedReportOf(summary: ReportEmptyStateSummary, accountID: number): boolean {
    return (
        !!summary.reportID &&
        !!summary.policyID &&
        summary.ownerAccountID === accountID &&
        !isReportPendingDeletion(summary) &&
        !summary.errors &&
        isExpenseReport(summary) &&
        (summary.stateNum ?? STATE_NUM.OPEN) <= STATE_NUM.SUBMITTED &&
        (summary.statusNum ?? STATUS_NUM.OPEN) <= STATUS_NUM.SUBMITTED
    );
}
