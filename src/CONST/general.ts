import {CONFIG} from '@/CONFIG';

const EMPTY_ARRAY: readonly never[] = Object.freeze([]);
const EMPTY_OBJECT: Readonly<Record<string, never>> = Object.freeze({});

export const generalConstants = {
    /** Stands for "no ID" where a number is needed. */
    DEFAULT_NUMBER_ID: 0,
    /** One object for all, so that a missing list is the same list in every render. */
    EMPTY_ARRAY,
    EMPTY_OBJECT,

    // The digits of the largest 64-bit ID, 18446744073709551615, cut into parts that fit a number
    MAX_64BIT_LEFT_PART: 184_467,
    MAX_64BIT_MIDDLE_PART: 4_407_370,
    MAX_64BIT_RIGHT_PART: 9_551_615,
    MAX_INT_FOR_RANDOM_7_DIGIT_VALUE: 10_000_000,

    /** The build setting holds these texts, and names of measurements contain them. */
    ENVIRONMENT: {
        DEV: 'development',
        ADHOC: 'adhoc',
        STAGING: 'staging',
        PRODUCTION: 'production',
    },
    /** Shown on ad hoc builds. */
    PULL_REQUEST_NUMBER: CONFIG.PULL_REQUEST_NUMBER,
    PLATFORM: {
        IOS: 'ios',
        ANDROID: 'android',
        WEB: 'web',
        MOBILE_WEB: 'mobileweb',
    },
    OS: {
        WINDOWS: 'Windows',
        MAC_OS: 'Mac OS',
        ANDROID: 'Android',
        IOS: 'iOS',
        LINUX: 'Linux',
        NATIVE: 'Native',
    },
    BROWSER: {
        CHROME: 'chrome',
        FIREFOX: 'firefox',
        SAFARI: 'safari',
        EDGE: 'edge',
        OPERA: 'opera',
        OTHER: 'other',
    },
    /** States of the app as the device reports them. */
    APP_STATE: {
        ACTIVE: 'active',
        BACKGROUND: 'background',
        INACTIVE: 'inactive',
    },
    BOOT_SPLASH_STATE: {
        VISIBLE: 'visible',
        READY_TO_BE_HIDDEN: 'readyToBeHidden',
        HIDDEN: 'hidden',
    },

    LOCALES: {
        DEFAULT: 'en',
        EN: 'en',
        ES: 'es',
        DE: 'de',
        FR: 'fr',
        IT: 'it',
        JA: 'ja',
        NL: 'nl',
        PL: 'pl',
        PT_BR: 'pt-BR',
        ZH_HANS: 'zh-hans',
    },
    /** What our own people see in place of a text that no table has. */
    MISSING_TRANSLATION: 'MISSING TRANSLATION',

    PRIORITY_MODE: {
        DEFAULT: 'default',
        /** Focus mode: only unread and pinned chats. */
        GSD: 'gsd',
    },
    THEME: {
        DEFAULT: 'system',
        SYSTEM: 'system',
        LIGHT: 'light',
        DARK: 'dark',
        FALLBACK: 'dark',
    },

    /** What is being done to a record that the server has not confirmed yet. */
    RED_BRICK_ROAD_PENDING_ACTION: {
        ADD: 'add',
        UPDATE: 'update',
        DELETE: 'delete',
    },
    /** The fields in which a record, or an entry of it, tells what waits for the server and what has failed. */
    OFFLINE_MARKS: ['errorFields', 'errors', 'pendingAction', 'pendingFields'] as readonly string[],
    BRICK_ROAD_INDICATOR_STATUS: {
        ERROR: 'error',
        INFO: 'info',
    },
    /** Why the settings tab has a dot. The tests run in this order. */
    INDICATOR_STATUS: {
        HAS_USER_WALLET_ERRORS: 'hasUserWalletErrors',
        HAS_PAYMENT_METHOD_ERROR: 'hasPaymentMethodError',
        HAS_POLICY_ERRORS: 'hasPolicyErrors',
        HAS_CUSTOM_UNITS_ERROR: 'hasCustomUnitsError',
        HAS_EMPLOYEE_LIST_ERROR: 'hasEmployeeListError',
        HAS_SYNC_ERRORS: 'hasSyncErrors',
        HAS_QBO_EXPORT_ERROR: 'hasQBOExportError',
        HAS_UBER_CREDENTIALS_ERROR: 'hasUberCredentialsError',
        HAS_CARD_FEED_ERROR: 'hasCardFeedError',
        HAS_SUBSCRIPTION_ERRORS: 'hasSubscriptionErrors',
        HAS_REIMBURSEMENT_ACCOUNT_ERRORS: 'hasReimbursementAccountErrors',
        HAS_LOGIN_LIST_ERROR: 'hasLoginListError',
        HAS_PHONE_NUMBER_ERROR: 'hasPhoneNumberError',
        HAS_VACATION_DELEGATE_ERROR: 'hasVacationDelegateError',
        HAS_WALLET_TERMS_ERRORS: 'hasWalletTermsErrors',
        HAS_LOGIN_LIST_INFO: 'hasLoginListInfo',
        HAS_SUBSCRIPTION_INFO: 'hasSubscriptionInfo',
    },

    /** Features that only some people have yet. */
    BETAS: {
        /** Switches every beta on. */
        ALL: 'all',
        ASAP_SUBMIT: 'asapSubmit',
        CUSTOM_REPORT_NAMES: 'customReportNames',
        DEFAULT_ROOMS: 'defaultRooms',
        IS_TRAVEL_VERIFIED: 'isTravelVerified',
        LEDGERRA_CARD_EU_UK: 'ledgerraCardEuUk',
        /** Sales tax of the United States is imported from NetSuite and exported to it. */
        NETSUITE_UNITED_STATES_TAX: 'netsuiteUnitedStatesTax',
        NUVO_PROBEWICK: 'nuvoProbewick',
        PLAID_COMPANY_CARDS: 'plaidCompanyCards',
        PREVENT_SPOTNANA_TRAVEL: 'preventSpotnanaTravel',
    },

    // Characters
    COLON: ':',
    /** Callers put the blanks around it. */
    DOT_SEPARATOR: '•',
    SPACE_LENGTH: 1,
    /** Between a category or tag and the one below it. */
    PARENT_CHILD_SEPARATOR: ': ',
    /** Before each level of a nested list. */
    INDENTS: '    ',
    UNICODE: {
        /** Makes the text after it run from left to right, whatever its letters. */
        LTR: '\u200E',
    },

    // Lengths of texts. A text as long as its limit is still accepted.
    MAX_COMMENT_LENGTH: 10_000,
    /** Of a workspace's name inside the text of a menu entry. */
    ADDITIONAL_ALLOWED_CHARACTERS: 20,
    /** Longer texts are sent without formatting. */
    MAX_MARKUP_LENGTH: 10_000,
    DESCRIPTION_LIMIT: 1000,
    TITLE_CHARACTER_LIMIT: 100,
    TASK_TITLE_CHARACTER_LIMIT: 100,
    STANDARD_LENGTH_LIMIT: 100,
    FORM_CHARACTER_LIMIT: 50,
    LOGIN_CHARACTER_LIMIT: 254,
    STATE_CHARACTER_LIMIT: 32,
    STATUS_TEXT_MAX_LENGTH: 100,
    MERCHANT_NAME_MAX_BYTES: 255,
    API_TRANSACTION_CATEGORY_MAX_LENGTH: 255,
    API_TRANSACTION_TAG_MAX_LENGTH: 255,
    MAX_LENGTH_256: 256,
    NAME: {MAX_LENGTH: 50},
    LEGAL_NAME: {MAX_LENGTH: 40},

    /** Lists with this many entries get a search field. */
    STANDARD_LIST_ITEM_LIMIT: 12,
    SEARCH_ITEM_LIMIT: 15,
    /** A timer cannot wait longer than 2^31 - 1 ms, about 24 days. */
    LIMIT_TIMEOUT: 2_147_483_647,

    // The store's own database, for the troubleshooting page
    DEFAULT_DB_NAME: 'KorundDB',
    DEFAULT_TABLE_NAME: 'keyvaluepairs',
    DEFAULT_KORUND_DUMP_FILE_NAME: 'korund-state.txt',
    DOWNLOADS_PATH: '/Downloads',
    /** What an ID looks like when it was missing and became text. Records under such keys are never stored. */
    SKIPPABLE_COLLECTION_MEMBER_IDS: ['undefined', 'null', 'NaN', ''],
} as const;
