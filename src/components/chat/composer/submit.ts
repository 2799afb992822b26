/*
 * Carries out what the user does from a composer: sending text, sending files, and editing the
 * latest comment. Each function first finds the report that the comments really belong to, which
 * can differ from the one on screen, and hands both on where both are needed. Ancestors, timezone
 * and actions are read at the time of the call.
 */
import {CONST} from '@/CONST';
import {addAttachmentWithComment, addComment, emitReportEvent, saveReportActionDraft} from '@/libs/actions/Report';
import {findNewestAction, getOneTransactionThreadReport, getReportActionHtml, isActionOfType, listActions} from '@/libs/model/ReportActionsUtils';
import {canEditReportAction, getAncestors} from '@/libs/model/ReportUtils';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {Parser} from '@/libs/text/Parser';
import type {FileObject} from '@/types';

/** A report with a single expense shows that expense's thread, and comments go there. */
function getCommentedReportID(reportID: string): string {
    // Any other report is its own target.
    return getOneTransactionThreadReport(getReport(reportID))?.reportID ?? reportID;
}

/**
 * The ancestors are those of the target, not of the report on screen.
 */
export function submitComment(reportID: string, text: string): void {
    const targetID = getCommentedReportID(reportID);
    addComment(targetID, reportID, getAncestors(getReport(targetID)), text, getCurrentUserPersonalDetails()?.timezone);
}

export function submitFiles(reportID: string, files: FileObject[], text: string): void {
    const targetID = getCommentedReportID(reportID);
    addAttachmentWithComment(targetID, reportID, getAncestors(getReport(targetID)), files, text, getCurrentUserPersonalDetails()?.timezone, true);
}

/** Opens the editor in the row of the newest comment that the user may edit. */
export function editLastComment(reportID: string): void {
    // The set keeps the actions from being listed twice when both IDs are the same. Report 7
    // without a thread gives only its own actions, and with thread 9 it gives those of both.
    const actions = [...new Set([reportID, getCommentedReportID(reportID)])].flatMap((id) => listActions(getAllReportActions(id)));
    const last = findNewestAction(actions, (action) => isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) && canEditReportAction(action));
    // When no comment qualifies, nothing happens.
    if (last) {
        // The draft is saved before the event is emitted, so that it is there when a listener
        // reacts. It is turned back into Markdown, since the comment is kept as HTML. Draft and
        // event both name the report on screen, even if the comment lies in the thread.
        saveReportActionDraft(reportID, last, Parser.htmlToMarkdown(getReportActionHtml(last)));
        emitReportEvent('editReportAction_', reportID, last.reportActionID);
    }
}
