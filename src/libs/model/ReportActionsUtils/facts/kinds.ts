import {CONST} from '@/CONST';
import type {Maybe, ReportAction, ReportActionName} from '@/types';
import {getOriginalMessageOfType, getReportActionMessage} from './accessors';

const {TYPE} = CONST.REPORT.ACTIONS;
const {POLICY_CHANGE_LOG, ROOM_CHANGE_LOG} = TYPE;
const {REPORT_ACTION_TYPE} = CONST.IOU;

/** A test for some names, which tells the compiler too which payload the action has. */
function testOf<Name extends ReportActionName>(...names: Name[]) {
    const allowed = new Set<ReportActionName>(names);
    return (action: Maybe<ReportAction>): action is ReportAction<Name> => !!action && allowed.has(action.actionName);
}

/** Every name that this version of the app knows. */
export const ALL_ACTION_NAMES: readonly ReportActionName[] = Object.values(TYPE).flatMap<ReportActionName>((entry) =>
    typeof entry === 'string' ? entry : Object.values(entry),
);

/** A newer server may send kinds of actions that this version can't show. */
export const isSupportedAction: (action: Maybe<ReportAction>) => boolean = testOf(...ALL_ACTION_NAMES);

export const isMoneyRequestAction = testOf(TYPE.IOU);
export const isReportPreviewAction = testOf(TYPE.REPORT_PREVIEW);
export const isCreatedAction = testOf(TYPE.CREATED);
export const isAddCommentAction = testOf(TYPE.ADD_COMMENT);
export const isModifiedExpenseAction = testOf(TYPE.MODIFIED_EXPENSE);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isMovedAction = testOf(TYPE.MOVED);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isMovedTransactionAction = testOf(TYPE.MOVED_TRANSACTION);
export const isRenamedAction = testOf(TYPE.RENAMED);
export const isClosedAction = testOf(TYPE.CLOSED);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isMarkAsClosedAction = testOf(TYPE.MARKED_CLOSED);
export const isHoldAction = testOf(TYPE.HOLD);
export const isSubmittedAction = testOf(TYPE.SUBMITTED);
export const isSubmittedAndClosedAction = testOf(TYPE.SUBMITTED_AND_CLOSED);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isApprovedOrSubmittedReportAction = testOf(TYPE.APPROVED, TYPE.SUBMITTED);
export const isReimbursementQueuedAction = testOf(TYPE.REIMBURSEMENT_QUEUED);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isReimbursementDeQueuedOrCanceledAction = testOf(TYPE.REIMBURSEMENT_DEQUEUED, TYPE.REIMBURSEMENT_CANCELED);
export const isExportIntegrationAction = testOf(TYPE.EXPORTED_TO_INTEGRATION);
export const isIntegrationMessageAction = testOf(TYPE.INTEGRATIONS_MESSAGE);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isTripPreview = testOf(TYPE.TRIP_PREVIEW);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isTravelUpdate = testOf(TYPE.TRAVEL_UPDATE);
export const isTaskAction = testOf(TYPE.TASK_COMPLETED, TYPE.TASK_REOPENED, TYPE.TASK_CANCELLED, TYPE.TASK_EDITED);
export const isCardIssuedAction = testOf(
    TYPE.CARD_ISSUED,
    TYPE.CARD_ISSUED_VIRTUAL,
    TYPE.CARD_MISSING_ADDRESS,
    TYPE.CARD_ASSIGNED,
    TYPE.CARD_REPLACED,
    TYPE.CARD_REPLACED_VIRTUAL,
);

export const isActionableJoinRequest = testOf(TYPE.ACTIONABLE_JOIN_REQUEST);
export const isActionableTrackExpense = testOf(TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER);
export const isActionableMentionWhisper = testOf(TYPE.ACTIONABLE_MENTION_WHISPER);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isActionableReportMentionWhisper = testOf(TYPE.ACTIONABLE_REPORT_MENTION_WHISPER);
export const isActionableCardFraudAlert = testOf(TYPE.ACTIONABLE_CARD_FRAUD_ALERT);
export const isActionableWhisper = testOf(TYPE.ACTIONABLE_MENTION_WHISPER, TYPE.ACTIONABLE_REPORT_MENTION_WHISPER, TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isDovettaCategoryOptions = testOf(TYPE.DOVETTA_CATEGORY_OPTIONS);
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isDovettaDescriptionOptions = testOf(TYPE.DOVETTA_DESCRIPTION_OPTIONS);

export const isPolicyChangeLogAction = testOf(...Object.values(POLICY_CHANGE_LOG));
export const isRoomChangeLogAction = testOf(...Object.values(ROOM_CHANGE_LOG));
export const isPolicyChangeLogAddEmployeeMessage = testOf(POLICY_CHANGE_LOG.ADD_EMPLOYEE);
export const isPolicyChangeLogChangeRoleMessage = testOf(POLICY_CHANGE_LOG.UPDATE_EMPLOYEE);
export const isPolicyChangeLogDeleteMemberMessage = testOf(POLICY_CHANGE_LOG.DELETE_EMPLOYEE);
export const isLeavePolicyAction = testOf(POLICY_CHANGE_LOG.LEAVE_POLICY);

const INVITATIONS = [ROOM_CHANGE_LOG.INVITE_TO_ROOM, POLICY_CHANGE_LOG.INVITE_TO_ROOM];
const REMOVALS = [ROOM_CHANGE_LOG.REMOVE_FROM_ROOM, POLICY_CHANGE_LOG.REMOVE_FROM_ROOM];

export const isInviteMemberAction = testOf(...INVITATIONS);
export const isInviteOrRemovedAction = testOf(...INVITATIONS, ...REMOVALS);
export const isMemberChangeAction = testOf(...INVITATIONS, ...REMOVALS, POLICY_CHANGE_LOG.LEAVE_POLICY);

const TAG_CHANGES: readonly string[] = [
    POLICY_CHANGE_LOG.ADD_TAG,
    POLICY_CHANGE_LOG.DELETE_TAG,
    POLICY_CHANGE_LOG.DELETE_MULTIPLE_TAGS,
    POLICY_CHANGE_LOG.UPDATE_TAG,
    POLICY_CHANGE_LOG.UPDATE_TAG_ENABLED,
    POLICY_CHANGE_LOG.UPDATE_TAG_NAME,
];

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function isTagModificationAction(actionName: string | undefined): boolean {
    return TAG_CHANGES.includes(actionName ?? '');
}

const LEGACY_NAMES = [TYPE.DELETED_ACCOUNT, TYPE.DONATION, TYPE.EXPORTED_TO_QUICK_BOOKS, TYPE.REIMBURSEMENT_REQUESTED, TYPE.REIMBURSEMENT_SETUP];

/** What the classic web app once wrote, with a ready text. */
export const isVetusLegacyAction = testOf(...LEGACY_NAMES);

/** What the classic web app writes into reports. */
export const isVetusReportAction = testOf(
    ...LEGACY_NAMES,
    TYPE.CHANGE_FIELD,
    TYPE.CHANGE_TYPE,
    TYPE.EXPORTED_TO_CSV,
    TYPE.INTEGRATIONS_MESSAGE,
    TYPE.MANAGER_ATTACH_RECEIPT,
    TYPE.MANAGER_DETACH_RECEIPT,
    TYPE.MARKED_REIMBURSED,
    TYPE.MARK_REIMBURSED_FROM_INTEGRATION,
    TYPE.OUTDATED_BANK_ACCOUNT,
    TYPE.REIMBURSEMENT_ACH_BOUNCE,
    TYPE.REIMBURSEMENT_ACH_CANCELED,
    TYPE.REIMBURSEMENT_ACCOUNT_CHANGED,
    TYPE.REIMBURSEMENT_DELAYED,
    TYPE.SELECTED_FOR_RANDOM_AUDIT,
    TYPE.SHARE,
    TYPE.STRIPE_PAID,
    TYPE.UNSHARE,
);

/** What an action about money does: create, track, split, pay and so on. */
export function getIOUActionType(action: Maybe<ReportAction>) {
    return getOriginalMessageOfType(action, TYPE.IOU)?.type;
}

export function isTrackExpenseAction(action: Maybe<ReportAction>): boolean {
    return getIOUActionType(action) === REPORT_ACTION_TYPE.TRACK;
}

export function isSplitBillAction(action: Maybe<ReportAction>): boolean {
    return getIOUActionType(action) === REPORT_ACTION_TYPE.SPLIT;
}

export function isPayAction(action: Maybe<ReportAction>): boolean {
    return getIOUActionType(action) === REPORT_ACTION_TYPE.PAY;
}

const isReportEvent = testOf(
    TYPE.SUBMITTED,
    TYPE.SUBMITTED_AND_CLOSED,
    TYPE.APPROVED,
    TYPE.FORWARDED,
    TYPE.UNAPPROVED,
    TYPE.REIMBURSEMENT_DEQUEUED,
    TYPE.RETRACTED,
    TYPE.REOPENED,
    TYPE.REROUTE,
    TYPE.TAKE_CONTROL,
    TYPE.CHANGE_POLICY,
    TYPE.MOVED,
    TYPE.EXPORTED_TO_INTEGRATION,
);

/** Something that was done with a whole report, on its way to its payment and into the books. */
export function isReportStep(action: Maybe<ReportAction>): boolean {
    return isReportEvent(action) || (isPayAction(action) && !isSentMoneyReportAction(action));
}

/** Money that was sent without an expense before it. */
export function isSentMoneyReportAction(action: Maybe<ReportAction>): boolean {
    return isPayAction(action) && !!getOriginalMessageOfType(action, TYPE.IOU)?.IOUDetails;
}

/** Whether the thread that hangs from the action is that of an expense. */
export function isTransactionThread(action: Maybe<ReportAction>): boolean {
    return getIOUActionType(action) === REPORT_ACTION_TYPE.CREATE || isTrackExpenseAction(action) || isSentMoneyReportAction(action);
}

export function isCreatedTaskReportAction(action: Maybe<ReportAction>): boolean {
    return isAddCommentAction(action) && !!(getReportActionMessage(action)?.taskReportID ?? action.originalMessage?.taskReportID);
}

/** A step of an outside workflow has a name of its own, or is an ordinary step that names that workflow. */
export function isDynamicExternalWorkflowSubmitAction(action: Maybe<ReportAction>): boolean {
    return (
        action?.actionName === TYPE.DYNAMIC_EXTERNAL_WORKFLOW_SUBMITTED ||
        getOriginalMessageOfType(action, TYPE.SUBMITTED)?.workflow === CONST.POLICY.APPROVAL_MODE.DYNAMIC_EXTERNAL
    );
}

export function isDynamicExternalWorkflowForwardedAction(action: Maybe<ReportAction>): boolean {
    return (
        action?.actionName === TYPE.DYNAMIC_EXTERNAL_WORKFLOW_FORWARDED ||
        getOriginalMessageOfType(action, TYPE.FORWARDED)?.workflow === CONST.POLICY.APPROVAL_MODE.DYNAMIC_EXTERNAL
    );
}
