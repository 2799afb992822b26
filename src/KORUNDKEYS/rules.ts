import {COLLECTION_KEYS} from './collections';
import {FORM_KEYS} from './forms';
import {PLAIN_KEYS} from './plain';

/** What happens to a key apart from the ordinary, which is: on disk, and gone at sign-out. */
export type KeyRule =
    /** Stays when somebody signs out. */
    | 'keptAtSignOut'
    /** Stays at sign-out while the device has no connection. */
    | 'keptAtSignOutWhileOffline'
    /** Stays when somebody begins or ends to act for another account. */
    | 'keptAtDelegateSwitch'
    /** Stays when the app is reset, and when a state is brought in for troubleshooting. */
    | 'keptAtReset'
    /** May be written by answers of the server while nobody is signed in. */
    | 'writtenWhileSignedOut'
    /** Never reaches the disk. */
    | 'inMemoryOnly'
    | WindowRule;

/**
 * Half written, so each window of a browser has its own, which a reload keeps. What the answer to a write says of it reaches the window that has
 * made the write.
 */
type WindowRule = 'perWindow';

type PlainKeyName = keyof typeof PLAIN_KEYS;
type CollectionName = keyof typeof COLLECTION_KEYS;

/** A new key needs a line here: the compiler asks for it, so that nobody forgets the sign-out. */
const KEY_RULES = {
    // The app itself
    ACTIVE_CLIENTS: ['keptAtSignOut', 'keptAtReset'],
    APP_PROFILING_IN_PROGRESS: [],
    ARE_TRANSLATIONS_LOADING: ['keptAtSignOut', 'keptAtDelegateSwitch', 'keptAtReset', 'writtenWhileSignedOut'],
    BETAS: [],
    BETA_CONFIGURATION: [],
    CACHED_PDF_PATHS: [],
    COUNTRY: [],
    COUNTRY_CODE: [],
    CURRENCY_LIST: [],
    CURRENT_DATE: [],
    DEVICE_ID: ['keptAtSignOut', 'keptAtReset'],
    FIRST_SCREEN: [],
    HAS_LOADED_APP: ['keptAtDelegateSwitch', 'writtenWhileSignedOut'],
    HYBRID_APP: ['keptAtDelegateSwitch', 'keptAtReset'],
    IS_BETA: [],
    IS_CHECKING_PUBLIC_ROOM: ['keptAtReset', 'writtenWhileSignedOut'],
    IS_LOADING_APP: ['keptAtReset', 'writtenWhileSignedOut'],
    IS_LOADING_REPORT_DATA: [],
    IS_OPEN_APP_FAILURE_MODAL_OPEN: [],
    IS_OPEN_CONFIRM_NAVIGATE_LEDGERRA_CLASSIC_MODAL_OPEN: [],
    IS_SIDEBAR_LOADED: ['keptAtDelegateSwitch', 'keptAtReset', 'writtenWhileSignedOut'],
    LAST_CLEARING: [],
    LAST_VISITED_PATH: [],
    LAST_ACCESSED_WORKSPACE_POLICY_ID: [],
    MIGRATED_VERSION: ['keptAtSignOut', 'keptAtDelegateSwitch', 'keptAtReset'],
    MOBILE_SELECTION_MODE: ['inMemoryOnly'],
    MODAL: ['keptAtReset', 'writtenWhileSignedOut'],
    PLACE: ['inMemoryOnly', 'keptAtDelegateSwitch', 'keptAtReset'],
    PREFERRED_THEME: ['keptAtSignOut', 'keptAtDelegateSwitch', 'keptAtReset', 'writtenWhileSignedOut'],
    SHOULD_SHOW_COMPOSE_INPUT: ['keptAtReset', 'writtenWhileSignedOut'],
    UNSENT_WORDS: [],
    // The next start asks the server again: the app may have been updated since.
    UPDATE_REQUIRED: ['inMemoryOnly'],

    // Requests and updates
    ANSWERS_FOR_WINDOWS: [],
    AWAITED_ANSWERS: ['perWindow'],
    DEFERRED_KORUND_UPDATES: [],
    KORUND_UPDATES_FROM_SERVER: [],
    KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT: [],
    LAST_FULL_RECONNECT_TIME: [],
    NETWORK: ['keptAtSignOutWhileOffline', 'keptAtDelegateSwitch', 'keptAtReset', 'writtenWhileSignedOut'],
    NVP_RECONNECT_APP_IF_FULL_RECONNECT_BEFORE: [],
    // For the screens. The queue itself lies in the collection QUEUED_WRITE.
    PERSISTED_ONGOING_REQUESTS: ['inMemoryOnly'],
    PERSISTED_REQUESTS: ['inMemoryOnly'],
    QUEUE_FLUSHED_DATA: [],

    // Sign-in and the account
    ACCOUNT: ['keptAtReset', 'writtenWhileSignedOut'],
    CREDENTIALS: ['keptAtReset', 'writtenWhileSignedOut'],
    LOGIN_LIST: [],
    MY_DOMAIN_SECURITY_GROUPS: [],
    NVP_PRIVATE_LOCK_ACCOUNT_DETAILS: [],
    PENDING_CONTACT_ACTION: [],
    PRESERVED_USER_SESSION: ['keptAtReset', 'writtenWhileSignedOut'],
    SESSION: ['keptAtDelegateSwitch', 'keptAtReset', 'writtenWhileSignedOut'],
    STASHED_CREDENTIALS: ['keptAtDelegateSwitch', 'keptAtReset'],
    STASHED_DRAFTS: ['keptAtDelegateSwitch', 'keptAtReset'],
    STASHED_SESSION: ['keptAtDelegateSwitch', 'keptAtReset'],
    TENDARA_PERMISSION_DENIED: [],
    USER_METADATA: [],
    VALIDATE_ACTION_CODE: [],

    // People and preferences
    CUSTOM_STATUS_DRAFT: [],
    FREQUENTLY_USED_EMOJIS: [],
    HAS_DENIED_CONTACT_IMPORT_PROMPT: [],
    NVP_APP_REVIEW: [],
    NVP_MUTED_PLATFORMS: [],
    NVP_PREFERRED_LOCALE: ['keptAtSignOut', 'keptAtDelegateSwitch', 'keptAtReset', 'writtenWhileSignedOut'],
    NVP_PRIORITY_MODE: [],
    NVP_PRIVATE_PUSH_NOTIFICATION_ID: [],
    NVP_PRIVATE_VACATION_DELEGATE: [],
    NVP_SIDE_PANEL: [],
    NVP_TRY_FOCUS_MODE: ['keptAtDelegateSwitch', 'keptAtReset', 'writtenWhileSignedOut'],
    NVP_TRY_NUVO: ['writtenWhileSignedOut'],
    PERSONAL_DETAILS_LIST: [],
    PERSONAL_DETAILS_METADATA: [],
    PREFERRED_EMOJI_SKIN_TONE: [],
    PRIVATE_PERSONAL_DETAILS: [],
    STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE: [],

    // Chats and tasks
    ACCOUNT_MANAGER_REPORT_ID: [],
    DOVETTA_REPORT_ID: [],
    IS_SEARCHING_FOR_REPORTS: [],
    NEW_GROUP_CHAT_DRAFT: ['perWindow'],
    NVP_BLOCKED_FROM_CHAT: [],
    NVP_BLOCKED_FROM_DOVETTA: [],
    ROOM_MEMBERS_USER_SEARCH_PHRASE: ['perWindow'],
    SHARE_TEMP_FILE: [],
    SHARE_UNKNOWN_USER_DETAILS: [],
    TASK: ['perWindow'],
    VALIDATED_FILE_OBJECT: [],

    // Expenses and search
    HAS_LOADING_UNREPORTED_TRANSACTIONS_ERROR: ['inMemoryOnly'],
    IS_LOADING_UNREPORTED_TRANSACTIONS: [],
    MAPBOX_ACCESS_TOKEN: [],
    NVP_DISMISSED_HOLD_USE_EXPLANATION: [],
    NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION: [],
    NVP_DISMISSED_REJECT_USE_EXPLANATION: [],
    NVP_EMPTY_REPORTS_CONFIRMATION_DISMISSED: [],
    NVP_LAST_LOCATION_PERMISSION_PROMPT: [],
    NVP_LAST_PAYMENT_METHOD: [],
    NVP_LAST_SELECTED_DISTANCE_RATES: [],
    NVP_QUICK_ACTION_GLOBAL_CREATE: [],
    NVP_RECENT_WAYPOINTS: [],
    NVP_REPORT_LAYOUT_GROUP_BY: [],
    RECENT_SEARCHES: [],
    RECENTLY_USED_REPORT_FIELDS: [],
    RECENTLY_USED_CURRENCIES: [],
    REPORT_NAVIGATION_LAST_SEARCH_QUERY: [],
    REVIEW_DUPLICATES: ['perWindow'],
    SAVED_SEARCHES: [],
    SEARCH_CONTEXT: [],
    TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS: [],
    USER_LOCATION: [],

    // Workspaces
    APPROVAL_WORKFLOW: ['perWindow'],
    DUPLICATE_WORKSPACE: ['perWindow'],
    EXPENSES_TO_JUDGE: [],
    IMPORTED_SPREADSHEET: ['perWindow'],
    JOINABLE_POLICIES: [],
    NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES: [],
    NVP_CSV_EXPORT_LAYOUTS: [],
    LAST_EXPORT_METHOD: [],
    NVP_ACTIVE_POLICY_ID: [],
    NVP_DISMISSED_UBER_BANNERS: [],
    POLICY_OWNERSHIP_CHANGE_CHECKS: [],
    VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES: [],

    // Cards, wallet and bank accounts
    ACTIVATED_CARD_PIN: ['inMemoryOnly'],
    ADD_NEW_COMPANY_CARD: ['perWindow'],
    ASSIGN_CARD: ['perWindow'],
    BANK_ACCOUNT_LIST: [],
    CARD_LIST: [],
    CORPAY_FIELDS: [],
    CORPAY_ONBOARDING_FIELDS: [],
    FUND_LIST: [],
    IS_LOADING_PAYMENT_METHODS: [],
    IS_LOADING_SHARE_BANK_ACCOUNTS: [],
    NVP_LEDGERRA_COMPANY_CARDS_CUSTOM_NAMES: [],
    ONFIDO_APPLICANT_ID: [],
    ONFIDO_TOKEN: [],
    PERSONAL_BANK_ACCOUNT: [],
    PLAID_CURRENT_EVENT: [],
    PLAID_DATA: [],
    PLAID_LINK_TOKEN: [],
    REIMBURSEMENT_ACCOUNT: [],
    REIMBURSEMENT_ACCOUNT_OPTION_PRESSED: [],
    SHARE_BANK_ACCOUNT: ['perWindow'],
    USER_WALLET: [],
    WALLET_ADDITIONAL_DETAILS: [],
    WALLET_ONFIDO: [],
    WALLET_STATEMENT: [],
    WALLET_TERMS: [],
    WALLET_TRANSFER: ['perWindow'],

    // Subscription and billing
    BILLING_RECEIPT_DETAILS: [],
    IS_LOADING_BILL_WHEN_DOWNGRADE: [],
    NVP_PRIVATE_AMOUNT_OWED: [],
    NVP_PRIVATE_BILLING_DISPUTE_PENDING: [],
    NVP_PRIVATE_BILLING_STATUS: [],
    NVP_PRIVATE_CARD_AUTHENTICATION: [],
    NVP_PRIVATE_FIRST_POLICY_CREATED_DATE: [],
    NVP_PRIVATE_MANUAL_TEAM_2025_PRICING: [],
    NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END: [],
    NVP_PRIVATE_SUBSCRIPTION: [],
    SHOULD_BILL_WHEN_DOWNGRADING: [],
    SUBSCRIPTION_RETRY_BILLING_STATUS_FAILED: [],
    SUBSCRIPTION_RETRY_BILLING_STATUS_PENDING: [],
    SUBSCRIPTION_RETRY_BILLING_STATUS_SUCCESSFUL: [],

    // Onboarding, training and travel
    NVP_DISMISSED_PRODUCT_TRAINING: [],
    NVP_DISMISSED_REFERRAL_BANNERS: [],
    NVP_HAS_SEEN_TRACK_TRAINING: [],
    NVP_INTRO_SELECTED: [],
    NVP_ONBOARDING: [],
    NVP_TRAVEL_SETTINGS: [],
    ONBOARDING_ADMINS_CHAT_REPORT_ID: [],
    ONBOARDING_COMPANY_SIZE: [],
    ONBOARDING_CUSTOM_CHOICES: [],
    ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY: [],
    ONBOARDING_INTERESTED_FEATURES: [],
    ONBOARDING_LAST_VISITED_PATH: [],
    ONBOARDING_POLICY_ID: [],
    ONBOARDING_PURPOSE_SELECTED: [],
    ONBOARDING_USER_REPORTED_INTEGRATION: [],
    SCHEDULE_CALL_DRAFT: ['perWindow'],
    TRAVEL_PROVISIONING: [],

    // Troubleshooting
    IS_DEBUG_MODE_ENABLED: ['keptAtSignOut', 'keptAtDelegateSwitch', 'keptAtReset'],
    IS_SENTRY_DEBUG_ENABLED: [],
    IS_USING_IMPORTED_STATE: [],
    // Each run of the app tells its own story.
    LOGS: ['inMemoryOnly'],
    SENTRY_DEBUG_HIGHLIGHTED_SPAN_OPS: [],
    SHOULD_MASK_KORUND_STATE: [],
    SHOULD_RECORD_TROUBLESHOOT_DATA: [],
    SHOULD_STORE_LOGS: [],
    SHOULD_USE_STAGING_SERVER: ['keptAtSignOut', 'keptAtDelegateSwitch', 'keptAtReset'],
    TROUBLESHOOT_RECORDING_START_TIME: [],
} as const satisfies Record<PlainKeyName, readonly KeyRule[]>;

export type CollectionRule =
    /** Members leave memory when the store runs full. They are read from the disk again. */
    | 'evictable'
    /** There may be thousands. They are read from the disk while the first screen is being drawn. */
    | 'late'
    /** Loses its meaning when the app closes. */
    | 'inMemoryOnly'
    | WindowRule;

/** Collections that grow longest leave memory first, in the order of this table. Derived records follow no rule of their own. */
const COLLECTION_RULES = {
    REPORT_ACTIONS: ['evictable'],
    SNAPSHOT: ['evictable'],
    REPORT_ACTIONS_DRAFTS: ['evictable'],
    REPORT_ACTIONS_PAGES: ['evictable'],
    REPORT_ACTIONS_REACTIONS: ['evictable'],

    REPORT: ['late'],
    REPORT_DRAFT: [],
    REPORT_DRAFT_COMMENT: [],
    REPORT_METADATA: ['late'],
    REPORT_NAME_VALUE_PAIRS: ['late'],
    REPORT_USER_IS_LEAVING_ROOM: ['inMemoryOnly'],
    REPORT_USER_IS_TYPING: ['inMemoryOnly'],
    REPORT_VIOLATIONS: [],
    NEXT_STEP: [],
    NVP_LEDGERRA_REPORT_PDF_FILENAME: [],
    PRIVATE_NOTES_DRAFT: [],
    DOWNLOAD: [],
    SELECTED_TAB: [],
    TRANSACTION: ['late'],
    TRANSACTION_BACKUP: ['perWindow'],
    TRANSACTION_DRAFT: ['perWindow'],
    SKIP_CONFIRMATION: ['perWindow'],
    TRANSACTION_VIOLATIONS: ['late'],
    SPLIT_TRANSACTION_DRAFT: ['perWindow'],
    MERGE_TRANSACTION: ['perWindow'],
    POLICY: [],
    POLICY_CATEGORIES: [],
    POLICY_CATEGORIES_DRAFT: [],
    POLICY_CONNECTION_SYNC_PROGRESS: [],
    POLICY_DRAFTS: [],
    POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED: [],
    POLICY_JOIN_MEMBER: [],
    POLICY_RECENTLY_USED_CATEGORIES: [],
    POLICY_RECENTLY_USED_DESTINATIONS: [],
    POLICY_RECENTLY_USED_TAGS: [],
    POLICY_TAGS: [],
    WORKSPACE_INVITE_MEMBERS_DRAFT: ['perWindow'],
    WORKSPACE_INVITE_MESSAGE_DRAFT: [],
    DOMAIN: [],
    DOMAIN_ERRORS: [],
    DOMAIN_PENDING_ACTIONS: [],
    LEDGERRA_ADMIN_ACCESS_PREFIX: [],
    SAML_METADATA: [],
    SECURITY_GROUP: [],
    SHARED_NVP_PRIVATE_ADMIN_ACCESS: [],
    SHARED_NVP_PRIVATE_DOMAIN_MEMBER: [],
    FAILED_COMPANY_CARDS_ASSIGNMENTS: [],
    ISSUE_NEW_LEDGERRA_CARD: ['perWindow'],
    LAST_SELECTED_FEED: [],
    LAST_SELECTED_LEDGERRA_CARD_FEED: [],
    LEDGERRA_CARD_BANK_ACCOUNT_METADATA: [],
    LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION: [],
    LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION: [],
    PRIVATE_LEDGERRA_CARD_SETTINGS: [],
    WORKSPACE_CARDS_LIST: [],
    HELD_BACK_KORUND_UPDATES: [],
    CHAIN_NOTE: [],
    QUEUED_WRITE: [],
    UNANSWERED_REQUEST: [],
    UNANSWERED_REQUEST_OF_WINDOW: ['perWindow'],
} as const satisfies Record<CollectionName, readonly CollectionRule[]>;

/**
 * What was typed into a form is there again in any window. These gather the answers of several pages, which read them while another window
 * may be asking for the same.
 */
const FORMS_PER_WINDOW: readonly string[] = [
    FORM_KEYS.ISSUE_NEW_LEDGERRA_CARD_FORM_DRAFT,
    FORM_KEYS.MONEY_REQUEST_COMPANY_INFO_FORM_DRAFT,
    FORM_KEYS.NETSUITE_CUSTOM_LIST_ADD_FORM_DRAFT,
    FORM_KEYS.NETSUITE_CUSTOM_SEGMENT_ADD_FORM_DRAFT,
    FORM_KEYS.WORKSPACE_INVITE_MESSAGE_FORM_DRAFT,
    FORM_KEYS.WORKSPACE_REPORT_FIELDS_FORM_DRAFT,
];

// Object.keys forgets what the type of a table says about its names.
const plainNames = Object.keys(KEY_RULES) as PlainKeyName[];
const collectionNames = Object.keys(COLLECTION_RULES) as CollectionName[];

/** The keys that follow a rule, in the order of the table: `Korund.clear(getKeysWithRule('keptAtSignOut'))`. */
export function getKeysWithRule(rule: KeyRule): string[] {
    const rules: Readonly<Record<PlainKeyName, readonly KeyRule[]>> = KEY_RULES;
    return plainNames.filter((name) => rules[name].includes(rule)).map((name) => PLAIN_KEYS[name]);
}

/** The collections that have a rule. */
export function getCollectionsWithRule(rule: CollectionRule): string[] {
    const rules: Readonly<Record<CollectionName, readonly CollectionRule[]>> = COLLECTION_RULES;
    return collectionNames.filter((name) => rules[name].includes(rule)).map((name) => COLLECTION_KEYS[name]);
}

/** Keys and collections of which each window has its own. */
export function getKeysOfWindow(): string[] {
    return [...getKeysWithRule('perWindow'), ...getCollectionsWithRule('perWindow'), ...FORMS_PER_WINDOW];
}
