/*
 * Words the move of an expense to or from a report. The destination decides the text if it is
 * known, and the origin is used only without it. With neither, the answer is undefined, which lets
 * the caller go on to other kinds of change.
 */
import type {Translate} from '@/languages';
import {isPolicyExpenseChat, isSelfDM} from '@/libs/model/ReportUtils/facts/kinds';
import {getRootParentReport} from '@/libs/model/ReportUtils/relations/ancestry';
import {getReportNameByKind} from '@/libs/model/ReportUtils/texts/nameOfKind';
import {buildReportNameFromParticipantNames, getPolicyExpenseChatName} from '@/libs/model/ReportUtils/texts/namesByKind';
import {getPolicyName} from '@/libs/model/ReportUtils/texts/policyName';
import type {Maybe, Report} from '@/types';

export {/** @deprecated Nothing uses this. It stays because its name is agreed. */ getMovedReportID} from '@/libs/model/ReportActionsUtils/facts/accessors';

/** For an expense that went into or out of the personal space. */
export function getForExpenseMovedFromSelfDM(translate: Translate, destination: Maybe<Report>): string {
    // The wording depends on the root above the destination, not on the destination itself, so a
    // report inside a chat is named after that chat.
    const report = getRootParentReport({report: destination});
    if (isSelfDM(report)) {
        return translate('iou.movedToPersonalSpace');
    }
    const reportName = isPolicyExpenseChat(report) ? getPolicyExpenseChatName({report}) : buildReportNameFromParticipantNames({report});
    // An empty workspace name becomes undefined. If the report has no name either, the general
    // text avoids a sentence with a gap.
    const workspaceName = getPolicyName({report, returnEmptyIfNotFound: true}) || undefined;
    return workspaceName || reportName ? translate('iou.movedFromPersonalSpace', {reportName, workspaceName}) : translate('iou.changedTheExpense');
}

export function getMovedFromOrToReportMessage(translate: Translate, movedFromReport: Maybe<Report>, movedToReport: Maybe<Report>): string | undefined {
    if (movedToReport) {
        return getForExpenseMovedFromSelfDM(translate, movedToReport);
    }
    return movedFromReport ? translate('iou.movedFromReport', {reportName: getReportNameByKind(movedFromReport)}) : undefined;
}
