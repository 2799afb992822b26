/** Kinds of expense by how they are entered. */
const REQUEST_TYPE = {
    MANUAL: 'manual',
    SCAN: 'scan',
    DISTANCE: 'distance',
    DISTANCE_MAP: 'distanceMap',
    DISTANCE_MANUAL: 'distanceManual',
    DISTANCE_GPS: 'distanceGPS',
    PER_DIEM: 'perDiem',
} as const;

export const iouConstants = {
    IOU: {
        /** Flows in which an expense is made. The values stand in addresses and end translation keys. */
        TYPE: {
            CREATE: 'create',
            SUBMIT: 'submit',
            REQUEST: 'request',
            TRACK: 'track',
            SPLIT: 'split',
            SPLIT_EXPENSE: 'split-expense',
            PAY: 'pay',
            SEND: 'send',
            INVOICE: 'invoice',
        },
        /** What a flow does with its expense. The values stand in addresses. */
        ACTION: {
            CREATE: 'create',
            EDIT: 'edit',
            SUBMIT: 'submit',
            CATEGORIZE: 'categorize',
            SHARE: 'share',
        },
        REQUEST_TYPE,
        /** What a report action did with an expense. Approving shares a menu with the payment types. */
        REPORT_ACTION_TYPE: {
            CREATE: 'create',
            TRACK: 'track',
            SPLIT: 'split',
            PAY: 'pay',
            APPROVE: 'approve',
            DELETE: 'delete',
            CANCEL: 'cancel',
            DECLINE: 'decline',
            REJECT: 'reject',
        },
        /** Operations that can be repeated after the upload of their receipt failed. */
        ACTION_PARAMS: {
            MONEY_REQUEST: 'moneyRequest',
            TRACK_EXPENSE: 'trackExpense',
            START_SPLIT_BILL: 'startSplitBill',
            REPLACE_RECEIPT: 'replaceReceipt',
        },
        ACCESS_VARIANTS: {
            CREATE: 'create',
        },

        PAYMENT_TYPE: {
            /** The app's own wallet. */
            LEDGERRA: 'ledgerra',
            /** The workspace's verified business bank account. */
            VBBA: 'vbba',
            ELSEWHERE: 'elsewhere',
        },
        PAYMENT_SELECTED: {
            BBA: 'businessBankAccount',
            PBA: 'personalBankAccount',
        },

        RECEIPT_STATE: {
            OPEN: 'OPEN',
            SCAN_READY: 'SCAN_READY',
            SCANNING: 'SCANNING',
            SCAN_COMPLETE: 'SCAN_COMPLETE',
            SCAN_FAILED: 'SCAN_FAILED',
        },
        /** Marks the errors of an expense that offer to send its receipt again. */
        RECEIPT_ERROR: 'receiptError',
        /** Receipts that are shown as a tile with their extension. */
        FILE_TYPES: {
            HTML: 'html',
            DOC: 'doc',
            DOCX: 'docx',
            SVG: 'svg',
        },

        /** The one expense being made. It never reaches the server and must not look like a key of the store. */
        OPTIMISTIC_TRANSACTION_ID: 'new',
        DEFAULT_AMOUNT: 0,
        /** Digits before the decimal separator. */
        AMOUNT_MAX_LENGTH: 8,
        /** Digits of a distance amount in hundredths. */
        DISTANCE_REQUEST_AMOUNT_MAX_LENGTH: 14,
        /** In miles or kilometres. */
        LONGEST_DISTANCE: 1_000_000,
        MAX_RECENT_REPORTS_TO_SHOW: 5,
        LOCATION_PERMISSION_PROMPT_THRESHOLD_DAYS: 7,
    },

    TRANSACTION: {
        /** The expenses of a card for which the company is liable may not be deleted. */
        LIABILITY_TYPE: {
            RESTRICT: 'corporate',
            ALLOW: 'personal',
        },
        DEFAULT_MERCHANT: 'Expense',
        /** Merchant of an expense that is still being completed. It counts as none. */
        PARTIAL_TRANSACTION_MERCHANT: '(no merchant)',
        /** Which form of an expense is meant while its waypoints are edited. */
        STATE: {
            CURRENT: 'current',
            DRAFT: 'draft',
            BACKUP: 'backup',
        },
        STATUS: {
            PENDING: 'Pending',
            POSTED: 'Posted',
        },
        TYPE: {
            CUSTOM_UNIT: 'customUnit',
            TIME: 'time',
        },
    },
    EXPENSE: {
        TYPE: {
            /** Card name of expenses that no card paid. */
            CASH_CARD_NAME: 'Cash expense',
        },
    },
    REQUEST_PREVIEW: {
        /** Characters of a merchant or description on an expense's card. */
        MAX_LENGTH: 83,
    },
    EDIT_REQUEST_FIELD: {
        AMOUNT: 'amount',
        CURRENCY: 'currency',
        DATE: 'date',
        DESCRIPTION: 'description',
        MERCHANT: 'merchant',
        CATEGORY: 'category',
        TAG: 'tag',
        RECEIPT: 'receipt',
        DISTANCE: 'distance',
        DISTANCE_RATE: 'distanceRate',
        TAX_RATE: 'taxRate',
        TAX_AMOUNT: 'taxAmount',
        ATTENDEES: 'attendees',
        REIMBURSABLE: 'reimbursable',
        BILLABLE: 'billable',
        REPORT: 'report',
    },
    /** Fields that a merged expense takes from one of the two. */
    MERGE_FIELDS: ['amount', 'merchant', 'category', 'tag', 'description', 'attendees', 'reimbursable', 'billable', 'created', 'reportID'],
    APPROVER_OPTIONS: {
        ADD_APPROVER: 'addApprover',
        BYPASS_APPROVER: 'bypassApprover',
    },

    /** The last thing somebody made with the create menu, offered again. */
    QUICK_ACTIONS: {
        REQUEST_MANUAL: 'requestManual',
        REQUEST_SCAN: 'requestScan',
        REQUEST_DISTANCE: 'requestDistance',
        PER_DIEM: 'perDiem',
        SPLIT_MANUAL: 'splitManual',
        SPLIT_SCAN: 'splitScan',
        SPLIT_DISTANCE: 'splitDistance',
        TRACK_MANUAL: 'trackManual',
        TRACK_SCAN: 'trackScan',
        TRACK_DISTANCE: 'trackDistance',
        SEND_MONEY: 'sendMoney',
        ASSIGN_TASK: 'assignTask',
    },

    NEXT_STEP: {
        ICONS: {
            HOURGLASS: 'hourglass',
            CHECKMARK: 'checkmark',
            STOPWATCH: 'stopwatch',
        },
        ACTOR_TYPE: {
            CURRENT_USER: 'currentUser',
            OTHER_USER: 'otherUser',
            UNSPECIFIED_ADMIN: 'unspecifiedAdmin',
        },
        ETA_TYPE: {
            KEY: 'key',
            DATE_TIME: 'dateTime',
        },
    },

    EXPORT_TEMPLATE_TYPES: {
        INTEGRATIONS: 'integrations',
        IN_APP: 'in-app',
    },
    /** Type of an export that only made a file and reached no accounting system. */
    EXPORT_TEMPLATE: 'exportTemplate',

    /** The receipt of the guided first scan. Its amount is in hundredths. */
    TEST_RECEIPT: {
        AMOUNT: 1275,
        CURRENCY: 'USD',
        MERCHANT: 'Corner Café',
        FILENAME: 'test_receipt',
        FILE_TYPE: 'image/png',
    },
    RECEIPTS_UPLOAD_PATH: '/Receipts',

    /** The create screen passes the name of the chosen tab on as the kind of expense. */
    TAB_REQUEST: REQUEST_TYPE,
    RECENT_WAYPOINTS_NUMBER: 20,
    YOUR_LOCATION_TEXT: 'Your Location',
    ANIMATION_PAID_BUTTON_HIDE_DELAY: 1000, // ms
} as const;
