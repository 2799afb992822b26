import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Str} from '@/common/Str';
import type {Card, Maybe, Message, ReportAction, ReportActionName} from '@/types';
import {getOriginalMessage, getReportActionMessage, getWhisperedTo} from './accessors';
import {isActionableJoinRequest, isActionableWhisper, isMoneyRequestAction, isReportPreviewAction, isReportStep} from './kinds';

const {TYPE} = CONST.REPORT.ACTIONS;

/** What is shown although its text is gone: members coming and going, alerts and holds have none. */
const NEVER_DELETED: ReadonlySet<ReportActionName> = new Set([
    TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM,
    TYPE.ROOM_CHANGE_LOG.REMOVE_FROM_ROOM,
    TYPE.POLICY_CHANGE_LOG.INVITE_TO_ROOM,
    TYPE.POLICY_CHANGE_LOG.REMOVE_FROM_ROOM,
    TYPE.ACTIONABLE_MENTION_WHISPER,
    TYPE.ACTIONABLE_CARD_FRAUD_ALERT,
    TYPE.HOLD,
    TYPE.UNHOLD,
    TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED,
]);

export function isDeletedAction(action: Maybe<ReportAction>): boolean {
    if (!action || NEVER_DELETED.has(action.actionName)) {
        return false;
    }
    const message = getReportActionMessage(action);
    if (!message || message.html === '' || message.deleted) {
        return true;
    }
    return Array.isArray(action.message) && !!getOriginalMessage(action)?.deleted;
}

/** Deleted, and kept because people replied to it. */
export function isDeletedParentAction(action: Maybe<ReportAction>): boolean {
    return !!getReportActionMessage(action)?.isDeletedParentAction;
}

/** Somebody has deleted the message. Unlike `isDeletedAction` it is false for an event that never had a text. */
export function isMessageDeleted(action: Maybe<ReportAction>): boolean {
    const message = getReportActionMessage(action);
    return !!message?.isDeletedParentAction || !!message?.deleted || (action?.actionName === TYPE.ADD_COMMENT && isDeletedAction(action));
}

/** Only its author sees it, and the server knows nothing of it. */
export function isRefusedAction(action: Maybe<ReportAction>): boolean {
    return action?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && !isEmptyObject(action.errors ?? {});
}

/** The entry of a refused step stays in the history to show why, although nothing has happened. */
export function isRefusedStep(action: Maybe<ReportAction>): boolean {
    return isReportStep(action) && !isEmptyObject(action?.errors ?? {});
}

/** A card payment that the merchant has taken back. */
export function isReversedTransaction(action: Maybe<ReportAction>): boolean {
    return !!getReportActionMessage(action)?.isReversedTransaction;
}

export function isPendingRemove(action: Maybe<ReportAction>): boolean {
    return getReportActionMessage(action)?.moderationDecision?.decision === CONST.MODERATION.MODERATOR_DECISION_PENDING_REMOVE;
}

export function isPendingHide(action: Maybe<ReportAction>): boolean {
    return getReportActionMessage(action)?.moderationDecision?.decision === CONST.MODERATION.MODERATOR_DECISION_PENDING_HIDE;
}

export function isWhisperAction(action: Maybe<ReportAction>): boolean {
    return getWhisperedTo(action).length > 0;
}

export function isResolvedActionableWhisper(action: Maybe<ReportAction>): boolean {
    return isActionableWhisper(action) && !!getOriginalMessage(action)?.resolution;
}

/** A request to join a workspace that nobody has answered. */
export function isActionableJoinRequestPending(action: Maybe<ReportAction>): boolean {
    return isActionableJoinRequest(action) && !getOriginalMessage(action)?.choice;
}

/** Whether a thread with replies hangs from the action. */
export function isThreadParentMessage(action: Maybe<ReportAction>): boolean {
    return (action?.childType ?? CONST.REPORT.TYPE.CHAT) === CONST.REPORT.TYPE.CHAT && (action?.childVisibleActionCount ?? 0) > 0;
}

/** A preview or an expense is withheld when it says so itself, such as the preview of a report that is still being made. */
export function isVisiblePreviewOrMoneyRequest(action: Maybe<ReportAction>): boolean {
    return !(isReportPreviewAction(action) || isMoneyRequestAction(action)) || action.shouldShow !== false;
}

const ATTACHMENT_SOURCE = new RegExp(` ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="[^"]*"`, 'i');

/** Whether the piece is a file and nothing else. */
export function isReportMessageAttachment(message: Maybe<Message>): boolean {
    if (!message?.text || !message.html) {
        return false;
    }
    const hasAttachmentText = message.text === CONST.ATTACHMENT_MESSAGE_TEXT;
    if (message.translationKey) {
        return hasAttachmentText && message.translationKey === CONST.TRANSLATION_KEYS.ATTACHMENT;
    }
    return ATTACHMENT_SOURCE.test(message.html) && (hasAttachmentText || Str.isVideo(message.text));
}

export function isReportActionAttachment(action: Maybe<ReportAction>): boolean {
    return isReportMessageAttachment(getReportActionMessage(action));
}

export function isReportActionUnread(action: Maybe<ReportAction>, lastReadTime: string | undefined): boolean {
    return !!action && (lastReadTime ?? '') < action.created;
}

export function isCardActive(card: Maybe<Pick<Card, 'state'>>): boolean {
    return CONST.LEDGERRA_CARD.ACTIVE_STATES.some((state) => state === card?.state);
}

/** Whether a moderator hides the message, or removes it. One that nobody has flagged counts as approved. */
export function isHiddenByModerator(action: Maybe<ReportAction>): boolean {
    const {MODERATOR_DECISION_APPROVED, MODERATOR_DECISION_PENDING} = CONST.MODERATION;
    const decision = getReportActionMessage(action)?.moderationDecision?.decision ?? MODERATOR_DECISION_APPROVED;
    return decision !== MODERATOR_DECISION_APPROVED && decision !== MODERATOR_DECISION_PENDING;
}

/** Hidden until the reader asks for it. */
export function hasBeenFlagged(action: ReportAction): boolean {
    return isHiddenByModerator(action) && !isPendingRemove(action);
}
