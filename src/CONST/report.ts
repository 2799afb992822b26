import {REPORT_ACTION_TYPE, THREAD_DISABLED_ACTION_TYPES} from './reportActions';

/** The header's pay button and the preview's compare with one value. */
const PAY = 'pay';

const REPORT = {
    TYPE: {
        CHAT: 'chat',
        EXPENSE: 'expense',
        INVOICE: 'invoice',
        IOU: 'iou',
        TASK: 'task',
        TRIP: 'trip',
    },
    /** Kinds of the classic app. They are never listed here. */
    UNSUPPORTED_TYPE: {
        BILL: 'bill',
        PAYCHECK: 'paycheck',
    },
    CHAT_TYPE: {
        DOMAIN_ALL: 'domainAll',
        GROUP: 'group',
        INVOICE: 'invoiceRoom',
        POLICY_ADMINS: 'policyAdmins',
        POLICY_ANNOUNCE: 'policyAnnounce',
        POLICY_EXPENSE_CHAT: 'policyExpenseChat',
        POLICY_ROOM: 'policyRoom',
        SELF_DM: 'selfDM',
        SYSTEM: 'system',
        TRIP_ROOM: 'tripRoom',
    },
    /** Subject of the help pages for a report without a chat type. Chat types are looked up in the same table. */
    HELP_TYPE: {
        CHAT: 'helpChat',
        CHAT_DOVETTA: 'helpDovetta',
        EXPENSE_REPORT: 'helpExpenseReport',
        INVOICE: 'helpInvoice',
        IOU: 'helpIOU',
        TASK: 'helpTask',
    },

    /** The numbers grow along a report's life. */
    STATE_NUM: {
        OPEN: 0,
        SUBMITTED: 1,
        APPROVED: 2,
        BILLING: 3,
        AUTOREIMBURSED: 4,
    },
    STATUS_NUM: {
        OPEN: 0,
        SUBMITTED: 1,
        CLOSED: 2,
        APPROVED: 3,
        REIMBURSED: 4,
    },

    DEFAULT_REPORT_NAME: 'Chat Report',
    OWNER_ACCOUNT_ID_FAKE: 0,
    /** Expenses that lie on no report. */
    UNREPORTED_REPORT_ID: '0',
    UNREPORTED_PAGE_SIZE: 50,
    /** Expenses that were replaced by the parts they were split into. */
    SPLIT_REPORT_ID: '-2',

    WORKSPACE_CHAT_ROOMS: {
        ADMINS: '#admins',
        ANNOUNCE: '#announce',
    },
    VISIBILITY: {
        PUBLIC: 'public',
        PUBLIC_ANNOUNCE: 'public_announce',
        PRIVATE: 'private',
        RESTRICTED: 'restricted',
    },
    WRITE_CAPABILITIES: {
        ALL: 'all',
        ADMINS: 'admins',
    },
    NOTIFICATION_PREFERENCE: {
        ALWAYS: 'always',
        DAILY: 'daily',
        MUTE: 'mute',
        HIDDEN: 'hidden',
    },
    /** Rights that the server gives in one report. */
    PERMISSIONS: {
        READ: 'read',
        WRITE: 'write',
        SHARE: 'share',
        OWN: 'own',
        AUDITOR: 'auditor',
    },
    ROLE: {
        ADMIN: 'admin',
        MEMBER: 'member',
    },
    INVOICE_RECEIVER_TYPE: {
        INDIVIDUAL: 'individual',
        BUSINESS: 'business',
    },
    ARCHIVE_REASON: {
        DEFAULT: 'default',
        ACCOUNT_CLOSED: 'accountClosed',
        ACCOUNT_MERGED: 'accountMerged',
        REMOVED_FROM_POLICY: 'removedFromPolicy',
        POLICY_DELETED: 'policyDeleted',
        INVOICE_RECEIVER_POLICY_DELETED: 'invoiceReceiverPolicyDeleted',
        BOOKING_END_DATE_HAS_PASSED: 'bookingEndDateHasPassed',
    },
    CANCEL_PAYMENT_REASONS: {
        ADMIN: 'CANCEL_REASON_ADMIN',
        USER: 'CANCEL_REASON_USER',
    },
    MOVE_TYPE: {
        FROM: 'from',
        TO: 'to',
    },
    /** Why an expense is no longer on the report with which it was submitted. */
    LEAVING_CAUSE: {
        HELD: 'held',
        MOVED: 'moved',
        REJECTED: 'rejected',
    },

    ACTIONS: {
        TYPE: REPORT_ACTION_TYPE,
        THREAD_DISABLED: THREAD_DISABLED_ACTION_TYPES,
        /** Messages of one person within this time stand under one header. */
        MAX_GROUPING_TIME: 300_000, // ms
        /** Scrolled up further than this, the reader does not see a new message arrive. In points. */
        ACTION_VISIBLE_THRESHOLD: 250,
        LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD: 2000,
    },
    MESSAGE: {
        TYPE: {
            COMMENT: 'COMMENT',
            TEXT: 'TEXT',
        },
    },
    ACTIONABLE_MENTION_WHISPER_RESOLUTION: {
        INVITE: 'invited',
        INVITE_TO_SUBMIT_EXPENSE: 'inviteToSubmitExpense',
        NOTHING: 'nothing',
    },
    ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION: {
        CREATE: 'created',
        NOTHING: 'nothing',
    },
    ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION: {
        NOTHING: 'nothing',
    },
    ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION: {
        ACCEPT: 'accept',
        DECLINE: 'decline',
    },

    // The one main button of a report, the menu beside it, and the same two for a single expense
    PRIMARY_ACTIONS: {
        SUBMIT: 'submit',
        APPROVE: 'approve',
        PAY,
        EXPORT_TO_ACCOUNTING: 'exportToAccounting',
        REMOVE_HOLD: 'removeHold',
        REVIEW_DUPLICATES: 'reviewDuplicates',
        MARK_AS_CASH: 'markAsCash',
        MARK_AS_RESOLVED: 'markAsResolved',
    },
    SECONDARY_ACTIONS: {
        PAY,
        ADD_EXPENSE: 'addExpense',
        SUBMIT: 'submit',
        APPROVE: 'approve',
        UNAPPROVE: 'unapprove',
        CANCEL_PAYMENT: 'cancelPayment',
        RETRACT: 'retract',
        REOPEN: 'reopen',
        HOLD: 'hold',
        REMOVE_HOLD: 'removeHold',
        REJECT: 'reject',
        SPLIT: 'split',
        MERGE: 'merge',
        DUPLICATE: 'duplicate',
        EXPORT: 'export',
        DOWNLOAD_PDF: 'downloadPDF',
        CHANGE_WORKSPACE: 'changeWorkspace',
        CHANGE_APPROVER: 'changeApprover',
        VIEW_DETAILS: 'viewDetails',
        REPORT_LAYOUT: 'reportLayout',
        DELETE: 'delete',
    },
    TRANSACTION_PRIMARY_ACTIONS: {
        REMOVE_HOLD: 'removeHold',
        REVIEW_DUPLICATES: 'reviewDuplicates',
        KEEP_THIS_ONE: 'keepThisOne',
        MARK_AS_CASH: 'markAsCash',
        MARK_AS_RESOLVED: 'markAsResolved',
    },
    TRANSACTION_SECONDARY_ACTIONS: {
        HOLD: 'hold',
        REMOVE_HOLD: 'removeHold',
        REJECT: 'reject',
        /** Rejects the expenses chosen in a list. */
        REJECT_BULK: 'rejectBulk',
        SPLIT: 'split',
        MERGE: 'merge',
        DUPLICATE: 'duplicate',
        VIEW_DETAILS: 'viewDetails',
        DELETE: 'delete',
    },
    REPORT_PREVIEW_ACTIONS: {
        VIEW: 'view',
        SUBMIT: 'submit',
        APPROVE: 'approve',
        PAY,
        EXPORT_TO_ACCOUNTING: 'exportToAccounting',
        ADD_EXPENSE: 'addExpense',
    },
    ADD_EXPENSE_OPTIONS: {
        CREATE_NEW_EXPENSE: 'createNewExpense',
        TRACK_DISTANCE_EXPENSE: 'trackDistanceExpense',
        ADD_UNREPORTED_EXPENSE: 'addUnreportedExpense',
    },
    /** Names that share a menu with export templates of any name and with payment methods. */
    EXPORT_OPTIONS: {
        EXPORT_TO_INTEGRATION: 'exportToIntegration',
        MARK_AS_EXPORTED: 'markAsExported',
        DOWNLOAD_CSV: 'downloadCSV',
        EXPENSE_LEVEL_EXPORT: 'expenseLevelExport',
        REPORT_LEVEL_EXPORT: 'reportLevelExport',
    },
    /** Names by which the server knows its built-in layouts. */
    EXPORT_OPTION_LABELS: {
        DEFAULT_CSV: 'Default CSV',
        EXPENSE_LEVEL_EXPORT: 'All Data - expense level',
        REPORT_LEVEL_EXPORT: 'All Data - report level',
    },

    /** From this many reports on, the list switches to showing only unread ones. Each expense, report and task that has a thread counts too. */
    MAX_COUNT_BEFORE_FOCUS_UPDATE: 200,
    LAST_MESSAGE_TEXT_MAX_LENGTH: 200,
    MIN_LENGTH_LAST_MESSAGE_WITH_ELLIPSIS: 20,
    /** The three last expenses stay side by side, so the preview is never wider. In points. */
    CAROUSEL_MAX_WIDTH_WIDE: 680,
    TRANSACTION_PREVIEW: {
        CAROUSEL: {
            MIN_WIDE_WIDTH: 300,
            WIDE_HEIGHT: 270,
        },
        DUPLICATE: {
            WIDE_HEIGHT: 350,
        },
    },
} as const;

export const reportConstants = {
    REPORT,
    REPORT_NAME_LIMIT: 100,
    REPORT_DESCRIPTION: {MAX_LENGTH: 1000},
    REPORT_TITLE_FORMULA_LIMIT: 256,
    /** People named in the title of a group chat; the others are counted. */
    DISPLAY_PARTICIPANTS_LIMIT: 5,

    REPORT_FIELD_TYPES: {
        TEXT: 'text',
        DATE: 'date',
        LIST: 'list',
        FORMULA: 'formula',
    },
    FORMULA_PART_TYPES: {
        REPORT: 'report',
        FIELD: 'field',
        USER: 'user',
        FREETEXT: 'freetext',
    },
    /** Names of the problems of a report. They are looked for in this order. */
    REPORT_VIOLATIONS: {
        FIELD_REQUIRED: 'fieldRequired',
        /** No name but a length: a preview shows a longer text as "Review required". */
        RBR_MESSAGE_MAX_CHARACTERS_FOR_PREVIEW: 40,
    },
    /** The title is a report field too, but has a value of its own making. */
    REPORT_VIOLATIONS_EXCLUDED_FIELDS: {
        TEXT_TITLE: 'text_title',
    },
    REPORT_LAYOUT: {
        GROUP_BY: {
            CATEGORY: 'category',
            TAG: 'tag',
        },
    },

    // Why a report stands in the left-hand list, and why it has a dot there. The values end translation keys.
    REPORT_IN_LHN_REASONS: {
        HAS_DRAFT_COMMENT: 'hasDraftComment',
        HAS_GBR: 'hasGBR',
        PINNED_BY_USER: 'pinnedByUser',
        HAS_IOU_VIOLATIONS: 'hasIOUViolations',
        HAS_ADD_WORKSPACE_ROOM_ERRORS: 'hasAddWorkspaceRoomErrors',
        IS_UNREAD: 'isUnread',
        IS_ARCHIVED: 'isArchived',
        IS_SELF_DM: 'isSelfDM',
        IS_FOCUSED: 'isFocused',
        DEFAULT: 'default',
    },
    REQUIRES_ATTENTION_REASONS: {
        HAS_JOIN_REQUEST: 'hasJoinRequest',
        IS_UNREAD_WITH_MENTION: 'isUnreadWithMention',
        IS_WAITING_FOR_ASSIGNEE_TO_COMPLETE_ACTION: 'isWaitingForAssigneeToCompleteAction',
        HAS_CHILD_REPORT_AWAITING_ACTION: 'hasChildReportAwaitingAction',
        HAS_MISSING_INVOICE_BANK_ACCOUNT: 'hasMissingInvoiceBankAccount',
        HAS_UNRESOLVED_CARD_FRAUD_ALERT: 'hasUnresolvedCardFraudAlert',
    },
    RBR_REASONS: {
        HAS_ERRORS: 'hasErrors',
        HAS_VIOLATIONS: 'hasViolations',
        HAS_TRANSACTION_THREAD_VIOLATIONS: 'hasTransactionThreadViolations',
    },

    MODERATION: {
        MODERATOR_DECISION_PENDING: 'pending',
        MODERATOR_DECISION_PENDING_HIDE: 'pendingHide',
        MODERATOR_DECISION_PENDING_REMOVE: 'pendingRemove',
        MODERATOR_DECISION_APPROVED: 'approved',
        MODERATOR_DECISION_HIDDEN: 'hidden',
        FLAG_SEVERITY_SPAM: 'spam',
        FLAG_SEVERITY_INCONSIDERATE: 'inconsiderate',
        FLAG_SEVERITY_INTIMIDATION: 'intimidation',
        FLAG_SEVERITY_BULLYING: 'bullying',
        FLAG_SEVERITY_HARASSMENT: 'harassment',
        FLAG_SEVERITY_ASSAULT: 'assault',
    },

    ACTIONABLE_TRACK_EXPENSE_WHISPER_MESSAGE: 'What would you like to do with this expense?',
    TRANSLATION_KEYS: {
        ATTACHMENT: 'common.attachment',
    },
    /** Stands in place of the message that a file is sent with. */
    ATTACHMENT_MESSAGE_TEXT: '[Attachment]',
} as const;
