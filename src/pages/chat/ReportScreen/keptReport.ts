/*
 * Builds a reduced copy of a report from a fixed list of fields, its ID and the archive mark,
 * which is stored apart in the name-value pairs. It bounds what the chat screen depends on.
 */
import {getReport, getReportNameValuePairs} from '@/libs/records/reports';
import type {Report, ReportNameValuePairs} from '@/types';

/**
 * A part that starts to read another field needs it listed here, or it finds nothing there. The
 * check against the report's keys turns a misspelt name into a type error.
 */
const KEPT_FIELDS = [
    'hasParentAccess',
    'lastReadTime',
    'policyID',
    'lastVisibleActionCreated',
    'statusNum',
    'stateNum',
    'writeCapability',
    'type',
    'errorFields',
    'parentReportID',
    'parentReportActionID',
    'chatType',
    'pendingFields',
    'isDeletedParentAction',
    'reportName',
    'description',
    'managerID',
    'debtorAccountID',
    'approvals',
    'total',
    'nonReimbursableTotal',
    'fieldList',
    'ownerAccountID',
    'currency',
    'unheldTotal',
    'unheldNonReimbursableTotal',
    'participants',
    'isWaitingOnBankAccount',
    'iouReportID',
    'isOwnPolicyExpenseChat',
    'isPinned',
    'chatReportID',
    'visibility',
    'oldPolicyName',
    'policyName',
    'lastMentionedTime',
    'avatarUrl',
    'permissions',
    'invoiceReceiver',
    'policyAvatar',
    'nextStep',
] as const satisfies ReadonlyArray<keyof Report>;

/**
 * The archive mark is added because a report doesn't carry it itself.
 */
export type KeptReport = Report & Pick<ReportNameValuePairs, 'private_isArchived'>;

/** What the screen's parts need of a report. A change of anything else draws none of them. */
export function getKeptReport(reportID: string): KeptReport | undefined {
    // An unknown ID gives undefined and not an object with empty fields, so callers can test for
    // the report itself.
    const report = getReport(reportID);
    return (
        report && {
            ...Object.fromEntries(KEPT_FIELDS.map((field) => [field, report[field]])),
            reportID: report.reportID,
            private_isArchived: getReportNameValuePairs(reportID)?.private_isArchived,
        }
    );
}
