import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {getOneTransactionThreadReportID, isDeletedAction} from '@/libs/model/ReportActionsUtils';
import type {Errors, Report, ReportAction, ReportActions, TransactionViolations} from '@/types';
import {isUnreadWithMention} from './unread';

type GenerateReportAttributesInput = {
    report: Report | undefined;
    chatReport: Report | undefined;
    reportActions: Collection<ReportActions> | undefined;
    transactionViolations: Collection<TransactionViolations> | undefined;
    isReportArchived?: boolean;
};

/** Something in the report waits for the current user: they were mentioned, or an expense report in it is theirs to approve or pay. */
export function requiresAttentionFromCurrentUser(report: Report | undefined, _parentReportAction?: ReportAction, isReportArchived = false): boolean {
    return !!report && !isReportArchived && (isUnreadWithMention(report) || !!report.hasOutstandingChildRequest);
}

/** The errors of the report itself and of what was written in it. */
export function getAllReportErrors(report: Report | undefined, reportActions: ReportActions | undefined): Errors {
    const ofActions = Object.values(reportActions ?? {}).flatMap((action) => (action && !isDeletedAction(action) && action.errors ? [action.errors] : []));
    return Object.assign({}, ...Object.values(report?.errorFields ?? {}), ...ofActions);
}

/** What the list of chats has to know of a report. */
export function generateReportAttributes({report, chatReport, reportActions, isReportArchived = false}: GenerateReportAttributesInput) {
    const actionsOf = (reportID: string | undefined) => (reportID ? reportActions?.[memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID)] : undefined);
    const ownActions = actionsOf(report?.reportID);
    const parentReportAction = report?.parentReportActionID ? actionsOf(report.parentReportID)?.[report.parentReportActionID] : undefined;
    const reportErrors = getAllReportErrors(report, ownActions);
    return {
        reportErrors,
        hasErrors: Object.keys(reportErrors).length > 0,
        oneTransactionThreadReportID: getOneTransactionThreadReportID(report, chatReport, ownActions),
        parentReportAction,
        requiresAttention: requiresAttentionFromCurrentUser(report, parentReportAction, isReportArchived),
    };
}
