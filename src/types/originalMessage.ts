/*
 * Gives the payload of a report action its type, chosen by the action's name. OriginalMessage
 * looks the name up in ByName first, then tries the names of the workspace log and those of the
 * room log, and falls back to the fields that every action may carry. The names come from CONST by
 * type alone, so nothing of this remains at run time. No payload is checked against its type here:
 * code that reads one relies on the name and the payload belonging together.
 */
import type {CONST} from '@/CONST';
import type {Attendee} from './transaction';
import type {NestedValueOf, ValueOf} from './utils';

/**
 * CONST holds some names directly and others one level down, in groups such as POLICY_CHANGE_LOG
 * and ROOM_CHANGE_LOG. That is why the logs are read by their group.
 */
type ActionType = typeof CONST.REPORT.ACTIONS.TYPE;

export type PolicyChangeLogName = ValueOf<ActionType['POLICY_CHANGE_LOG']>;
export type RoomChangeLogName = ValueOf<ActionType['ROOM_CHANGE_LOG']>;
/**
 * Covers the names inside the groups too. As the default argument of OriginalMessage it is
 * resolved name by name, which gives a union of payloads. Before the name is narrowed, only fields
 * that all members of the union share can be read.
 */
export type ReportActionName = NestedValueOf<ActionType>;

/** What a submitted report tells of an expense that is no longer on it. The amount is what was spent. */
type LeftExpense = {cause: ValueOf<typeof CONST.REPORT.LEAVING_CAUSE>; amount: number; currency: string; merchant: string};

/** What every action may carry. */
type Common = {
    html?: string;
    lastModified?: string;
    /**
     * Can be a text or a flag, so a comparison with `true` misses the text form.
     */
    deleted?: string | boolean;
    /** Only these accounts see the action. */
    whisperedTo?: number[];
};

/**
 * Shared by the actions that submit, approve, forward or unapprove a report. Amount and currency
 * are required here, but the external workflow's actions use it through Partial and may lack both.
 */
type AmountOnReport = Common & {
    amount: number;
    currency: string;
    expenseReportID?: string;
    workflow?: string;
    /** An external workflow's next person. */
    to?: string;
    automaticAction?: boolean;
    harvesting?: boolean;
    message?: string;
};

export type OriginalMessageComment = Common & {
    source?: string;
    taskReportID?: string;
    edits?: string[];
    childReportID?: string;
    /** The calendar bot's list of days out of office. */
    events?: OOOEvent[];
};

/** `id` is the calendar's own. Whole days are dates, and the last one counts too. Parts of a day are times. */
export type OOOEvent = {id: string; summary?: string; start?: string; end?: string};

/**
 * Only `type` is certain. The IDs, the amount and the currency may all be missing, even where the
 * type suggests that they belong to the action.
 */
export type OriginalMessageIOU = Common & {
    type: ValueOf<typeof CONST.IOU.REPORT_ACTION_TYPE>;
    IOUTransactionID?: string;
    IOUReportID?: string;
    amount?: number;
    currency?: string;
    comment?: string;
    participantAccountIDs?: number[];
    paymentType?: ValueOf<typeof CONST.IOU.PAYMENT_TYPE>;
    payAsBusiness?: boolean;
    /**
     * A number here, while the action that asks for a director's information has its
     * `bankAccountID` as a string. Comparing the two with `===` fails unless one is converted.
     */
    bankAccountID?: number;
    /** The end of the number of the account or card from which an invoice was paid. Its sender knows no other. */
    lastFour?: string;
    cancellationReason?: string;
    automaticAction?: boolean;
    /** On money that was sent without an expense before it. */
    IOUDetails?: {amount: number; currency: string; comment: string};
};

/**
 * Each change is a pair, the earlier value under `old…` and the new one under the bare name: a
 * merchant changed from Cafe to Bar gives `oldMerchant` 'Cafe' and `merchant` 'Bar'. Comments and
 * attendees differ, with the new value under `newComment` and `newAttendees`. Code that builds
 * field names from a prefix has to treat those two separately.
 */
export type OriginalMessageModifiedExpense = Common & {
    oldMerchant?: string;
    merchant?: string;
    oldCreated?: string;
    created?: string;
    oldComment?: string;
    newComment?: string;
    oldAttendees?: Attendee[];
    newAttendees?: Attendee[];
    oldAmount?: number;
    amount?: number;
    oldCurrency?: string;
    currency?: string;
    oldCategory?: string;
    category?: string;
    oldTag?: string;
    tag?: string;
    oldTaxRate?: string;
    taxRate?: string;
    oldTaxAmount?: number;
    taxAmount?: number;
    /**
     * Texts, not flags, for reimbursable and billable alike. Any text that is not empty counts as
     * true in a condition, even 'false', so compare the text itself.
     */
    oldReimbursable?: string;
    reimbursable?: string;
    oldBillable?: string;
    billable?: string;
    source?: string;
    // On expenses that came from another report
    movedFromReport?: string;
    movedToReportID?: string;
    aiGenerated?: boolean;
};

export type OriginalMessageExportedToIntegration = Common & {
    label: string;
    markedManually?: boolean;
    automaticAction?: boolean;
    inProgress?: boolean;
    reimbursableUrls?: string[];
    nonReimbursableUrls?: string[];
    /**
     * The messages are grouped under keys, unlike those of INTEGRATIONS_MESSAGE, which are a plain
     * list. Code for both has to tell them apart by the action's name.
     */
    result?: {success: boolean; messages?: Record<string, string[]>};
    type?: string;
};

/**
 * The payload of six actions, from assigning a card to replacing one. A field that only one of
 * them needs should be optional, as all six share this type.
 */
export type OriginalMessageCard = Common & {
    assigneeAccountID: number;
    cardID: number;
    currentUserAccountID?: number;
    hadMissingAddress?: boolean;
};

export type OriginalMessageCardFraudAlert = Common & {
    cardID: number;
    maskedCardNumber: string;
    triggerAmount: number;
    triggerMerchant: string;
    /**
     * Optional although the amount is required, so showing the amount needs an answer for a
     * missing currency.
     */
    currency?: string;
    resolution?: string | null;
};

/** Fields of a change to a workspace. Which are there depends on the change. */
export type OriginalMessagePolicyChangeLog = Common & {
    email?: string;
    role?: string;
    name?: string;
    field?: string;
    /**
     * Several changes in one action. A single change can stand in `field`, `oldValue` and
     * `newValue` beside it instead, so a reader has to consider both forms.
     */
    fields?: {field: string; oldValue?: string | number | boolean | null; newValue?: string | number | boolean | null}[];
    updatedField?: string;
    /**
     * 0, false and null are all possible values. A test for truth would take a limit raised from 0
     * to 50 for one that had no earlier value; compare with undefined to find out whether the
     * field is there.
     */
    oldValue?: string | number | boolean | null;
    newValue?: string | number | boolean | null;
    oldName?: string;
    newName?: string;
    enabled?: boolean;
    /**
     * A string, whereas `toggledOptionsCount` is a number. Convert it before counting or choosing
     * a plural.
     */
    count?: string;
    currency?: string;
    oldCurrency?: string;
    newCurrency?: string;
    policyName?: string;
    oldRole?: string;
    oldDescription?: string;
    newDescription?: string;
    oldFrequency?: string;
    newFrequency?: string;
    oldDefaultBillable?: string;
    newDefaultBillable?: string;
    oldDefaultReimbursable?: string;
    newDefaultReimbursable?: string;
    oldMaxExpenseAmount?: number;
    newMaxExpenseAmount?: number;
    oldMaxExpenseAmountNoReceipt?: number;
    newMaxExpenseAmountNoReceipt?: number;
    oldLimit?: number;
    newLimit?: number;
    oldAuditRate?: number;
    newAuditRate?: number;
    // Approvers
    approver?: {email: string};
    /**
     * These entries know people by email only. The separate `approver…` fields further down can
     * also carry an account ID and a name, so the same person may be described in either way.
     */
    previousApprover?: {email: string};
    approvers?: {email: string}[];
    members?: {email: string}[];
    forwardsTo?: {email: string};
    previousForwardsTo?: {email: string};
    isDefaultApprover?: boolean;
    wasDefaultApprover?: boolean;
    approverAccountID?: number;
    approverEmail?: string;
    approverName?: string;
    oldApproverEmail?: string;
    oldApproverName?: string;
    newApproverEmail?: string;
    newApproverName?: string;
    // Features, fields, tags, taxes and rates
    featureName?: string;
    connectionName?: string;
    categoryName?: string;
    fieldName?: string;
    fieldType?: string;
    updateType?: string;
    defaultValue?: string;
    optionName?: string;
    optionEnabled?: boolean;
    allEnabled?: boolean;
    toggledOptionsCount?: number;
    tagListName?: string;
    tagName?: string;
    taxName?: string;
    customUnitName?: string;
    customUnitRateName?: string;
    rateName?: string;
    /**
     * Tax percentages are strings, while the audit rates above are numbers.
     */
    oldTaxPercentage?: string;
    newTaxPercentage?: string;
    // Changes to the members of a room, told in the workspace's own log
    targetAccountIDs?: number[];
    roomName?: string;
    /**
     * May arrive as a number or a string. Bring it to one form before comparing it: 123 === '123'
     * is false.
     */
    reportID?: number | string;
};

/**
 * `targetAccountIDs`, `roomName` and `reportID` have the same names and types as in the
 * workspace's log, so code that tells of changed members can read both payloads alike.
 */
export type OriginalMessageRoomChangeLog = Common & {
    targetAccountIDs?: number[];
    roomName?: string;
    reportID?: number | string;
    description?: string;
    avatarURL?: string;
};

/**
 * Pairs single action names with their payloads. Each of them includes Common, so `whisperedTo`
 * and the like can be read from any. A name that is missing here still compiles: outside the two
 * logs, its payload is then typed as Common and its own fields cannot be read. An entry here also
 * takes precedence over the logs' general types.
 */
type ByName = {
    [CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT]: OriginalMessageComment;
    [CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_ADD_PAYMENT_CARD]: Common;
    [CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_CARD_FRAUD_ALERT]: OriginalMessageCardFraudAlert;
    [CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST]: Common & {
        accountID?: number;
        policyID: string;
        email?: string;
        choice: ValueOf<typeof CONST.REPORT.ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION> | '';
    };
    /**
     * The account IDs are required and the emails are not, so the IDs are what code can count on
     * to identify the people mentioned. `resolution` can be missing as well as null.
     */
    [CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_MENTION_WHISPER]: Common & {
        inviteeAccountIDs: number[];
        inviteeEmails?: string[];
        reportID?: number | string;
        resolution?: ValueOf<typeof CONST.REPORT.ACTIONABLE_MENTION_WHISPER_RESOLUTION> | null;
    };
    [CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_REPORT_MENTION_WHISPER]: Common & {
        reportNames?: string[];
        mentionedAccountIDs?: number[];
        reportActionID?: string;
        reportID?: number | string;
        resolution?: ValueOf<typeof CONST.REPORT.ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION> | null;
    };
    [CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER]: Common & {
        transactionID: string;
        /** Nothing, or the way in which the expense was moved. */
        resolution?: ValueOf<typeof CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION> | ValueOf<typeof CONST.IOU.ACTION> | null;
    };
    /**
     * The same shape as the description options below except for the field with the choice,
     * `selectedCategory` here and `selectedDescription` there. Shared code has to pick the field
     * by the action's name.
     */
    [CONST.REPORT.ACTIONS.TYPE.DOVETTA_CATEGORY_OPTIONS]: Common & {options: string[]; agentZeroRequestID?: string; selectedCategory?: string};
    [CONST.REPORT.ACTIONS.TYPE.DOVETTA_DESCRIPTION_OPTIONS]: Common & {options: string[]; agentZeroRequestID?: string; selectedDescription?: string};

    [CONST.REPORT.ACTIONS.TYPE.APPROVED]: AmountOnReport;
    [CONST.REPORT.ACTIONS.TYPE.FORWARDED]: AmountOnReport;
    [CONST.REPORT.ACTIONS.TYPE.SUBMITTED]: AmountOnReport;
    [CONST.REPORT.ACTIONS.TYPE.SUBMITTED_AND_CLOSED]: AmountOnReport;
    [CONST.REPORT.ACTIONS.TYPE.UNAPPROVED]: AmountOnReport;
    /**
     * Partial makes the amount and currency optional. Code written for SUBMITTED or FORWARDED
     * cannot take this payload without handling their absence.
     */
    [CONST.REPORT.ACTIONS.TYPE.DYNAMIC_EXTERNAL_WORKFLOW_SUBMITTED]: Partial<AmountOnReport>;
    [CONST.REPORT.ACTIONS.TYPE.DYNAMIC_EXTERNAL_WORKFLOW_FORWARDED]: Partial<AmountOnReport>;
    /**
     * Here `to` is required, while the submitting and forwarding actions may leave it out.
     */
    [CONST.REPORT.ACTIONS.TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED]: Common & {to: string};
    [CONST.REPORT.ACTIONS.TYPE.CHANGE_FIELD]: Common & {fieldName: string; newType: string; newValue: string; oldType: string; oldValue: string};
    /**
     * Only the new workspace is certain. `fromPolicy` may be missing, so a sentence naming both
     * workspaces needs a form without the old one.
     */
    [CONST.REPORT.ACTIONS.TYPE.CHANGE_POLICY]: Common & {
        fromPolicy?: string;
        /** For those who are not of that workspace. */
        fromPolicyName?: string;
        toPolicy: string;
        automaticAction?: boolean;
    };
    [CONST.REPORT.ACTIONS.TYPE.CLOSED]: Common & {
        policyName?: string;
        reason: ValueOf<typeof CONST.REPORT.ARCHIVE_REASON>;
        oldAccountID?: number;
        newAccountID?: number;
        receiverPolicyName?: string;
    };
    [CONST.REPORT.ACTIONS.TYPE.MOVED]: Common & {fromPolicyID?: string; toPolicyID: string; newParentReportID: string; movedReportID: string};
    [CONST.REPORT.ACTIONS.TYPE.RENAMED]: Common & {oldName: string; newName: string};
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: Common & {linkedReportID: string; accountID?: number};
    [CONST.REPORT.ACTIONS.TYPE.REROUTE]: Common & {mentionedAccountIDs: number[]};
    [CONST.REPORT.ACTIONS.TYPE.SHARE]: Common & {to: string};
    [CONST.REPORT.ACTIONS.TYPE.UNSHARE]: Common & {to: string};
    [CONST.REPORT.ACTIONS.TYPE.TAKE_CONTROL]: Common & {mentionedAccountIDs: number[]};

    [CONST.REPORT.ACTIONS.TYPE.IOU]: OriginalMessageIOU;
    [CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE]: OriginalMessageModifiedExpense;
    [CONST.REPORT.ACTIONS.TYPE.DELETED_TRANSACTION]: Common & {amount?: number; currency?: string; merchant?: string};
    /**
     * Either report may be missing, and so may each detail of the expense that left. Check
     * `cause`, `amount`, `currency` and `merchant` one by one, as one being there does not promise
     * the others.
     */
    [CONST.REPORT.ACTIONS.TYPE.MOVED_TRANSACTION]: Common & {fromReportID?: string; toReportID?: string} & Partial<LeftExpense>;
    /**
     * The origin is required here, unlike in MOVED_TRANSACTION, and there is no field for a
     * destination.
     */
    [CONST.REPORT.ACTIONS.TYPE.UNREPORTED_TRANSACTION]: Common & {fromReportID: string};
    [CONST.REPORT.ACTIONS.TYPE.DISMISSED_VIOLATION]: Common & {reason: string; violationName: string};
    [CONST.REPORT.ACTIONS.TYPE.MANAGER_DETACH_RECEIPT]: Common & {transactionID: string; merchant: string};

    [CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_QUEUED]: Common & {paymentType: ValueOf<typeof CONST.IOU.PAYMENT_TYPE>};
    /**
     * Reason, amount and currency are all required here. REIMBURSEMENT_CANCELED makes the three
     * optional, and REIMBURSEMENT_ACH_CANCELED only the reason, so code for all of them has to
     * follow the loosest.
     */
    [CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_DEQUEUED]: Common & {
        cancellationReason: string;
        expenseReportID?: string;
        amount: number;
        currency: string;
        /** The workspace in which it was paid, when it has been moved since. Empty when it was paid between friends. */
        paidIn?: string;
    };
    [CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_CANCELED]: Common & {cancellationReason?: string; expenseReportID?: string; amount?: number; currency?: string};
    /**
     * The amount is a string, while the other payloads here have numbers. Adding to it without
     * converting joins the texts: '500' + 100 gives '500100'.
     */
    [CONST.REPORT.ACTIONS.TYPE.MARK_REIMBURSED_FROM_INTEGRATION]: Common & {amount: string; currency: string};
    [CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_ACH_CANCELED]: Common & {
        cancellationReason?: string;
        expenseReportID?: string;
        amount: number;
        currency: string;
    };
    [CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED]: Common & {
        bankAccountLastFour: string;
        currency: string;
        policyID: string;
        /**
         * A string, unlike the number in the payload of an IOU action.
         */
        bankAccountID: string;
        /** Where the account is, which decides what papers a director has to show. */
        country?: string;
        /** Who connects the account. */
        memberName?: string;
        completed?: boolean;
    };

    [CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION]: OriginalMessageExportedToIntegration;
    /**
     * `result`, its list of messages and its link are optional at every level, down to the link's
     * text and address.
     */
    [CONST.REPORT.ACTIONS.TYPE.INTEGRATIONS_MESSAGE]: Common & {label: string; result?: {messages?: string[]; link?: {text?: string; url?: string}}};
    [CONST.REPORT.ACTIONS.TYPE.INTEGRATION_SYNC_FAILED]: Common & {label: string; source?: string; errorMessage: string};
    [CONST.REPORT.ACTIONS.TYPE.COMPANY_CARD_CONNECTION_BROKEN]: Common & {policyID: string; feedName: string};
    [CONST.REPORT.ACTIONS.TYPE.CARD_ASSIGNED]: OriginalMessageCard;
    [CONST.REPORT.ACTIONS.TYPE.CARD_ISSUED]: OriginalMessageCard;
    [CONST.REPORT.ACTIONS.TYPE.CARD_ISSUED_VIRTUAL]: OriginalMessageCard;
    [CONST.REPORT.ACTIONS.TYPE.CARD_MISSING_ADDRESS]: OriginalMessageCard;
    [CONST.REPORT.ACTIONS.TYPE.CARD_REPLACED]: OriginalMessageCard;
    [CONST.REPORT.ACTIONS.TYPE.CARD_REPLACED_VIRTUAL]: OriginalMessageCard;

    [CONST.REPORT.ACTIONS.TYPE.TASK_CANCELLED]: OriginalMessageTask;
    [CONST.REPORT.ACTIONS.TYPE.TASK_COMPLETED]: OriginalMessageTask;
    [CONST.REPORT.ACTIONS.TYPE.TASK_EDITED]: OriginalMessageTask;
    [CONST.REPORT.ACTIONS.TYPE.TASK_REOPENED]: OriginalMessageTask;

    /**
     * Points to its report by the same field as REPORT_PREVIEW, but has no `accountID`.
     */
    [CONST.REPORT.ACTIONS.TYPE.TRIP_PREVIEW]: Common & {linkedReportID: string};
    [CONST.REPORT.ACTIONS.TYPE.DEMOTED_FROM_WORKSPACE]: Common & {policyName?: string; oldRole?: string};
    [CONST.REPORT.ACTIONS.TYPE.REMOVED_FROM_APPROVAL_CHAIN]: Common & {submittersAccountIDs: number[]};
};

/**
 * Serves the four task actions. `taskReportID` is optional, so the task cannot be looked up from
 * the payload in every case. A comment's payload can carry a `taskReportID` as well, so the field
 * alone does not mark a task action.
 */
export type OriginalMessageTask = Common & {
    taskReportID?: string;
    text?: string;
    type?: string;
};

/** The payload of an action of the given name. */
export type OriginalMessage<Name extends ReportActionName = ReportActionName> = Name extends keyof ByName
    ? ByName[Name]
    : Name extends PolicyChangeLogName
      ? OriginalMessagePolicyChangeLog
      : Name extends RoomChangeLogName
        ? OriginalMessageRoomChangeLog
        : Common;
