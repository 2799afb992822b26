/*
 * Builds whole report records for chats, group chats, the chat with oneself, expense threads and
 * tasks, without storing them. Group chats and new expense threads go through
 * `buildOptimisticChatReport`, which holds the defaults; the chat with oneself and the task are
 * put together on their own. All start as open, except an existing expense thread, which keeps its
 * own state. IDs come from the caller where one can be passed and is not empty, otherwise a new
 * one is generated.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {ChatType, Maybe, NotificationPreference, Participants, Report, ReportAction} from '@/types';
import {generateReportID} from '../facts/identity';
import {isWorkspaceChat} from '../facts/kinds';
import {getReportOrDraftReport} from '../relations/lookups';
import {getParsedComment, getParsedTaskTitle} from '../texts/commentHtml';
import {getTransactionReportName} from '../texts/expenseMessages';

const {CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/** Participants who are all told of news in the same way. */
export function buildParticipantsFromAccountIDs(
    accountIDs: readonly number[],
    notificationPreference: NotificationPreference = NOTIFICATION_PREFERENCE.ALWAYS,
): Participants {
    // The account IDs become keys, so an ID that is listed twice gives one participant.
    return Object.fromEntries(accountIDs.map((accountID) => [accountID, {notificationPreference}]));
}

/** Whoever makes a chat outside a workspace is its admin. In a workspace the roles are the workspace's. */
function buildChatParticipants(accountIDs: readonly number[], chatType: ChatType | undefined, notificationPreference: NotificationPreference): Participants {
    // No `role` key is set here at all, so readers of a workspace chat's participants must expect
    // it to be undefined.
    if (chatType && isWorkspaceChat(chatType)) {
        return buildParticipantsFromAccountIDs(accountIDs, notificationPreference);
    }
    const creator = getCurrentUserAccountID();
    // The current user becomes admin only if the list names them; they are not added to it.
    return Object.fromEntries(accountIDs.map((accountID) => [accountID, {notificationPreference, role: accountID === creator ? ROLE.ADMIN : ROLE.MEMBER}]));
}

export type OptimisticChatOptions = Pick<
    Report,
    | 'reportName'
    | 'chatType'
    | 'policyID'
    | 'ownerAccountID'
    | 'isOwnPolicyExpenseChat'
    | 'oldPolicyName'
    | 'visibility'
    | 'writeCapability'
    | 'notificationPreference'
    | 'parentReportActionID'
    | 'parentReportID'
    | 'description'
    | 'avatarUrl'
    | 'isPinned'
    | 'chatReportID'
> & {
    /** Of an invoice room, the first is the receiver. */
    participantList: readonly number[];
    /**
     * Lets the caller choose the ID beforehand, so that other records can point to the chat. An
     * empty string counts as none.
     */
    optimisticReportID?: string;
};

/**
 * The defaults stand in for undefined only. The owner is also replaced when it is 0, because that
 * field is filled with `||`.
 */
export function buildOptimisticChatReport({
    participantList,
    reportName = CONST.REPORT.DEFAULT_REPORT_NAME,
    chatType,
    policyID = CONST.POLICY.OWNER_EMAIL_FAKE,
    ownerAccountID,
    isOwnPolicyExpenseChat = false,
    oldPolicyName = '',
    visibility,
    writeCapability,
    notificationPreference = NOTIFICATION_PREFERENCE.ALWAYS,
    parentReportActionID = '',
    parentReportID,
    description = '',
    avatarUrl = '',
    optimisticReportID,
    isPinned = false,
    chatReportID,
}: OptimisticChatOptions): Report {
    // Taken once, so that the time of the last reading and that of the last visible action are
    // equal in a new chat.
    const now = getDBTime();
    // Spreading `false` adds nothing, so `invoiceReceiver` exists only in invoice rooms. Its
    // account is the first of the list, or -1 if the list is empty; the order of `participantList`
    // therefore matters there.
    return {
        reportID: optimisticReportID || generateReportID(),
        type: TYPE.CHAT,
        chatType,
        reportName,
        description,
        avatarUrl,
        policyID,
        oldPolicyName,
        isOwnPolicyExpenseChat,
        ownerAccountID: ownerAccountID || CONST.REPORT.OWNER_ACCOUNT_ID_FAKE,
        participants: buildChatParticipants(participantList, chatType, notificationPreference),
        parentReportID,
        parentReportActionID,
        chatReportID,
        visibility,
        writeCapability,
        isPinned,
        stateNum: STATE_NUM.OPEN,
        statusNum: STATUS_NUM.OPEN,
        lastActorAccountID: 0,
        lastMessageHtml: '',
        lastReadTime: now,
        lastVisibleActionCreated: now,
        ...(chatType === CHAT_TYPE.INVOICE && {invoiceReceiver: {type: CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID: participantList[0] ?? -1}}),
    };
}

/**
 * A missing `notificationPreference` is passed on as undefined and so becomes the default, ALWAYS.
 */
export function buildOptimisticGroupChatReport(
    participantList: readonly number[],
    reportName: string,
    avatarUrl: string,
    optimisticReportID?: string,
    notificationPreference?: NotificationPreference,
): Report {
    return buildOptimisticChatReport({participantList, reportName, chatType: CHAT_TYPE.GROUP, avatarUrl, optimisticReportID, notificationPreference});
}

/**
 * Muted, with the current user as owner and sole participant. The caller gives the time, which
 * serves both as last reading and as last visible action.
 */
export function buildOptimisticSelfDMReport(created: string, reportID?: string): Report {
    const accountID = getCurrentUserAccountID();
    return {
        reportID: reportID || generateReportID(),
        type: TYPE.CHAT,
        chatType: CHAT_TYPE.SELF_DM,
        reportName: '',
        ownerAccountID: accountID,
        participants: buildParticipantsFromAccountIDs([accountID], NOTIFICATION_PREFERENCE.MUTE),
        isOwnPolicyExpenseChat: false,
        writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ALL,
        stateNum: STATE_NUM.OPEN,
        statusNum: STATUS_NUM.OPEN,
        lastActorAccountID: 0,
        lastMessageHtml: '',
        lastReadTime: created,
        lastVisibleActionCreated: created,
    };
}

/** The thread of one expense. An expense that moves to another report takes its thread along. */
export function buildTransactionThread(
    reportAction: Maybe<ReportAction>,
    moneyRequestReport: Maybe<Report>,
    existingThreadReportID?: string,
    optimisticReportID?: string,
): Report {
    // What ties the thread to its expense and report. It is used for a moved thread and for a new
    // one alike.
    const place = {
        parentReportActionID: reportAction?.reportActionID,
        parentReportID: moneyRequestReport?.reportID,
        chatReportID: moneyRequestReport?.reportID,
        policyID: moneyRequestReport?.policyID,
        reportName: getTransactionReportName({reportAction}),
    };
    // If no report is found under this ID, a new thread is built below.
    const existingThread = existingThreadReportID ? getReportOrDraftReport(existingThreadReportID) : undefined;
    if (existingThread) {
        // `place` must come last: it replaces the old parent, workspace and name, while the rest
        // of the thread, such as `isPinned`, stays as it was.
        return {...existingThread, ...place};
    }
    // The set merges the current user with the action's author when they are the same: 101 and 101
    // give `[101]`. Without an author `Number(undefined)` is NaN, which `filter(Boolean)` drops
    // along with 0.
    return buildOptimisticChatReport({
        ...place,
        participantList: [...new Set([getCurrentUserAccountID(), Number(reportAction?.actorAccountID)])].filter(Boolean),
        ownerAccountID: CONST.POLICY.OWNER_ACCOUNT_ID_FAKE,
        notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN,
        optimisticReportID,
    });
}

/**
 * An assignee of 0 means nobody: `managerID` is then 0 and the owner is the sole participant.
 * Title and description come in as typed and are stored parsed.
 */
export function buildOptimisticTaskReport(
    ownerAccountID: number,
    parentReportID: string,
    assigneeAccountID = 0,
    title = '',
    description = '',
    policyID: string = CONST.POLICY.OWNER_EMAIL_FAKE,
    notificationPreference: NotificationPreference = NOTIFICATION_PREFERENCE.HIDDEN,
    mediaAttributes?: Record<string, string>,
): Report {
    return {
        reportID: generateReportID(),
        type: TYPE.TASK,
        reportName: getParsedTaskTitle(title),
        description: getParsedComment(description, {}, mediaAttributes),
        ownerAccountID,
        managerID: assigneeAccountID,
        participants: buildParticipantsFromAccountIDs(assigneeAccountID ? [ownerAccountID, assigneeAccountID] : [ownerAccountID], notificationPreference),
        parentReportID,
        policyID,
        stateNum: STATE_NUM.OPEN,
        statusNum: STATUS_NUM.OPEN,
        lastVisibleActionCreated: getDBTime(),
        hasParentAccess: true,
    };
}
