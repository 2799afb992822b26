import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {isMessageDeleted} from '@/libs/model/ReportActionsUtils';
import {getMember} from '@/libs/records/getMember';
import {getReportAction} from '@/libs/records/reportActions';
import {translateLocal} from '@/libs/text/Localize';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import {Growl} from '@/libs/ui/Growl';
import {joinWords} from './drafts';

const {REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;

const editsOfDeleted = Korund.computeEach(REPORT_ACTIONS_DRAFTS, (drafts, reportID) => {
    const deletedIDs = Object.keys(drafts).filter((reportActionID) => isMessageDeleted(getReportAction(reportID, reportActionID)));
    return deletedIDs.length ? deletedIDs : undefined;
});

function moveEdits(reportID: string, reportActionIDs: readonly string[]): void {
    const drafts = getMember(REPORT_ACTIONS_DRAFTS, reportID);
    const typed = joinWords(reportActionIDs.map((reportActionID) => (drafts?.[reportActionID]?.isTyped ? drafts[reportActionID].message : undefined)));
    const removal = Object.fromEntries(reportActionIDs.map((reportActionID) => [reportActionID, null]));
    const message = joinWords([getMember(REPORT_DRAFT_COMMENT, reportID), typed]);
    Korund.update([
        mergeUpdate(memberKey(REPORT_ACTIONS_DRAFTS, reportID), removal),
        ...(typed ? [setUpdate(memberKey(REPORT_DRAFT_COMMENT, reportID), message)] : []),
    ]);
    if (typed) {
        Growl.show(translateLocal('composer.editedMessageWasDeleted'), CONST.GROWL.WARNING);
        ComposerFocusController.takeLostFocus();
    }
}

/** The row of a message that somebody deletes goes, and its editor with it. What was typed there goes on in the composer of the chat. */
export function followEditsOfDeleted(): void {
    editsOfDeleted.subscribe((changes) => {
        for (const [reportID, reportActionIDs] of changes) {
            if (reportActionIDs) {
                moveEdits(reportID, reportActionIDs);
            }
        }
    });
}
