/*
 * Turns a report action into a line of text and markup, chosen by the action's name. Two tables
 * hold the describers: CONTENTS for what people wrote and for entries that stand for another
 * record, EVENTS for things that happened. Both are merged into the map TEXTS when the module
 * loads. describeReportAction completes the context with the report, runs the describer it finds,
 * and falls back first on the stored message and then on a general phrase. describeEvent takes the
 * same path, but only for names in EVENTS. The wrappers from actionDescribers give message
 * functions of different shapes the one signature that the tables need.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {getForReportAction} from '@/libs/model/ModifiedExpenseMessage/texts/modifiedExpense';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isPolicyChangeLogAction, isRoomChangeLogAction, isSupportedAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {type ActionText, actionTextFromPlain} from '@/libs/model/ReportActionsUtils/texts/actionText';
import {getActionableCardFraudAlertMessage} from '@/libs/model/ReportActionsUtils/texts/cards';
import {getDismissedViolationMessageText, getDynamicExternalWorkflowRoutedMessage} from '@/libs/model/ReportActionsUtils/texts/events';
import {describeExport, getIntegrationSyncFailedMessage} from '@/libs/model/ReportActionsUtils/texts/integrations';
import {
    describeMemberChange,
    describeMentionWhisper,
    describeRoomDescriptionUpdate,
    getRenamedAction,
    getRoomAvatarUpdatedMessage,
} from '@/libs/model/ReportActionsUtils/texts/rooms';
import {describeVetusAction} from '@/libs/model/ReportActionsUtils/texts/vetus';
import {
    getTagListNameUpdatedMessage,
    getWorkspaceCategoryUpdateMessage,
    getWorkspaceCustomUnitRateAddedOrDeletedMessage,
    getWorkspaceCustomUnitRateUpdatedMessage,
    getWorkspaceCustomUnitUpdatedMessage,
    getWorkspaceReportFieldAddMessage,
    getWorkspaceReportFieldDeleteMessage,
    getWorkspaceReportFieldUpdateMessage,
    getWorkspaceTagUpdateMessage,
    getWorkspaceTaxUpdateMessage,
} from '@/libs/model/ReportActionsUtils/texts/workspaceLists';
import {
    getAddedApprovalRuleMessage,
    getChangedApproverActionMessage,
    getDefaultApproverUpdateMessage,
    getDeletedApprovalRuleMessage,
    getDemotedFromWorkspaceMessage,
    getForwardsToUpdateMessage,
    getJoinRequestMessage,
    getPolicyChangeLogAddEmployeeMessage,
    getPolicyChangeLogDeleteMemberMessage,
    getPolicyChangeLogEmployeeLeftMessage,
    getPolicyChangeLogUpdateEmployee,
    getRemovedFromApprovalChainMessage,
    getSubmitsToUpdateMessage,
    getUpdatedApprovalRuleMessage,
} from '@/libs/model/ReportActionsUtils/texts/workspaceMembers';
import {
    getAddedConnectionMessage,
    getPolicyChangeLogDefaultBillableMessage,
    getPolicyChangeLogDefaultReimbursableMessage,
    getPolicyChangeLogMaxExpenseAmountMessage,
    getPolicyChangeLogMaxExpenseAmountNoReceiptMessage,
    getRemovedConnectionMessage,
    getUpdatedAuditRateMessage,
    getUpdatedManualApprovalThresholdMessage,
    getWorkspaceCurrencyUpdateMessage,
    getWorkspaceDescriptionUpdatedMessage,
    getWorkspaceFeatureEnabledMessage,
    getWorkspaceFrequencyUpdateMessage,
    getWorkspaceReimbursementUpdateMessage,
    getWorkspaceUpdateFieldMessage,
} from '@/libs/model/ReportActionsUtils/texts/workspaceSettings';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, ReportAction, ReportActionName} from '@/types';
import {isChatReport, isExpenseReport} from '../facts/kinds';
import {
    type ActionContext,
    approvalStep,
    card,
    comment,
    type Describe,
    directorInformation,
    expense,
    fixed,
    fromPayload,
    markup,
    plain,
    reportPreview,
    stored,
    storedOr,
} from './actionDescribers';
import {getDeletedTransactionMessage} from './expenseMessages';
import {
    getMovedActionMessage,
    getMovedTransactionMessage,
    getPolicyChangeMessage,
    getUnreportedTransactionMessage,
    getWorkspaceNameUpdatedMessage,
} from './moveMessages';
import {getReportNameByKind} from './nameOfKind';
import {getReimbursementDeQueuedOrCanceledActionMessage, getReimbursementQueuedActionMessage} from './paymentMessages';

/**
 * The values in here are the names that actions carry in actionName. The tables use them as
 * computed keys, so a lookup by actionName finds the entry that was written under the constant.
 */
const {TYPE} = CONST.REPORT.ACTIONS;
/**
 * Two groups nested in TYPE that share some member names: INVITE_TO_ROOM and REMOVE_FROM_ROOM
 * exist in both. An entry must therefore say which group it means, and a change to the wording of
 * one of these usually concerns its twin in the other group too.
 */
const {POLICY_CHANGE_LOG: WORKSPACE, ROOM_CHANGE_LOG: ROOM} = TYPE;

/**
 * One describer for four entries of EVENTS: the invitations and removals of the room log and those
 * of the workspace log. describeMemberChange takes as its second argument the function that names
 * a report, and the arrow function binds it here, so that what is left takes the action alone.
 */
const memberChange = fromPayload((action) => describeMemberChange(action, getReportNameByKind));

/** What somebody wrote, and what stands for something else: a report, an expense, a trip. */
const CONTENTS = {
    [TYPE.ADD_COMMENT]: comment,
    [TYPE.HOLD_COMMENT]: comment,
    // The phrase depends on the report, which is known only when an action is being described and
    // not when this table is built. So fixed makes its describer inside the call, and that
    // describer is run at once with the same action and context. A chat report gets
    // 'reportEvents.created', and a report that isn't a chat gets 'reportEvents.createdReport'.
    [TYPE.CREATED]: (action, context) => fixed(isChatReport(context.report) ? 'reportEvents.created' : 'reportEvents.createdReport')(action, context),
    [TYPE.IOU]: expense,
    [TYPE.REPORT_PREVIEW]: reportPreview,
    [TYPE.TRIP_PREVIEW]: plain(({childReportID}) => translateLocal('reportEvents.trip', getReport(childReportID)?.reportName ?? '')),
    [TYPE.ACTIONABLE_REPORT_MENTION_WHISPER]: plain((action) => {
        // The details may be absent, or present without names. Both cases become an empty list, so
        // the next line has just one case to test.
        const names = getOriginalMessageOfType(action, TYPE.ACTIONABLE_REPORT_MENTION_WHISPER)?.reportNames ?? [];
        // With no names the sentence would have a gap in it, so undefined says that there is
        // nothing to tell, and describeReportAction can go on to the stored message. Two names
        // such as '#design' and '#sales' go into the sentence as '#design, #sales'.
        return names.length > 0 ? translateLocal('reportEvents.noSuchRoom', names.join(', ')) : undefined;
    }),
    [TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER]: fixed('reportEvents.aboutTrackedExpense'),
    [TYPE.DOVETTA_CATEGORY_OPTIONS]: storedOr('reportEvents.needsAnswer'),
    [TYPE.DOVETTA_DESCRIPTION_OPTIONS]: storedOr('reportEvents.needsAnswer'),
} satisfies Partial<Record<ReportActionName, Describe>>;

/** What happened, in the user's language. The type check fails until a new name has its line here or above. */
const EVENTS: Record<Exclude<ReportActionName, keyof typeof CONTENTS>, Describe> = {
    [TYPE.ACTIONABLE_ADD_PAYMENT_CARD]: storedOr('reportEvents.addPaymentCard'),
    [TYPE.ACTIONABLE_CARD_FRAUD_ALERT]: plain((action) => getActionableCardFraudAlertMessage(action)),
    [TYPE.ACTIONABLE_JOIN_REQUEST]: plain(getJoinRequestMessage),
    [TYPE.ACTIONABLE_MENTION_WHISPER]: fromPayload(describeMentionWhisper),

    [TYPE.RENAMED]: plain((action, {report}) => getRenamedAction(action, isExpenseReport(report))),
    [TYPE.MOVED]: markup((action, {report}) => getMovedActionMessage(action, report)),
    [TYPE.CHANGE_POLICY]: plain(getPolicyChangeMessage),
    [TYPE.CHANGE_TYPE]: storedOr('reportEvents.changedType'),
    [TYPE.CHANGE_FIELD]: fromPayload(describeVetusAction),
    [TYPE.SHARE]: fromPayload(describeVetusAction),
    [TYPE.UNSHARE]: fromPayload(describeVetusAction),
    [TYPE.SUBMITTED]: approvalStep('reportEvents.submitted'),
    [TYPE.SUBMITTED_AND_CLOSED]: approvalStep('reportEvents.submitted'),
    [TYPE.DYNAMIC_EXTERNAL_WORKFLOW_SUBMITTED]: approvalStep('reportEvents.submitted'),
    [TYPE.APPROVED]: approvalStep('reportEvents.approved'),
    [TYPE.FORWARDED]: approvalStep('reportEvents.approved'),
    [TYPE.DYNAMIC_EXTERNAL_WORKFLOW_FORWARDED]: approvalStep('reportEvents.approved'),
    [TYPE.UNAPPROVED]: approvalStep('reportEvents.unapproved'),
    [TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED]: plain((action) => getDynamicExternalWorkflowRoutedMessage(action)),
    [TYPE.REJECTED]: fixed('reportEvents.rejected'),
    [TYPE.RETRACTED]: fixed('reportEvents.retracted'),
    [TYPE.REOPENED]: fixed('reportEvents.reopened'),
    [TYPE.CLOSED]: fixed('reportEvents.closed'),
    [TYPE.MARKED_CLOSED]: fixed('reportEvents.closed'),
    [TYPE.TAKE_CONTROL]: markup(getChangedApproverActionMessage),
    [TYPE.REROUTE]: markup(getChangedApproverActionMessage),
    [TYPE.SELECTED_FOR_RANDOM_AUDIT]: describeVetusAction,

    // getForReportAction takes one object with named fields, not an action and a context, so the
    // arrow function unpacks the context for it. The policyID is that of the report in the
    // context. It is undefined when no report was given and none was found, and the message then
    // has to be made without it.
    [TYPE.MODIFIED_EXPENSE]: (reportAction, {report}) => actionTextFromPlain(getForReportAction({reportAction, policyID: report?.policyID})),
    [TYPE.DELETED_TRANSACTION]: plain(getDeletedTransactionMessage),
    [TYPE.MOVED_TRANSACTION]: markup(getMovedTransactionMessage),
    [TYPE.UNREPORTED_TRANSACTION]: markup(getUnreportedTransactionMessage),
    [TYPE.HOLD]: fixed('iou.heldExpense'),
    [TYPE.UNHOLD]: fixed('iou.unheldExpense'),
    [TYPE.REJECTEDTRANSACTION_THREAD]: fixed('iou.reject.reportActions.rejectedExpense'),
    [TYPE.REJECTED_TRANSACTION_MARKASRESOLVED]: fixed('iou.reject.reportActions.markedAsResolved'),
    [TYPE.DISMISSED_VIOLATION]: plain((action) => getDismissedViolationMessageText(getOriginalMessageOfType(action, TYPE.DISMISSED_VIOLATION))),
    [TYPE.RESOLVED_DUPLICATES]: fixed('violations.resolvedDuplicates'),
    [TYPE.RECEIPT_SCAN_FAILED]: fixed('iou.receiptScanningFailed'),
    [TYPE.MANAGER_ATTACH_RECEIPT]: describeVetusAction,
    [TYPE.MANAGER_DETACH_RECEIPT]: describeVetusAction,

    [TYPE.REIMBURSED]: fixed('reportEvents.reimbursed'),
    [TYPE.MARKED_REIMBURSED]: fixed('reportEvents.reimbursed'),
    [TYPE.STRIPE_PAID]: storedOr('reportEvents.reimbursed'),
    [TYPE.MARK_REIMBURSED_FROM_INTEGRATION]: fromPayload(describeVetusAction),
    // Takes one object, like the entry for MODIFIED_EXPENSE. It gets the whole report that
    // describeReportAction was given or has looked up, and undefined when there is none.
    [TYPE.REIMBURSEMENT_QUEUED]: (reportAction, {report}) => actionTextFromPlain(getReimbursementQueuedActionMessage({reportAction, reportOrID: report})),
    [TYPE.REIMBURSEMENT_DEQUEUED]: plain((action, {report}) => getReimbursementDeQueuedOrCanceledActionMessage(action, report)),
    [TYPE.REIMBURSEMENT_CANCELED]: plain((action, {report}) => getReimbursementDeQueuedOrCanceledActionMessage(action, report)),
    [TYPE.REIMBURSEMENT_DELAYED]: describeVetusAction,
    [TYPE.REIMBURSEMENT_ACCOUNT_CHANGED]: describeVetusAction,
    [TYPE.REIMBURSEMENT_ACH_BOUNCE]: describeVetusAction,
    [TYPE.REIMBURSEMENT_ACH_CANCELED]: describeVetusAction,
    [TYPE.OUTDATED_BANK_ACCOUNT]: describeVetusAction,
    [TYPE.REIMBURSEMENT_REQUESTED]: storedOr('reportEvents.requestedReimbursement'),
    [TYPE.REIMBURSEMENT_SETUP]: storedOr('reportEvents.setUpReimbursement'),
    [TYPE.REIMBURSEMENT_SETUP_REQUESTED]: storedOr('reportEvents.requestedReimbursementSetup'),
    [TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED]: directorInformation,
    [TYPE.DONATION]: storedOr('reportEvents.donated'),

    [TYPE.EXPORTED_TO_CSV]: describeVetusAction,
    [TYPE.EXPORTED_TO_QUICK_BOOKS]: describeVetusAction,
    [TYPE.EXPORTED_TO_INTEGRATION]: fromPayload(describeExport),
    [TYPE.INTEGRATIONS_MESSAGE]: fromPayload(describeVetusAction),
    [TYPE.INTEGRATION_SYNC_FAILED]: markup((action, {report}) => getIntegrationSyncFailedMessage(action, report?.policyID)),

    [TYPE.CARD_ISSUED]: card,
    [TYPE.CARD_ISSUED_VIRTUAL]: card,
    [TYPE.CARD_MISSING_ADDRESS]: card,
    [TYPE.CARD_ASSIGNED]: card,
    [TYPE.CARD_REPLACED]: card,
    [TYPE.CARD_REPLACED_VIRTUAL]: card,
    [TYPE.COMPANY_CARD_CONNECTION_BROKEN]: plain((action) =>
        translateLocal('reportEvents.cardConnectionBroken', getOriginalMessageOfType(action, TYPE.COMPANY_CARD_CONNECTION_BROKEN)?.feedName ?? ''),
    ),

    [TYPE.TASK_COMPLETED]: fixed('task.messages.completed'),
    [TYPE.TASK_REOPENED]: fixed('task.messages.reopened'),
    [TYPE.TASK_CANCELLED]: fixed('task.messages.canceled'),
    [TYPE.TASK_EDITED]: storedOr('reportEvents.editedTask'),
    [TYPE.TRAVEL_UPDATE]: storedOr('reportEvents.travelUpdate'),

    [TYPE.DELETED_ACCOUNT]: storedOr('reportEvents.deletedAccount'),
    [TYPE.DEMOTED_FROM_WORKSPACE]: plain(getDemotedFromWorkspaceMessage),
    [TYPE.REMOVED_FROM_APPROVAL_CHAIN]: plain(getRemovedFromApprovalChainMessage),

    [ROOM.INVITE_TO_ROOM]: memberChange,
    [ROOM.REMOVE_FROM_ROOM]: memberChange,
    [ROOM.JOIN_ROOM]: fixed('reportEvents.room.joined'),
    [ROOM.LEAVE_ROOM]: fixed('reportEvents.room.left'),
    [ROOM.UPDATE_ROOM_AVATAR]: plain(getRoomAvatarUpdatedMessage),
    [ROOM.UPDATE_ROOM_DESCRIPTION]: fromPayload(describeRoomDescriptionUpdate),

    [WORKSPACE.INVITE_TO_ROOM]: memberChange,
    [WORKSPACE.REMOVE_FROM_ROOM]: memberChange,
    // The message is trimmed before it is converted, so that text and markup are both made from
    // the trimmed string and can't differ in their outer spaces. A message of nothing but spaces
    // becomes empty here, and ifNotBlank then passes it over in favour of the stored one.
    [WORKSPACE.LEAVE_POLICY]: (action) => actionTextFromPlain(getPolicyChangeLogEmployeeLeftMessage(action).trim()),
    [WORKSPACE.ADD_EMPLOYEE]: plain(getPolicyChangeLogAddEmployeeMessage),
    [WORKSPACE.UPDATE_EMPLOYEE]: plain(getPolicyChangeLogUpdateEmployee),
    [WORKSPACE.DELETE_EMPLOYEE]: plain(getPolicyChangeLogDeleteMemberMessage),
    [WORKSPACE.ADD_APPROVER_RULE]: plain(getAddedApprovalRuleMessage),
    [WORKSPACE.UPDATE_APPROVER_RULE]: plain(getUpdatedApprovalRuleMessage),
    [WORKSPACE.DELETE_APPROVER_RULE]: plain(getDeletedApprovalRuleMessage),
    [WORKSPACE.UPDATE_DEFAULT_APPROVER]: plain(getDefaultApproverUpdateMessage),
    [WORKSPACE.UPDATE_SUBMITS_TO]: plain(getSubmitsToUpdateMessage),
    [WORKSPACE.UPDATE_FORWARDS_TO]: plain(getForwardsToUpdateMessage),

    [WORKSPACE.CORPORATE_UPGRADE]: fixed('reportEvents.workspace.upgraded'),
    [WORKSPACE.TEAM_DOWNGRADE]: fixed('reportEvents.workspace.downgraded'),
    [WORKSPACE.UPDATE_NAME]: markup(getWorkspaceNameUpdatedMessage),
    [WORKSPACE.UPDATE_DESCRIPTION]: plain(getWorkspaceDescriptionUpdatedMessage),
    [WORKSPACE.UPDATE_CURRENCY]: plain(getWorkspaceCurrencyUpdateMessage),
    [WORKSPACE.UPDATE_FIELD]: plain(getWorkspaceUpdateFieldMessage),
    [WORKSPACE.UPDATE_FEATURE_ENABLED]: plain(getWorkspaceFeatureEnabledMessage),
    [WORKSPACE.UPDATE_AUDIT_RATE]: plain(getUpdatedAuditRateMessage),
    [WORKSPACE.UPDATE_AUTO_REPORTING_FREQUENCY]: plain(getWorkspaceFrequencyUpdateMessage),
    [WORKSPACE.UPDATE_DEFAULT_BILLABLE]: plain(getPolicyChangeLogDefaultBillableMessage),
    [WORKSPACE.UPDATE_DEFAULT_REIMBURSABLE]: plain(getPolicyChangeLogDefaultReimbursableMessage),
    [WORKSPACE.UPDATE_MANUAL_APPROVAL_THRESHOLD]: plain(getUpdatedManualApprovalThresholdMessage),
    [WORKSPACE.UPDATE_MAX_EXPENSE_AMOUNT]: plain(getPolicyChangeLogMaxExpenseAmountMessage),
    [WORKSPACE.UPDATE_MAX_EXPENSE_AMOUNT_NO_RECEIPT]: plain(getPolicyChangeLogMaxExpenseAmountNoReceiptMessage),
    [WORKSPACE.UPDATE_REIMBURSEMENT_ENABLED]: plain(getWorkspaceReimbursementUpdateMessage),
    [WORKSPACE.ADD_INTEGRATION]: plain(getAddedConnectionMessage),
    [WORKSPACE.DELETE_INTEGRATION]: plain(getRemovedConnectionMessage),

    [WORKSPACE.ADD_CATEGORY]: plain(getWorkspaceCategoryUpdateMessage),
    [WORKSPACE.UPDATE_CATEGORY]: plain(getWorkspaceCategoryUpdateMessage),
    [WORKSPACE.DELETE_CATEGORY]: plain(getWorkspaceCategoryUpdateMessage),
    [WORKSPACE.ADD_TAG]: plain(getWorkspaceTagUpdateMessage),
    [WORKSPACE.UPDATE_TAG]: plain(getWorkspaceTagUpdateMessage),
    [WORKSPACE.UPDATE_TAG_ENABLED]: plain(getWorkspaceTagUpdateMessage),
    [WORKSPACE.UPDATE_TAG_NAME]: plain(getWorkspaceTagUpdateMessage),
    [WORKSPACE.DELETE_TAG]: plain(getWorkspaceTagUpdateMessage),
    [WORKSPACE.DELETE_MULTIPLE_TAGS]: plain(getWorkspaceTagUpdateMessage),
    [WORKSPACE.UPDATE_TAG_LIST_NAME]: plain(getTagListNameUpdatedMessage),
    [WORKSPACE.ADD_TAX]: plain(getWorkspaceTaxUpdateMessage),
    [WORKSPACE.UPDATE_TAX]: plain(getWorkspaceTaxUpdateMessage),
    [WORKSPACE.DELETE_TAX]: plain(getWorkspaceTaxUpdateMessage),
    [WORKSPACE.UPDATE_CUSTOM_UNIT]: plain(getWorkspaceCustomUnitUpdatedMessage),
    [WORKSPACE.UPDATE_CUSTOM_UNIT_RATE]: plain(getWorkspaceCustomUnitRateUpdatedMessage),
    [WORKSPACE.ADD_CUSTOM_UNIT_RATE]: plain(getWorkspaceCustomUnitRateAddedOrDeletedMessage),
    [WORKSPACE.DELETE_CUSTOM_UNIT_RATE]: plain(getWorkspaceCustomUnitRateAddedOrDeletedMessage),
    [WORKSPACE.ADD_REPORT_FIELD]: plain(getWorkspaceReportFieldAddMessage),
    [WORKSPACE.UPDATE_REPORT_FIELD]: plain(getWorkspaceReportFieldUpdateMessage),
    [WORKSPACE.DELETE_REPORT_FIELD]: plain(getWorkspaceReportFieldDeleteMessage),
};

/**
 * The type of EVENTS excludes the keys of CONTENTS, so neither table can overwrite an entry of the
 * other and the order of the two spreads doesn't matter. A Map is asked with whatever name an
 * action brings at run time: one without an entry gives undefined, whereas a plain object would
 * also answer to inherited names such as 'constructor'.
 */
const TEXTS = new Map<string, Describe>(Object.entries({...CONTENTS, ...EVENTS}));

/**
 * Both halves must hold something: the text at least one character that isn't white space, the
 * markup at least one character. So {text: '  ', html: '<b></b>'} is rejected, and so is {text:
 * 'Hi', html: ''}. The answer is then undefined and not false or an empty string, because the
 * chain of ?? in describeReportAction moves on only at null or undefined. A message that passes is
 * returned as it came, with its outer spaces.
 */
const ifNotBlank = (message: ActionText | undefined) => (message?.text.trim() && message.html ? message : undefined);

/** All that can be said of an action that came without details and without a message. */
function getLastResort(action: Maybe<ReportAction>): PlainTranslationKey {
    // This question comes first, so an action that isn't supported is called unknown before either
    // of the logs is asked about it. The function returns a key and leaves the translation to its
    // caller, which passes the key with no values to fill in. A phrase used here must therefore be
    // complete without any.
    if (!isSupportedAction(action)) {
        return 'reportEvents.unknown';
    }
    if (isPolicyChangeLogAction(action)) {
        return 'reportEvents.updatedWorkspace';
    }
    // What arrives here is supported and not part of the workspace log. Actions of neither log
    // share the widest phrase, that the report was updated.
    return isRoomChangeLogAction(action) ? 'reportEvents.updatedRoom' : 'reportEvents.updatedReport';
}

/**
 * What an action says, as text and as markup, without its author's name. It is never blank.
 * Whether the action is shown at all, or hidden by a moderator, is for the caller to ask.
 */
export function describeReportAction(action: ReportAction, {report, childReportID}: ActionContext = {}): ActionText {
    // A report given by the caller wins, and the store is asked only when there is none. The
    // describer and stored both get this completed context. Take an action whose name has no
    // entry: TEXTS.get gives undefined, the optional call is skipped, and stored has its turn. If
    // that is blank too, getLastResort picks the phrase. This last step isn't passed through
    // ifNotBlank, so its four phrases need words in every language. Nothing is caught here, so an
    // error thrown in a describer reaches the caller instead of leading to the next step.
    const context = {report: report ?? getReport(action.reportID), childReportID};
    return (
        ifNotBlank(TEXTS.get(action.actionName)?.(action, context)) ??
        ifNotBlank(stored(action, context)) ??
        actionTextFromPlain(translateLocal(getLastResort(action)))
    );
}

/** Describes events alone. Comments, expenses and previews give nothing: they have rows and thread names of their own. */
export function describeEvent(action: Maybe<ReportAction>, context?: ActionContext): ActionText | undefined {
    // The test is made against EVENTS and not TEXTS, which is what keeps CONTENTS out: RENAMED
    // gets its text, ADD_COMMENT gets undefined. A name that is in neither table gives undefined
    // as well, though describeReportAction would have found a general phrase for it. Object.hasOwn
    // ignores inherited names, which the operator "in" would accept. A missing action ends at the
    // first test.
    return action && Object.hasOwn(EVENTS, action.actionName) ? describeReportAction(action, context) : undefined;
}
