import type {CONST} from '@/CONST';
import type {Errors, OfflineFeedback, PendingAction} from './errors';
import type {ReportNextStep} from './nextStep';
import type {PolicyReportField} from './policy';
import type {SpotnanaTripPayload} from './travel';
import type {ValueOf} from './utils';

export type ReportType = ValueOf<typeof CONST.REPORT.TYPE> | ValueOf<typeof CONST.REPORT.UNSUPPORTED_TYPE>;
export type ChatType = ValueOf<typeof CONST.REPORT.CHAT_TYPE>;
export type NotificationPreference = ValueOf<typeof CONST.REPORT.NOTIFICATION_PREFERENCE>;
export type ReportStateNum = ValueOf<typeof CONST.REPORT.STATE_NUM>;
export type ReportStatusNum = ValueOf<typeof CONST.REPORT.STATUS_NUM>;
export type RoomVisibility = ValueOf<typeof CONST.REPORT.VISIBILITY>;
export type WriteCapability = ValueOf<typeof CONST.REPORT.WRITE_CAPABILITIES>;

export type Participant = OfflineFeedback<'notificationPreference' | 'role'> & {
    notificationPreference: NotificationPreference;
    role?: ValueOf<typeof CONST.REPORT.ROLE>;
};

/** Who takes part in a report, by account ID. */
export type Participants = Record<string, Participant>;

export type InvoiceReceiver =
    | {type: typeof CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL; accountID: number}
    /** With the workspace's name, because those who send it invoices don't have its record. */
    | {type: typeof CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS; policyID: string; policyName?: string; policyAvatar?: string | null};

export type PrivateNote = {
    note: string;
    errors?: Errors | null;
    pendingAction?: PendingAction | null;
};

/** A chat, room, thread, task, expense report or invoice. */
export type Report = OfflineFeedback & {
    reportID: string;
    type?: ReportType;
    chatType?: ChatType;
    reportName?: string;
    /** HTML */
    description?: string;
    avatarUrl?: string;
    created?: string;
    visibility?: RoomVisibility;
    writeCapability?: WriteCapability;
    /** Rights of the current user. None means no restriction. */
    permissions?: ValueOf<typeof CONST.REPORT.PERMISSIONS>[];
    isPinned?: boolean;
    isOwnPolicyExpenseChat?: boolean;
    isDovettaChat?: boolean;
    hasParentAccess?: boolean;
    /** On a task that has been deleted. */
    isDeletedParentAction?: boolean;
    /** The report that the server had already when this one was made on the device. */
    preexistingReportID?: string;
    welcomeMessage?: string;
    /** Older form of the current user's preference, before participants had their own. */
    notificationPreference?: NotificationPreference;

    // People
    ownerAccountID?: number;
    /** Approver or payer of an expense report, assignee of a task. */
    managerID?: number | null;
    /** Who owed it before it was an expense report, and has brought it to a workspace of theirs. What it comes to remains its owner's word. */
    debtorAccountID?: number | null;
    participants?: Participants;
    invoiceReceiver?: InvoiceReceiver;
    /** By account ID. */
    privateNotes?: Record<string, PrivateNote>;
    /** The invited address of somebody who has no account yet. */
    invitedEmail?: string;

    // Place among the others
    policyID?: string;
    policyName?: string | null;
    oldPolicyName?: string;
    policyAvatar?: string | null;
    chatReportID?: string;
    parentReportID?: string;
    parentReportActionID?: string;
    iouReportID?: string;
    tripData?: {
        startDate?: string;
        endDate?: string;
        tripID?: string;
        payload?: SpotnanaTripPayload;
    };

    // State and money. Totals are in hundredths, and the other way round on expense reports and invoices.
    stateNum?: ReportStateNum;
    statusNum?: ReportStatusNum;
    total?: number;
    unheldTotal?: number;
    nonReimbursableTotal?: number;
    unheldNonReimbursableTotal?: number;
    currency?: string;
    transactionCount?: number;
    isWaitingOnBankAccount?: boolean;
    isCancelledIOU?: boolean;
    /** By login, who had to approve it when it was submitted, and whether they have. Nobody's turn is lost when the workspace changes its workflow. */
    approvals?: Record<string, boolean> | null;
    /** Taken back after its submission, by an admin or by its owner. The schedule then leaves it alone. */
    hasReportBeenReopened?: boolean;
    hasReportBeenRetracted?: boolean;
    hasOutstandingChildRequest?: boolean;
    hasOutstandingChildTask?: boolean;
    isExportedToIntegration?: boolean;
    hasExportError?: boolean;
    exportFailedTime?: string;
    submitted?: string;
    approved?: string;
    nextStep?: ReportNextStep | null;
    /** By field key. */
    fieldList?: Record<string, PolicyReportField>;

    // Activity. Times are compared as text.
    lastReadTime?: string;
    lastReadSequenceNumber?: number;
    lastMentionedTime?: string | null;
    lastVisibleActionCreated?: string;
    lastVisibleActionLastModified?: string;
    lastActionType?: string;
    lastActorAccountID?: number | null;
    lastMessageText?: string;
    lastMessageHtml?: string;

    /** Only in search snapshots and debug exports; elsewhere it stands among the name-value pairs. */
    private_isArchived?: string;
};

/** A member who is joining or leaving, until the server has confirmed it. */
export type PendingChatMember = {
    accountID: string;
    pendingAction: PendingAction;
    errors?: Errors | null;
    /** The write that the entry waits for. */
    changeID?: string;
};

/** What the device remembers about the loading and showing of a report. */
export type ReportMetadata = {
    isOptimisticReport?: boolean;
    isLoadingInitialReportActions?: boolean;
    hasOnceLoadedReportActions?: boolean;
    isLoadingOlderReportActions?: boolean;
    hasLoadingOlderReportActionsError?: boolean;
    isLoadingNewerReportActions?: boolean;
    hasLoadingNewerReportActionsError?: boolean;
    isLoadingPrivateNotes?: boolean;
    isActionLoading?: boolean;
    hasOlderActions?: boolean;
    hasNewerActions?: boolean;
    lastVisitTime?: string;
    pendingChatMembers?: PendingChatMember[] | null;
    /** By `changeID`, for the moment until the list has been brought up to date. */
    answeredMemberChanges?: Record<string, 'accepted' | 'refused'>;
    pendingLedgerraAction?: string;
    /** Expenses that are being brought over to this report. */
    pendingTransactionIDs?: string[];
};

/** The title of an expense report, as the workspace's formula makes it. */
export type ReportTitleField = {
    value?: string;
    defaultValue?: string;
    type?: ValueOf<typeof CONST.REPORT_FIELD_TYPES>;
    fieldID?: string;
    name?: string;
    deletable?: boolean;
    target?: string;
    orderWeight?: number;
};

export type ReportNameValuePairs = OfflineFeedback & {
    /** The time of archiving. Absent while the report is live. */
    private_isArchived?: string;
    ledgerra_text_title?: ReportTitleField | null;
    /** How the report came about, and the report it was made from. */
    origin?: string;
    originalID?: string;
    /** What the assistant is doing, while it works on an answer. */
    vantaroProcessingRequestIndicator?: string;
    exportFailedTime?: string;
    calendlyCalls?: ScheduledCall[];
    calendlySchedule?: CallSchedule;
};

export type ScheduledCall = {
    status: string;
    host: number;
    eventTime: string;
    eventURI: string;
    inserted: string;
};

/** When the specialists who help with the set-up are free. */
export type CallSchedule = {
    isLoading?: boolean;
    errors?: Errors | null;
    guides?: Array<{accountID: number; email: string; timeSlots: Array<{startTime: string; scheduleURL: string}>}>;
};

/** By the name of the violation, the IDs of the report fields that have it. */
export type ReportViolations = Partial<Record<ValueOf<typeof CONST.REPORT_VIOLATIONS>, Record<string, boolean | Record<string, never>>>>;

/** Who is writing, or leaving, by account ID or login. */
export type UsersTyping = Record<string, boolean>;
export type UsersLeavingRoom = boolean;
