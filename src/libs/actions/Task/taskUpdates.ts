import type {KorundUpdate, MergeInput} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, Report, ReportAction} from '@/types';

export function getAnnouncement(task: Maybe<Report>): ReportAction | undefined {
    return getReportAction(task?.parentReportID, task?.parentReportActionID);
}

/** An assignee need not be in the chat of their task. Then there is nothing to change, and no half record is made. */
export function changeAnnouncement(task: Maybe<Report>, change: MergeInput<ReportAction>, action: Maybe<ReportAction> = getAnnouncement(task)): KorundUpdate[] {
    return task?.parentReportID && action?.reportActionID ? [mergeActionUpdate(task.parentReportID, action.reportActionID, change)] : [];
}

export function changeParentReport(task: Maybe<Report>, change: MergeInput<Report>): KorundUpdate[] {
    const parent = getReport(task?.parentReportID);
    return parent ? [mergeReportUpdate(parent.reportID, change)] : [];
}

/** A line in a task's history with what it changes. When it is refused the changes are taken back, and the line stays with the reason. */
export function buildHistoryEntry(
    taskReportID: string,
    action: ReportAction,
    changes: KorundUpdate[],
    errorKey: PlainTranslationKey = 'task.messages.error',
): UpdateLists {
    const {reportActionID} = action;
    return {
        optimisticData: [...changes, mergeActionUpdate(taskReportID, reportActionID, action)],
        successData: [mergeActionUpdate(taskReportID, reportActionID, {pendingAction: null})],
        failureData: [
            ...buildFailureUpdates(changes),
            mergeActionUpdate(taskReportID, reportActionID, {errors: getMicroSecondKorundErrorWithTranslationKey(errorKey)}),
        ],
    };
}

/** What a task says of its last message once the user has added this line. */
export function describeLastEntry({created, actorAccountID}: ReportAction, lastMessageText: string): Partial<Report> {
    return {lastVisibleActionCreated: created, lastMessageText, lastActorAccountID: actorAccountID, lastReadTime: created};
}
