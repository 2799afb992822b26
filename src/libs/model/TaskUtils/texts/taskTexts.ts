/*
 * Words the title of a task, the message that announces it and the lines of its history. Titles
 * are stored as HTML and leave here as plain text or Markdown. The announcement builds on the
 * title and falls back to the name that the announcing action carries.
 */
import {CONST} from '@/CONST';
import {shortenMentions} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {getReportActionHtml} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getReportActionText} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Report, ReportAction} from '@/types';

const {TYPE} = CONST.REPORT.ACTIONS;

/** @param fallbackTitle HTML, like a task's own title */
export function getTaskTitleFromReport(taskReport: Maybe<Report>, fallbackTitle = '', shouldReturnMarkdown = false): string {
    // The name counts only on a report that has an ID. An empty name also gives way to the
    // fallback.
    const title = (taskReport?.reportID && taskReport.reportName) || fallbackTitle;
    // Trimming and shortening of mentions belong to the plain text; the Markdown is returned as
    // converted.
    return shouldReturnMarkdown ? Parser.htmlToMarkdown(title) : shortenMentions(Parser.htmlToText(title).trim());
}

export const getTaskTitle = getTaskTitleFromReport;

export function getTaskCreatedMessage(action: Maybe<ReportAction>, taskReport: Maybe<Report>, shouldReturnMarkdown = false): string {
    const title = getTaskTitle(taskReport, action?.childReportName, shouldReturnMarkdown);
    // No title from either source means no message at all, so callers must expect an empty string.
    return title ? translateLocal('task.messages.created', {title}) : '';
}

/** A line of a task's history. Only an edit has markup. */
export function getTaskReportActionMessage(action: Maybe<ReportAction>): {text: string; html?: string} {
    switch (action?.actionName) {
        case TYPE.TASK_COMPLETED:
            return {text: translateLocal('task.messages.completed')};
        case TYPE.TASK_CANCELLED:
            return {text: translateLocal('task.messages.canceled')};
        case TYPE.TASK_REOPENED:
            return {text: translateLocal('task.messages.reopened')};
        case TYPE.TASK_EDITED:
            // An edit without readable text still gets a general line, while the HTML is passed on
            // as it is.
            return {text: getReportActionText(action) || translateLocal('reportEvents.editedTask'), html: getReportActionHtml(action)};
        default:
            return {text: translateLocal('task.task')};
    }
}
