/*
 * Builds report actions on the client for what happens to an expense or card: holds, rejections,
 * dismissed violations, edits, detached receipts, a card assignment. Each builder spreads a frame
 * first and then lays its own name, payload and message over it, so a field set later replaces the
 * frame's. The simple events share one helper, while the others spell out their fields. Nothing is
 * stored here: the caller gets a plain object, with the user and the wording read at the moment of
 * the call.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {getAccountIDsByLogins} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {getDismissedViolationMessageText} from '@/libs/model/ReportActionsUtils/texts/events';
import {getDefaultAvatarURL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {addMillisecondsFromDateTime, getDBTime} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, OriginalMessage, Report, ReportAction, ReportActionName} from '@/types';
import {getModifiedExpenseOriginalMessage} from '../relations/transactionDetails';
import {buildActionFrame, buildPerson} from './actionFrame';
import {buildCommentFragment, buildDelegatedEventFrame, buildEventFrame, buildTextFragment} from './eventFrame';

const {TYPE} = CONST.REPORT.ACTIONS;

/**
 * Indexing this with a key, as in Type['HOLD'], gives the exact action name, which ties each
 * builder's return type to the payload of that action.
 */
type Type = typeof TYPE;

/**
 * Name is generic so that the literal passed in survives in the result. Typed as plain
 * ReportActionName it would widen, and the result would no longer fit the specific ReportAction of
 * the callers. The text is translated here and stored as words, so a later change of language does
 * not reword it.
 */
function buildEvent<Name extends ReportActionName>(actionName: Name, key: PlainTranslationKey, created: string | undefined) {
    return {...buildEventFrame(created), actionName, message: [buildTextFragment(translateLocal(key))]};
}

export function buildOptimisticHoldReportAction(created?: string): ReportAction<Type['HOLD']> {
    return buildEvent(TYPE.HOLD, 'iou.heldExpense', created);
}

export function buildOptimisticUnHoldReportAction(created?: string): ReportAction<Type['UNHOLD']> {
    const action = buildEvent(TYPE.UNHOLD, 'iou.unheldExpense', created);
    // The frame's person entries are copied with a new style instead of being changed in place;
    // their other fields stay.
    return {...action, person: action.person.map((name) => ({...name, style: 'normal'}))};
}

export function buildOptimisticRejectReportAction(created?: string): ReportAction<Type['REJECTEDTRANSACTION_THREAD']> {
    return buildEvent(TYPE.REJECTEDTRANSACTION_THREAD, 'iou.reject.reportActions.rejectedExpense', created);
}

export function buildOptimisticMarkedAsResolvedReportAction(created?: string): ReportAction<Type['REJECTED_TRANSACTION_MARKASRESOLVED']> {
    return buildEvent(TYPE.REJECTED_TRANSACTION_MARKASRESOLVED, 'iou.reject.reportActions.markedAsResolved', created);
}

/** The reason for a hold. The caller has made it markup already, if it is to be any. */
export function buildOptimisticHoldReportActionComment(comment: string, created?: string): ReportAction<Type['ADD_COMMENT']> {
    return {...buildEventFrame(created), actionName: TYPE.ADD_COMMENT, message: [buildCommentFragment(comment, comment)]};
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const buildOptimisticRejectReportActionComment = buildOptimisticHoldReportActionComment;

export function buildOptimisticDismissedViolationReportAction(
    dismissal: OriginalMessage<Type['DISMISSED_VIOLATION']>,
): ReportAction<Type['DISMISSED_VIOLATION']> {
    // This starts from buildActionFrame, not buildEventFrame, so automatic is not forced to false
    // here. Payload and text both come from the same dismissal and cannot disagree.
    return {
        ...buildActionFrame(),
        actionName: TYPE.DISMISSED_VIOLATION,
        originalMessage: dismissal,
        message: [buildTextFragment(getDismissedViolationMessageText(dismissal))],
    };
}

export function buildOptimisticResolvedDuplicatesReportAction(): ReportAction<Type['RESOLVED_DUPLICATES']> {
    return {...buildActionFrame(), actionName: TYPE.RESOLVED_DUPLICATES, message: [buildTextFragment(translateLocal('violations.resolvedDuplicates'))]};
}

/**
 * A function, not a constant, so that the user is read at each call rather than once on import.
 * Without a display name the account ID stands in: account 42 gives '42'.
 */
const buildPersonFromDetails = () => buildPerson(getCurrentUserPersonalDetails()?.displayName ?? String(getCurrentUserAccountID()));

/** The message is worded from the payload when it is shown. */
export function buildOptimisticModifiedExpenseReportAction(
    thread: Maybe<Report>,
    ...change: Parameters<typeof getModifiedExpenseOriginalMessage>
): ReportAction<Type['MODIFIED_EXPENSE']> {
    // The person must follow the spread, or the frame's own would win. The rest parameter takes
    // its types from getModifiedExpenseOriginalMessage, so a change to that signature reaches the
    // callers of this builder too.
    return {
        ...buildDelegatedEventFrame(),
        actionName: TYPE.MODIFIED_EXPENSE,
        person: buildPersonFromDetails(),
        isAttachmentOnly: false,
        reportID: thread?.reportID,
        originalMessage: getModifiedExpenseOriginalMessage(...change),
        message: [buildTextFragment('You', 'strong')],
    };
}

export function buildOptimisticDetachReceipt(
    reportID: string | undefined,
    transactionID: string,
    merchant: string = CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
): ReportAction<Type['MANAGER_DETACH_RECEIPT']> {
    // The merchant goes unescaped into the payload and the text, while buildCommentFragment
    // derives the html from the text through escapeText. Don't pass ready markup as the merchant.
    return {
        ...buildEventFrame(),
        actionName: TYPE.MANAGER_DETACH_RECEIPT,
        person: buildPersonFromDetails(),
        isAttachmentOnly: false,
        reportID,
        originalMessage: {transactionID, merchant},
        message: [{...buildCommentFragment(`detached a receipt from expense '${merchant}'`), whisperedTo: []}],
    };
}

/** The assistant asks what to do with a tracked expense. A millisecond later than now, so that it follows the expense. */
export function buildOptimisticActionableTrackExpenseWhisper(
    _expenseAction: Maybe<ReportAction>,
    transactionID: string,
): ReportAction<Type['ACTIONABLE_TRACK_EXPENSE_WHISPER']> {
    // Read once and used three times, so that the frame, the action's lastModified and the payload
    // agree. At 10:00:00.000 all three say 10:00:00.001.
    const created = addMillisecondsFromDateTime(getDBTime(), 1);
    // The lookup works on lists, so one login goes in and the first result is taken. If the list
    // is empty, accountID is undefined, both as the actor and for the avatar.
    const [accountID] = getAccountIDsByLogins([CONST.EMAIL.DOVETTA]);
    return {
        ...buildActionFrame(created),
        actionName: TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER,
        actorAccountID: accountID,
        person: [{text: CONST.DISPLAY_NAME.LEDGERRA_DOVETTA, type: CONST.REPORT.MESSAGE.TYPE.TEXT}],
        avatar: getDefaultAvatarURL({accountID, accountEmail: CONST.EMAIL.DOVETTA}),
        lastModified: created,
        originalMessage: {lastModified: created, transactionID},
        message: [{...buildCommentFragment(CONST.ACTIONABLE_TRACK_EXPENSE_WHISPER_MESSAGE), whisperedTo: []}],
    };
}

/** The card gets its ID from the server. */
export function buildOptimisticCardAssignedReportAction(assigneeAccountID: number): ReportAction<Type['CARD_ASSIGNED']> {
    // The -1 only fills the field until the real ID is known, so don't look up a card by it.
    return {...buildActionFrame(), actionName: TYPE.CARD_ASSIGNED, originalMessage: {assigneeAccountID, cardID: -1}, message: [buildCommentFragment('')]};
}
