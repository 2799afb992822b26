import {KORUNDKEYS} from '@/KORUNDKEYS';

/** What a record keeps whatever is asked for: everything else in it is masked, with the length of its value. */
export type MaskingRule = {readonly maskList: readonly string[]; readonly allowList: readonly string[]};

type DumpRule =
    /** Never leaves the device: secrets, commands on their way, and what only means something here. */
    | 'dropped'
    /** People have typed most of its texts, so a masked dump has none of them. */
    | 'typed'
    /** The names of its fields say what is masked: see `fields.ts`. */
    | 'byField'
    | MaskingRule;

type PlainKeyName = Exclude<keyof typeof KORUNDKEYS, 'COLLECTION' | 'DERIVED' | 'FORMS'>;
type CollectionName = keyof typeof KORUNDKEYS.COLLECTION;

/** Without a token nobody would be signed in to an imported state, so a masked one stays. */
const SESSION_RULE: MaskingRule = {
    maskList: ['authToken', 'encryptedAuthToken', 'supportAuthToken'],
    allowList: ['accountID', 'authTokenType', 'creationDate', 'loading'],
};

/** A new key needs a line here: the compiler asks for it, so that nobody forgets what an exported state may hold. */
const PLAIN_RULES = {
    // The app itself
    ACTIVE_CLIENTS: 'byField',
    APP_PROFILING_IN_PROGRESS: 'byField',
    ARE_TRANSLATIONS_LOADING: 'byField',
    BETAS: 'byField',
    BETA_CONFIGURATION: 'byField',
    CACHED_PDF_PATHS: 'dropped',
    COUNTRY: 'byField',
    COUNTRY_CODE: 'byField',
    CURRENCY_LIST: 'byField',
    CURRENT_DATE: 'byField',
    DEVICE_ID: 'dropped',
    FIRST_SCREEN: 'byField',
    HAS_LOADED_APP: 'byField',
    HYBRID_APP: 'dropped',
    IS_BETA: 'byField',
    IS_CHECKING_PUBLIC_ROOM: 'byField',
    IS_LOADING_APP: 'byField',
    IS_LOADING_REPORT_DATA: 'byField',
    IS_OPEN_APP_FAILURE_MODAL_OPEN: 'byField',
    IS_OPEN_CONFIRM_NAVIGATE_LEDGERRA_CLASSIC_MODAL_OPEN: 'byField',
    IS_SIDEBAR_LOADED: 'byField',
    LAST_CLEARING: 'dropped',
    LAST_VISITED_PATH: 'typed',
    LAST_ACCESSED_WORKSPACE_POLICY_ID: 'byField',
    MIGRATED_VERSION: 'byField',
    MOBILE_SELECTION_MODE: 'byField',
    MODAL: 'byField',
    PLACE: 'byField',
    PREFERRED_THEME: 'byField',
    SHOULD_SHOW_COMPOSE_INPUT: 'byField',
    UNSENT_WORDS: 'typed',
    UPDATE_REQUIRED: 'byField',

    // Requests and updates
    ANSWERS_FOR_WINDOWS: 'dropped',
    AWAITED_ANSWERS: 'dropped',
    DEFERRED_KORUND_UPDATES: 'dropped',
    KORUND_UPDATES_FROM_SERVER: 'dropped',
    KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT: 'byField',
    LAST_FULL_RECONNECT_TIME: 'byField',
    NETWORK: 'byField',
    NVP_RECONNECT_APP_IF_FULL_RECONNECT_BEFORE: 'byField',
    PERSISTED_ONGOING_REQUESTS: 'dropped',
    PERSISTED_REQUESTS: 'dropped',
    QUEUE_FLUSHED_DATA: 'dropped',

    // Sign-in and the account
    ACCOUNT: 'byField',
    CREDENTIALS: 'dropped',
    LOGIN_LIST: 'byField',
    MY_DOMAIN_SECURITY_GROUPS: 'dropped',
    NVP_PRIVATE_LOCK_ACCOUNT_DETAILS: 'byField',
    PENDING_CONTACT_ACTION: 'byField',
    PRESERVED_USER_SESSION: 'dropped',
    SESSION: SESSION_RULE,
    STASHED_CREDENTIALS: 'dropped',
    STASHED_DRAFTS: 'dropped',
    STASHED_SESSION: 'dropped',
    TENDARA_PERMISSION_DENIED: 'byField',
    USER_METADATA: 'byField',
    VALIDATE_ACTION_CODE: 'byField',

    // People and preferences
    CUSTOM_STATUS_DRAFT: 'typed',
    FREQUENTLY_USED_EMOJIS: 'byField',
    HAS_DENIED_CONTACT_IMPORT_PROMPT: 'byField',
    NVP_APP_REVIEW: 'byField',
    NVP_MUTED_PLATFORMS: 'byField',
    NVP_PREFERRED_LOCALE: 'byField',
    NVP_PRIORITY_MODE: 'byField',
    NVP_PRIVATE_PUSH_NOTIFICATION_ID: 'dropped',
    NVP_PRIVATE_VACATION_DELEGATE: 'byField',
    NVP_SIDE_PANEL: 'byField',
    NVP_TRY_FOCUS_MODE: 'byField',
    NVP_TRY_NUVO: 'byField',
    PERSONAL_DETAILS_LIST: 'byField',
    PERSONAL_DETAILS_METADATA: 'byField',
    PREFERRED_EMOJI_SKIN_TONE: 'byField',
    PRIVATE_PERSONAL_DETAILS: 'typed',
    STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE: 'byField',

    // Chats and tasks
    ACCOUNT_MANAGER_REPORT_ID: 'byField',
    DOVETTA_REPORT_ID: 'byField',
    IS_SEARCHING_FOR_REPORTS: 'byField',
    NEW_GROUP_CHAT_DRAFT: 'byField',
    NVP_BLOCKED_FROM_CHAT: 'byField',
    NVP_BLOCKED_FROM_DOVETTA: 'byField',
    ROOM_MEMBERS_USER_SEARCH_PHRASE: 'typed',
    SHARE_TEMP_FILE: 'dropped',
    SHARE_UNKNOWN_USER_DETAILS: 'typed',
    TASK: 'byField',
    VALIDATED_FILE_OBJECT: 'dropped',

    // Expenses and search
    HAS_LOADING_UNREPORTED_TRANSACTIONS_ERROR: 'byField',
    IS_LOADING_UNREPORTED_TRANSACTIONS: 'byField',
    MAPBOX_ACCESS_TOKEN: 'dropped',
    NVP_DISMISSED_HOLD_USE_EXPLANATION: 'byField',
    NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION: 'byField',
    NVP_DISMISSED_REJECT_USE_EXPLANATION: 'byField',
    NVP_EMPTY_REPORTS_CONFIRMATION_DISMISSED: 'byField',
    NVP_LAST_LOCATION_PERMISSION_PROMPT: 'byField',
    NVP_LAST_PAYMENT_METHOD: 'byField',
    NVP_LAST_SELECTED_DISTANCE_RATES: 'byField',
    NVP_QUICK_ACTION_GLOBAL_CREATE: 'byField',
    NVP_RECENT_WAYPOINTS: 'typed',
    NVP_REPORT_LAYOUT_GROUP_BY: 'byField',
    RECENT_SEARCHES: 'typed',
    RECENTLY_USED_REPORT_FIELDS: 'typed',
    RECENTLY_USED_CURRENCIES: 'byField',
    REPORT_NAVIGATION_LAST_SEARCH_QUERY: 'typed',
    REVIEW_DUPLICATES: 'byField',
    SAVED_SEARCHES: 'typed',
    SEARCH_CONTEXT: 'byField',
    TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS: 'byField',
    USER_LOCATION: 'dropped',

    // Workspaces
    APPROVAL_WORKFLOW: 'byField',
    DUPLICATE_WORKSPACE: 'typed',
    EXPENSES_TO_JUDGE: 'byField',
    IMPORTED_SPREADSHEET: 'typed',
    JOINABLE_POLICIES: 'typed',
    NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES: 'typed',
    NVP_CSV_EXPORT_LAYOUTS: 'typed',
    LAST_EXPORT_METHOD: 'byField',
    NVP_ACTIVE_POLICY_ID: 'byField',
    NVP_DISMISSED_UBER_BANNERS: 'byField',
    POLICY_OWNERSHIP_CHANGE_CHECKS: 'byField',
    VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES: 'byField',

    // Cards, wallet and bank accounts
    ACTIVATED_CARD_PIN: 'dropped',
    ADD_NEW_COMPANY_CARD: 'typed',
    ASSIGN_CARD: 'typed',
    BANK_ACCOUNT_LIST: 'byField',
    CARD_LIST: 'byField',
    CORPAY_FIELDS: 'byField',
    CORPAY_ONBOARDING_FIELDS: 'byField',
    FUND_LIST: 'byField',
    IS_LOADING_PAYMENT_METHODS: 'byField',
    IS_LOADING_SHARE_BANK_ACCOUNTS: 'byField',
    NVP_LEDGERRA_COMPANY_CARDS_CUSTOM_NAMES: 'typed',
    ONFIDO_APPLICANT_ID: 'dropped',
    ONFIDO_TOKEN: 'dropped',
    PERSONAL_BANK_ACCOUNT: 'dropped',
    PLAID_CURRENT_EVENT: 'byField',
    PLAID_DATA: 'dropped',
    PLAID_LINK_TOKEN: 'dropped',
    REIMBURSEMENT_ACCOUNT: 'typed',
    REIMBURSEMENT_ACCOUNT_OPTION_PRESSED: 'byField',
    SHARE_BANK_ACCOUNT: 'typed',
    USER_WALLET: 'byField',
    WALLET_ADDITIONAL_DETAILS: 'dropped',
    WALLET_ONFIDO: 'dropped',
    WALLET_STATEMENT: 'byField',
    WALLET_TERMS: 'byField',
    WALLET_TRANSFER: 'byField',

    // Subscription and billing
    BILLING_RECEIPT_DETAILS: 'typed',
    IS_LOADING_BILL_WHEN_DOWNGRADE: 'byField',
    NVP_PRIVATE_AMOUNT_OWED: 'byField',
    NVP_PRIVATE_BILLING_DISPUTE_PENDING: 'byField',
    NVP_PRIVATE_BILLING_STATUS: 'byField',
    NVP_PRIVATE_CARD_AUTHENTICATION: 'dropped',
    NVP_PRIVATE_FIRST_POLICY_CREATED_DATE: 'byField',
    NVP_PRIVATE_MANUAL_TEAM_2025_PRICING: 'byField',
    NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END: 'byField',
    NVP_PRIVATE_SUBSCRIPTION: 'byField',
    SHOULD_BILL_WHEN_DOWNGRADING: 'byField',
    SUBSCRIPTION_RETRY_BILLING_STATUS_FAILED: 'byField',
    SUBSCRIPTION_RETRY_BILLING_STATUS_PENDING: 'byField',
    SUBSCRIPTION_RETRY_BILLING_STATUS_SUCCESSFUL: 'byField',

    // Onboarding, training and travel
    NVP_DISMISSED_PRODUCT_TRAINING: 'byField',
    NVP_DISMISSED_REFERRAL_BANNERS: 'byField',
    NVP_HAS_SEEN_TRACK_TRAINING: 'byField',
    NVP_INTRO_SELECTED: 'byField',
    NVP_ONBOARDING: 'byField',
    NVP_TRAVEL_SETTINGS: 'byField',
    ONBOARDING_ADMINS_CHAT_REPORT_ID: 'byField',
    ONBOARDING_COMPANY_SIZE: 'byField',
    ONBOARDING_CUSTOM_CHOICES: 'byField',
    ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY: 'byField',
    ONBOARDING_INTERESTED_FEATURES: 'byField',
    ONBOARDING_LAST_VISITED_PATH: 'typed',
    ONBOARDING_POLICY_ID: 'byField',
    ONBOARDING_PURPOSE_SELECTED: 'byField',
    ONBOARDING_USER_REPORTED_INTEGRATION: 'byField',
    SCHEDULE_CALL_DRAFT: 'typed',
    TRAVEL_PROVISIONING: 'dropped',

    // Troubleshooting
    IS_DEBUG_MODE_ENABLED: 'byField',
    IS_SENTRY_DEBUG_ENABLED: 'byField',
    IS_USING_IMPORTED_STATE: 'byField',
    LOGS: 'dropped',
    SENTRY_DEBUG_HIGHLIGHTED_SPAN_OPS: 'byField',
    SHOULD_MASK_KORUND_STATE: 'byField',
    SHOULD_RECORD_TROUBLESHOOT_DATA: 'byField',
    SHOULD_STORE_LOGS: 'byField',
    SHOULD_USE_STAGING_SERVER: 'byField',
    TROUBLESHOOT_RECORDING_START_TIME: 'byField',
} as const satisfies Record<PlainKeyName, DumpRule>;

const COLLECTION_RULES = {
    REPORT_ACTIONS: 'byField',
    SNAPSHOT: 'byField',
    REPORT_ACTIONS_DRAFTS: 'typed',
    REPORT_ACTIONS_PAGES: 'byField',
    REPORT_ACTIONS_REACTIONS: 'byField',

    REPORT: 'byField',
    REPORT_DRAFT: 'byField',
    REPORT_DRAFT_COMMENT: 'typed',
    REPORT_METADATA: 'byField',
    REPORT_NAME_VALUE_PAIRS: 'byField',
    REPORT_USER_IS_LEAVING_ROOM: 'byField',
    REPORT_USER_IS_TYPING: 'byField',
    REPORT_VIOLATIONS: 'byField',
    NEXT_STEP: 'byField',
    NVP_LEDGERRA_REPORT_PDF_FILENAME: 'typed',
    PRIVATE_NOTES_DRAFT: 'typed',
    DOWNLOAD: 'byField',
    SELECTED_TAB: 'byField',
    TRANSACTION: 'byField',
    TRANSACTION_BACKUP: 'byField',
    TRANSACTION_DRAFT: 'byField',
    SKIP_CONFIRMATION: 'byField',
    TRANSACTION_VIOLATIONS: 'byField',
    SPLIT_TRANSACTION_DRAFT: 'byField',
    MERGE_TRANSACTION: 'byField',
    POLICY: 'byField',
    POLICY_CATEGORIES: 'byField',
    POLICY_CATEGORIES_DRAFT: 'byField',
    POLICY_CONNECTION_SYNC_PROGRESS: 'byField',
    POLICY_DRAFTS: 'byField',
    POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED: 'byField',
    POLICY_JOIN_MEMBER: 'byField',
    POLICY_RECENTLY_USED_CATEGORIES: 'typed',
    POLICY_RECENTLY_USED_DESTINATIONS: 'typed',
    POLICY_RECENTLY_USED_TAGS: 'typed',
    POLICY_TAGS: 'byField',
    WORKSPACE_INVITE_MEMBERS_DRAFT: 'byField',
    WORKSPACE_INVITE_MESSAGE_DRAFT: 'typed',
    DOMAIN: 'byField',
    DOMAIN_ERRORS: 'byField',
    DOMAIN_PENDING_ACTIONS: 'byField',
    LEDGERRA_ADMIN_ACCESS_PREFIX: 'byField',
    SAML_METADATA: 'dropped',
    SECURITY_GROUP: 'byField',
    SHARED_NVP_PRIVATE_ADMIN_ACCESS: 'byField',
    SHARED_NVP_PRIVATE_DOMAIN_MEMBER: 'typed',
    FAILED_COMPANY_CARDS_ASSIGNMENTS: 'typed',
    ISSUE_NEW_LEDGERRA_CARD: 'typed',
    LAST_SELECTED_FEED: 'byField',
    LAST_SELECTED_LEDGERRA_CARD_FEED: 'byField',
    LEDGERRA_CARD_BANK_ACCOUNT_METADATA: 'typed',
    LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION: 'byField',
    LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION: 'byField',
    PRIVATE_LEDGERRA_CARD_SETTINGS: 'byField',
    WORKSPACE_CARDS_LIST: 'byField',
    HELD_BACK_KORUND_UPDATES: 'dropped',
    CHAIN_NOTE: 'dropped',
    QUEUED_WRITE: 'dropped',
    UNANSWERED_REQUEST: 'dropped',
    UNANSWERED_REQUEST_OF_WINDOW: 'dropped',
} as const satisfies Record<CollectionName, DumpRule>;

const prefixes: readonly string[] = Object.values(KORUNDKEYS.COLLECTION);

const rules: ReadonlyMap<string, DumpRule> = new Map<string, DumpRule>([
    // Object.entries forgets what the type of a table says about its names.
    ...(Object.entries(PLAIN_RULES) as [PlainKeyName, DumpRule][]).map(([name, rule]) => [KORUNDKEYS[name], rule] as const),
    ...(Object.entries(COLLECTION_RULES) as [CollectionName, DumpRule][]).map(([name, rule]) => [KORUNDKEYS.COLLECTION[name], rule] as const),
]);

const findPrefix = (key: string) => prefixes.find((prefix) => key.startsWith(prefix));

/** Forms, computed records and keys of other versions have no rule, and are dropped. */
export function isDropped(key: string): boolean {
    return (rules.get(findPrefix(key) ?? key) ?? 'dropped') === 'dropped';
}

/** A search result holds members of collections under their keys, so these are known at any depth. */
export function isTyped(key: string, isStoreKey: boolean): boolean {
    return rules.get(findPrefix(key) ?? (isStoreKey ? key : '')) === 'typed';
}

export function findMaskingRule(key: string): MaskingRule | undefined {
    const rule = rules.get(findPrefix(key) ?? key);
    return typeof rule === 'object' ? rule : undefined;
}
