/*
 * Finds the action that stands for a report in a list row, and judges whether the report knows of
 * a later message than the stored ones. The first answer comes from the report's actions merged
 * with those of its one-expense thread, taking the newest that passes the filter. The second takes
 * that action as its argument, so the pick comes first.
 */
import {CONST} from '@/CONST';
import {isActionableMentionWhisper, isCreatedAction, isMoneyRequestAction, isReportPreviewAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {withDEWRoutedActionsArray} from '@/libs/model/ReportActionsUtils/facts/routedActions';
import {isRefusedStep, isWhisperAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {getCombinedReportActions, getOneTransactionThreadReportID} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {shouldReportActionBeVisible} from '@/libs/model/ReportActionsUtils/relations/visibility';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils/rights/chats';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report, ReportAction} from '@/types';

/**
 * A whisper is passed over unless one of these tests accepts it. Other actions skip this list.
 */
const WHISPERS_WITH_PREVIEW = [isReportPreviewAction, isMoneyRequestAction, isActionableMentionWhisper];

/** A report with one expense is shown together with that expense's thread. */
function listShownActions(report: Report): readonly ReportAction[] {
    const stored = getAllReportActions(report.reportID);
    const threadID = getOneTransactionThreadReportID(report, getReport(report.chatReportID), stored);
    return getCombinedReportActions(withDEWRoutedActionsArray(Object.values(stored)), threadID, Object.values(getAllReportActions(threadID)), report.reportID);
}

/** The action that a report's row tells of. */
export function getPreviewedAction(report: Maybe<Report>, isReportArchived = isReportIDArchived(report?.reportID)): ReportAction | undefined {
    if (!report?.reportID) {
        return undefined;
    }
    // Visibility depends on the right to write, which in turn depends on the archived state,
    // looked up by ID when the caller leaves it undefined.
    const canWrite = canUserPerformWriteAction(report, isReportArchived);
    return findNewestAction(
        listShownActions(report),
        (action) =>
            !isCreatedAction(action) &&
            !isRefusedStep(action) &&
            action.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE &&
            (!isWhisperAction(action) || WHISPERS_WITH_PREVIEW.some((test) => test(action))) &&
            shouldReportActionBeVisible(action, action.reportActionID, canWrite),
    );
}

/** The report tells of a message that is newer than all that the device has of it. */
export function isLastMessageMissing(report: Report, previewed: ReportAction): boolean {
    // With no time the comparison is against an empty string, which no text sorts before, so the
    // result is false.
    const time = report.lastVisibleActionCreated ?? '';
    // The previewed action may come from the expense's thread, so it is compared apart from the
    // report's own actions. An action created exactly at that time counts as present.
    return !!report.lastMessageText && previewed.created < time && Object.values(getAllReportActions(report.reportID)).every(({created}) => created < time);
}
