/** How the app talks to the server. */
export const networkConstants = {
    NETWORK: {
        METHOD: {
            GET: 'get',
            POST: 'post',
        },
        NETWORK_STATUS: {
            ONLINE: 'online',
            OFFLINE: 'offline',
            UNKNOWN: 'unknown',
        },
        // A failed request waits a random time between the first two, and twice as long after each further failure
        MIN_RETRY_WAIT_TIME_MS: 10,
        MAX_RANDOM_RETRY_WAIT_TIME_MS: 100,
        MAX_RETRY_WAIT_TIME_MS: 10_000,
        MAX_REQUEST_RETRIES: 10,
        /** Opening the app gives up sooner, because somebody is looking at an empty screen. */
        MAX_OPEN_APP_REQUEST_RETRIES: 4,
        /** A request that takes longer makes the app test the connection. */
        MAX_PENDING_TIME_MS: 10_000,
        RECHECK_INTERVAL_MS: 60_000,
        PROCESS_REQUEST_DELAY_MS: 1000,
    },
    DEFAULT_NETWORK_DATA: {isOffline: false},

    /** The server learns these with each request. */
    API_REQUEST_TYPE: {
        READ: 'read',
        WRITE: 'write',
        MAKE_REQUEST_WITH_SIDE_EFFECTS: 'makeRequestWithSideEffects',
    },
    /** How a list of changes reached the app. */
    KORUND_UPDATE_TYPES: {
        HTTPS: 'https',
        PUSHER: 'pusher',
        AIRSHIP: 'airship',
    },
    JSON_CODE: {
        SUCCESS: 200,
        BAD_REQUEST: 400,
        INCORRECT_MAGIC_CODE: 401,
        NOT_FOUND: 404,
        NOT_AUTHENTICATED: 407,
        LEDGERRA_ERROR: 500,
        /** Somebody is to act for a person in workspaces that they don't belong to. */
        NOT_IN_ALL_WORKSPACES: 305,
        /** Signing in again will not help either. */
        UNABLE_TO_RETRY: -1,
    },
    /** Why the server has refused a command, as far as the person can do something about it. Each has a text under `refusals`. */
    REFUSAL_REASON: {
        NOT_ALLOWED: 'notAllowed',
        GONE: 'gone',
        NO_MEMBER: 'noMember',
        NEEDS_UPPER_PLAN: 'needsUpperPlan',
        LIMITED_ACCESS: 'limitedAccess',
        TOO_MANY_CODES: 'tooManyCodes',
        ACCOUNT_LOCKED: 'accountLocked',
        /** Who is to be paid has no account any more. */
        ACCOUNT_CLOSED: 'accountClosed',
        /** Somebody would lose money with it, or a workspace. */
        ACCOUNT_IN_USE: 'accountInUse',
        AMOUNT_CHANGED: 'amountChanged',
        /** That of a trip or a per diem. */
        RATE_GONE: 'rateGone',
        NO_EXCHANGE_RATE: 'noExchangeRate',
        /** There is nothing to pay from. */
        NO_ACCOUNT: 'noAccount',
        /** What customers have paid hasn't reached the workspace's account. */
        INVOICES_ON_THEIR_WAY: 'invoicesOnTheirWay',
        /** The account's owner has shared it for other workspaces. */
        SHARED_ACCOUNT: 'sharedAccount',
        /** A bank account that can't be taken away. */
        PAYS_FOR_CARDS: 'paysForCards',
        // A card that cannot be given to somebody
        CARDHOLDER_LEFT: 'cardholderLeft',
        NO_SETTLEMENT_ACCOUNT: 'noSettlementAccount',
        ON_HOLD: 'onHold',
        /** More goes out than the approver has seen. */
        MORE_TO_REPAY: 'moreToRepay',
        /** With a card of a workspace, so the expense can go to no other place. */
        PAID_BY_COMPANY: 'paidByCompany',
        RECEIPT_SCANNING: 'receiptScanning',
        ROOM_NAME_TAKEN: 'roomNameTaken',
        // The state in which a report is by now
        REPORT_OPEN: 'reportOpen',
        REPORT_SUBMITTED: 'reportSubmitted',
        REPORT_FORWARDED: 'reportForwarded',
        REPORT_APPROVED: 'reportApproved',
        REPORT_PAID: 'reportPaid',
        PAYMENT_CANCELED: 'paymentCanceled',
        REPORT_CLOSED: 'reportClosed',
        REPORT_EXPORTED: 'reportExported',
        /** A workspace keeps its books in one system. */
        OTHER_SYSTEM_CONNECTED: 'otherSystemConnected',
        // A company's domain
        DOMAIN_NOT_VERIFIED: 'domainNotVerified',
        NO_DOMAIN_RECORD: 'noDomainRecord',
        WRONG_DOMAIN_RECORD: 'wrongDomainRecord',
        WRONG_SAML_METADATA: 'wrongSAMLMetadata',
        CONTACT_NOT_OF_DOMAIN: 'contactNotOfDomain',
    },
    ERROR: {
        // Names and messages of errors that the queues know
        REQUEST_CANCELLED: 'AbortError',
        FAILED_TO_FETCH: 'Failed to fetch',
        NETWORK_REQUEST_FAILED: 'Network request failed',
        LEDGERRA_SERVICE_INTERRUPTED: 'Ledgerra service interrupted',
        GATEWAY_TIMEOUT: 'Gateway Timeout',
        BAD_GATEWAY: 'Bad Gateway',
        DUPLICATE_RECORD: 'A record already exists with this ID',
        THROTTLED: 'Too many requests, please wait',
        // Kinds of error of the real-time channel
        PUSHER_ERROR: 'PusherError',
        WEB_SOCKET_ERROR: 'WebSocketError',
        // Messages of errors that replace the whole app by a page of their own
        UPDATE_REQUIRED: 'This version of the app is no longer supported',
        DESKTOP_APP_RETIRED: 'The desktop app is retired',
        /** Part of what accounting systems answer to a wrong password. */
        INTEGRATION_MESSAGE_INVALID_CREDENTIALS: 'Invalid credentials',
        /** Opens the log lines that somebody has to look into. */
        ENSURE_BUG_BOT: 'ENSURE_BUGBOT',
    },

    /** Ends of a list that is loaded page by page. Real items have numbers as IDs. */
    PAGINATION_START_ID: '-1',
    PAGINATION_END_ID: '-2',

    PUSHER: {
        PRIVATE_USER_CHANNEL_PREFIX: 'private-user-accountID-',
        PRIVATE_REPORT_CHANNEL_PREFIX: 'private-report-reportID-',
    },
} as const;
