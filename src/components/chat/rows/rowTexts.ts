/*
 * Gathers the plain words and the picture that go with a report action. getSender settles whose
 * name and avatar to show, getRowText gives the words unless they have to stay hidden, and
 * getWhisperNotice and countReactions add the rest. getRowSentence joins these results, with the
 * state its caller hands over, into one sentence. This code keeps nothing between calls: reports
 * and people are looked up anew, so a text is as fresh as the call that made it.
 */
import {CONST} from '@/CONST';
import {getGap} from '@/common/joinTexts';
import {findAttachmentNodes} from '@/components/attachments/getAttachmentDetails';
import {readAttachment} from '@/components/attachments/readAttachment';
import {getNodeText} from '@/components/kit/basics/RenderHTML';
import {
    getReportActionHtml,
    getReportActionMessage,
    getWhisperedTo,
    hasBeenFlagged,
    isMessageDeleted,
    isPendingRemove,
    isReportActionAttachment,
    isReportPreviewAction,
} from '@/libs/model/ReportActionsUtils';
import {
    describeReportAction,
    getDisplayNameForParticipant,
    getReportActionActorAccountID,
    getWhisperDisplayNames,
    getWorkspaceIcon,
    isInvoiceRoom,
    shouldDisplayThreadReplies,
} from '@/libs/model/ReportUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import type {Icon, ReportAction, ReportActionReactions} from '@/types';

export type Sender = {
    name: string;
    icon: Pick<Icon, 'id' | 'type' | 'name'> & {source?: Icon['source']};
    /** Absent for a workspace. */
    accountID?: number;
    delegateAccountID?: number;
    /** The name of the person for whom a delegate acted. */
    onBehalfOf?: string;
};

/** Whose picture and name stand beside an action. */
export function getSender(action: ReportAction, reportID: string | undefined): Sender {
    const report = getReport(reportID);
    const isPreview = isReportPreviewAction(action);
    // The preview of an invoice speaks for the workspace. It returns before any account is looked
    // up, so neither accountID nor a delegate is set.
    if (isPreview && isInvoiceRoom(report)) {
        const icon = getWorkspaceIcon(report);
        return {name: icon.name ?? '', icon};
    }
    const accountID = getReportActionActorAccountID(action, isPreview ? getReport(action.childReportID) : report, report);
    // Of somebody whose details are not here, the message itself may tell.
    const written = accountID === action.actorAccountID ? {name: action.person?.[0]?.text, avatar: action.avatar} : {};
    // The details on record come first, then the name written in the action, then the word for a
    // hidden person. The lookup is told not to fall back to that word itself, or the written name
    // would not get its turn. An empty name moves on to the next choice too.
    const actorName = getDisplayNameForParticipant({accountID, shouldFallbackToHidden: false}) || written.name || translateLocal('common.hidden');
    // A delegate counts only if the account shown is the action's own actor and the delegate's
    // details are on record. Otherwise the actor is shown.
    const delegate = accountID === action.actorAccountID ? getPersonalDetail(action.delegateAccountID) : undefined;
    const name = delegate ? getDisplayNameForParticipant({accountID: delegate.accountID}) : actorName;
    const source = delegate ? delegate.avatar : getPersonalDetail(accountID)?.avatar || written.avatar;
    // Name and picture are the delegate's, but accountID stays the actor's. If Ben acts for Ada,
    // name is Ben's, accountID Ada's, delegateAccountID Ben's and onBehalfOf Ada's name.
    return {
        name,
        icon: {id: delegate?.accountID ?? accountID, type: CONST.ICON_TYPE_AVATAR, name, source},
        accountID,
        delegateAccountID: delegate?.accountID,
        onBehalfOf: delegate && actorName,
    };
}

function getFileNames(action: ReportAction): string {
    const names = findAttachmentNodes(getReportActionHtml(action)).map((node) => getNodeText(node).trim() || readAttachment(node).fileName);
    return names.filter(Boolean).join(', ') || translateLocal('common.attachment');
}

/** The words of an action as far as they may be shown unasked. */
export function getRowText(action: ReportAction, reportID: string | undefined, isRevealed = false): string {
    // This check comes before the one for attachments, so that the file name of a hidden
    // attachment stays hidden as well. Revealing lifts a flag, but not a pending removal.
    if (isPendingRemove(action) || (hasBeenFlagged(action) && !isRevealed)) {
        return translateLocal('parentReportAction.hiddenMessage');
    }
    return isReportActionAttachment(action) ? getFileNames(action) : describeReportAction(action, {report: getReport(reportID)}).text;
}

/** Empty for what everybody sees. */
export function getWhisperNotice(action: ReportAction): string {
    const whisperedTo = getWhisperedTo(action);
    if (whisperedTo.length === 0) {
        return '';
    }
    const [lead, names] = [translateLocal('reportActionContextMenu.onlyVisible'), getWhisperDisplayNames(formatPhoneNumber, whisperedTo) ?? ''];
    // Whatever gap getGap finds fitting is replaced by a no-break space, which keeps the first
    // name on the line of the words before it.
    return lead + (getGap(lead, names) && '\u00A0') + names;
}

export function countReactions(reactions: ReportActionReactions | undefined): number {
    const users = Object.values(reactions ?? {}).flatMap((reaction) => Object.values(reaction?.users ?? {}));
    // Skin tones are counted, not people: one user with two tones adds 2, and a reaction without
    // users adds 0.
    return users.flatMap((user) => Object.values(user?.skinTones ?? {})).filter(Boolean).length;
}

type RowState = {time: string; reactionCount: number; isRevealed: boolean; isOffline: boolean; isThreadReportParentAction: boolean};

/** What a screen reader says of a row: sender, text, time, reactions, replies, and its state in words. */
export function getRowSentence(action: ReportAction, reportID: string | undefined, state: RowState): string {
    const {name, onBehalfOf} = getSender(action, reportID);
    const isDeletion = action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    // The order here is the order of reading. A part that does not apply is false, undefined or
    // empty and is filtered out at the end, so no stray comma is left.
    const parts = [
        onBehalfOf ? `${name} ${translateLocal('delegate.onBehalfOfMessage', onBehalfOf)}` : name,
        getRowText(action, reportID, state.isRevealed),
        !isDeletion && !isMessageDeleted(action) && getReportActionMessage(action)?.isEdited && translateLocal('chatRows.edited'),
        state.time,
        getWhisperNotice(action),
        state.reactionCount > 0 && translateLocal('chatRows.reactions.count', {count: state.reactionCount}),
        shouldDisplayThreadReplies(action, state.isThreadReportParentAction) &&
            translateLocal('threads.replyCount', {count: action.childVisibleActionCount ?? 0}),
        state.isOffline && action.pendingAction && translateLocal(isDeletion ? 'chatRows.waitingToBeDeleted' : 'chatRows.waitingToBeSent'),
    ];
    return parts.filter(Boolean).join(', ');
}
