/*
 * Reads single report actions: their kind, payload and message, and whether they count as deleted.
 * The checks for a kind go through isActionOfType and narrow the type, so a payload read after one
 * of them is typed to match. Every function accepts null or undefined in place of an action.
 */
import {CONST} from '@/CONST';
import type {Message, OriginalMessage, ReportAction, ReportActionName} from '@/types';

type MaybeAction = ReportAction | null | undefined;

const {TYPE} = CONST.REPORT.ACTIONS;

/** Tells the compiler too which payload the action has. */
export function isActionOfType<Name extends ReportActionName>(action: MaybeAction, ...names: Name[]): action is ReportAction<Name> {
    // No action, or no names, gives false.
    return !!action && names.some((name) => name === action.actionName);
}

export function getOriginalMessage<Name extends ReportActionName>(action: ReportAction<Name> | null | undefined): OriginalMessage<Name> | undefined {
    return action?.originalMessage;
}

/** The first piece of the message. */
export function getReportActionMessage(action: MaybeAction): Message | undefined {
    // An empty array gives undefined, which isDeletedAction takes as deleted.
    return Array.isArray(action?.message) ? action.message[0] : action?.message;
}

export function isMoneyRequestAction(action: MaybeAction): action is ReportAction<typeof TYPE.IOU> {
    return isActionOfType(action, TYPE.IOU);
}

export function isReportPreviewAction(action: MaybeAction): action is ReportAction<typeof TYPE.REPORT_PREVIEW> {
    return isActionOfType(action, TYPE.REPORT_PREVIEW);
}

export function isCreatedAction(action: MaybeAction): action is ReportAction<typeof TYPE.CREATED> {
    return isActionOfType(action, TYPE.CREATED);
}

/** Deleted, and kept because people replied to it. */
export function isDeletedParentAction(action: MaybeAction): boolean {
    return !!getReportActionMessage(action)?.isDeletedParentAction;
}

/** What is shown although its text is gone: members coming and going, alerts and holds have none. */
const NEVER_DELETED: readonly ReportActionName[] = [
    TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM,
    TYPE.ROOM_CHANGE_LOG.REMOVE_FROM_ROOM,
    TYPE.POLICY_CHANGE_LOG.INVITE_TO_ROOM,
    TYPE.POLICY_CHANGE_LOG.REMOVE_FROM_ROOM,
    TYPE.ACTIONABLE_MENTION_WHISPER,
    TYPE.ACTIONABLE_CARD_FRAUD_ALERT,
    TYPE.HOLD,
    TYPE.UNHOLD,
    TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED,
];

export function isDeletedAction(action: MaybeAction): boolean {
    // This comes first, because a missing message would otherwise make a hold count as deleted.
    if (action && NEVER_DELETED.includes(action.actionName)) {
        return false;
    }
    const message = getReportActionMessage(action);
    // No action at all also ends here, as it has no message. Only an empty string counts as
    // emptied; html that is undefined doesn't.
    if (!message || message.html === '' || message.deleted) {
        return true;
    }
    // A deletion time in the payload counts only if the message is a list; a single message object
    // is judged by the check above alone.
    return Array.isArray(action?.message) && !!getOriginalMessage(action)?.deleted;
}
