/*
 * Turns the HTML of messages or of a private note into one flat list of viewer pages, and finds a
 * given file's place in that list. Messages are sorted and filtered first, then each one's HTML is
 * read into zero or more attachments that bear its ID as owner. The IDs made up here for files
 * without one are what lets the search tell two copies of a picture apart.
 */
import {CONST} from '@/CONST';
import {findAncestor} from '@/components/kit/basics/RenderHTML';
import {
    getReportActionHtml,
    getSortedReportActions,
    hasBeenFlagged,
    isMoneyRequestAction,
    isPendingRemove,
    shouldReportActionBeVisible,
} from '@/libs/model/ReportActionsUtils';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils';
import type {Maybe, Report, ReportAction, ReportActions} from '@/types';
import {findAttachmentNodes} from '../getAttachmentDetails';
import {readAttachment} from '../readAttachment';
import type {Attachment, AttachmentKind} from './types';

/**
 * A tag that is not listed leaves the kind undefined, and getAttachmentKind then goes by name and
 * type.
 */
const KIND_OF_TAG: Partial<Record<string, AttachmentKind>> = {img: 'image', video: 'video'};

function readAll(html: string | undefined, ownerID: string, isFlagged = false): Attachment[] {
    return findAttachmentNodes(html).flatMap((node, index) => {
        // A node without an ID gets one from its owner and its place: the second node of message 3
        // becomes "3_2". Places are counted before nodes without a source are dropped, so the
        // numbers may have gaps.
        const {source, fileName, attachmentID = `${ownerID}_${index + 1}`, ...rest} = readAttachment(node);
        const attachmentLink = findAncestor(node, 'a')?.attributes.href;
        return source
            ? [{...rest, attachmentID, source, file: {name: fileName}, attachmentLink, kind: KIND_OF_TAG[node.tagName], ownerID, hasBeenFlagged: isFlagged}]
            : [];
    });
}

type Sources = {
    report?: Maybe<Report>;
    isReportArchived?: boolean;
    privateNotes?: Report['privateNotes'];
    accountID?: number;
    parentReportAction?: Maybe<ReportAction>;
    reportActions?: Maybe<ReportActions>;
};

/** The files of a note, or of a chat with the message that it answers, oldest first. */
export function extractAttachments(
    type: string,
    {report, isReportArchived, privateNotes, accountID, parentReportAction, reportActions}: Sources,
): Attachment[] {
    // Without an accountID even a note takes the chat path below.
    if (type === CONST.ATTACHMENT_TYPE.NOTE && accountID) {
        return readAll(privateNotes?.[accountID]?.note, String(accountID));
    }
    const canWrite = canUserPerformWriteAction(report, isReportArchived);
    // The parent goes in front of the sorted actions but passes the same filter. Flagged messages
    // stay in and carry the flag to the viewer, while those pending removal drop out.
    return [...(parentReportAction ? [parentReportAction] : []), ...getSortedReportActions(Object.values(reportActions ?? {}))]
        .filter((action) => shouldReportActionBeVisible(action, action.reportActionID, canWrite) && !isMoneyRequestAction(action) && !isPendingRemove(action))
        .flatMap((action) => readAll(getReportActionHtml(action), action.reportActionID, hasBeenFlagged(action)));
}

/** One file may stand in a chat twice, and one that has just been uploaded has a new address. -1 when it is not there. */
export function findAttachment(attachments: readonly Attachment[], {source, attachmentID}: {source?: string; attachmentID?: string}): number {
    // From strictest to loosest. The last test needs a given ID, or a search without one would
    // match the first attachment that has none.
    const tests: Array<(attachment: Attachment) => boolean> = [
        (attachment) => attachment.source === source && attachment.attachmentID === attachmentID,
        (attachment) => attachment.source === source,
        (attachment) => !!attachmentID && attachment.attachmentID === attachmentID,
    ];
    // Each test searches the whole list before the next one counts, so an exact match at place 3
    // beats a match by source alone at place 1.
    return tests.map((test) => attachments.findIndex(test)).find((index) => index >= 0) ?? -1;
}
