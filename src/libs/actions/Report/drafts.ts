import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, memberKey, setUpdate} from '@/korund';
import {buildOptimisticChatReport, getOriginalReportID} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getMember} from '@/libs/records/getMember';
import type {Maybe, Report, ReportAction, ReportActionDrafts} from '@/types';

const {REPORT_ACTIONS_DRAFTS, REPORT_DRAFT, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;

/** Keeps what has been typed and not sent. An empty text is no draft. */
export function saveReportDraftComment(reportID: string, text: Maybe<string>, callback?: () => void): void {
    isSaved(Korund.set(memberKey(REPORT_DRAFT_COMMENT, reportID), text || null)).then(() => callback?.());
}

/** Several texts as one that can be sent. */
export const joinWords = (texts: ReadonlyArray<string | undefined>): string => texts.filter((text) => text?.trim()).join('\n\n');

/** What has been begun in one composer goes on in another, above what stands there: somebody may be writing at its end. */
export function moveReportDraftComment(fromReportID: string, toReportID: string): void {
    const draft = getMember(REPORT_DRAFT_COMMENT, fromReportID);
    if (draft) {
        Korund.update([
            setUpdate(memberKey(REPORT_DRAFT_COMMENT, toReportID), joinWords([draft, getMember(REPORT_DRAFT_COMMENT, toReportID)])),
            setUpdate(memberKey(REPORT_DRAFT_COMMENT, fromReportID), null),
        ]);
    }
}

function setActionDraft(reportID: string | undefined, reportAction: ReportAction, draft: ReportActionDrafts[string] | null): void {
    const originalReportID = getOriginalReportID(reportID, reportAction);
    if (originalReportID) {
        Korund.merge(memberKey(REPORT_ACTIONS_DRAFTS, originalReportID), {[reportAction.reportActionID]: draft});
    }
}

/**
 * A comment with a draft shows its editor, also when the text is empty.
 *
 * @param isTyped it is not just the text of the comment, so it must not get lost
 */
export function saveReportActionDraft(reportID: string | undefined, reportAction: ReportAction, markdown: string, isTyped = false): void {
    setActionDraft(reportID, reportAction, {message: markdown, isTyped, ...(!isTyped && {original: markdown})});
}

export function deleteReportActionDraft(reportID: string | undefined, reportAction: ReportAction): void {
    setActionDraft(reportID, reportAction, null);
}

/** The chat with somebody as it would be. Nothing is stored. */
export function getOptimisticChatReport(accountID: number): Report {
    return buildOptimisticChatReport({participantList: [accountID, getCurrentUserAccountID()]});
}

/** Keeps a chat that is made only when something is sent to it. */
export async function saveReportDraft(reportID: string, report: Report): Promise<void> {
    await isSaved(Korund.set(memberKey(REPORT_DRAFT, reportID), report));
}
