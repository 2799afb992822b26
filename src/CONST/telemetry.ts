/**
 * Gathers names and limits for timing, telemetry, analytics, session recording and the debug
 * console in one literal object with no logic. `as const` gives each entry its exact literal type
 * and makes it read-only to the compiler, though nothing is frozen at run time. `TIMING` mixes two
 * sorts of value, so an entry may be a string label or a number. Its numbers are milliseconds
 * except `SKELETON_ANIMATION_SPEED`, where 3 means three seconds. `ACTIVITY_INDICATOR_TIMEOUT` and
 * `SKELETON_MIN_DURATION` are both 10 000 ms but independent, so changing one leaves the other as
 * it was. Span names share the beginning `Manual`, while tags and attributes are in snake case.
 */
export const telemetryConstants = {
    /** Names of measured stretches of time, and the waiting times (in milliseconds) of the parts that need to be timed. */
    TIMING: {
        // Measurements
        SPLASH_SCREEN: 'splash_screen',
        SIDEBAR_LOADED: 'sidebar_loaded',
        GET_ORDERED_REPORT_IDS: 'get_ordered_report_ids',
        OPEN_REPORT: 'open_report',
        OPEN_REPORT_FROM_PREVIEW: 'open_report_from_preview',
        OPEN_REPORT_SEARCH: 'open_report_search',
        OPEN_REPORT_THREAD: 'open_report_thread',
        SEND_MESSAGE: 'send_message',
        OPEN_CREATE_EXPENSE: 'open_create_expense',
        OPEN_CREATE_EXPENSE_APPROVE: 'open_create_expense_approve',
        OPEN_CREATE_EXPENSE_CONTACT: 'open_create_expense_contact',
        OPEN_SEARCH: 'open_search',
        DEBOUNCE_HANDLE_SEARCH: 'debounce_handle_search',
        LOAD_SEARCH_OPTIONS: 'load_search_options',
        SEARCH_FILTER_OPTIONS: 'search_filter_options',
        SEARCH_MOST_RECENT_OPTIONS: 'search_most_recent_options',
        TRIE_INITIALIZATION: 'trie_initialization',
        PUSHER_PING_PONG: 'pusher_ping_pong',
        APPLY_HTTPS_UPDATES: 'apply_https_updates',
        APPLY_PUSHER_UPDATES: 'apply_pusher_updates',
        APPLY_AIRSHIP_UPDATES: 'apply_airship_updates',

        // Waiting times
        SEARCH_OPTION_LIST_DEBOUNCE_TIME: 300,
        UNREAD_UPDATE_DEBOUNCE_TIME: 300,
        PLAY_SOUND_MESSAGE_DEBOUNCE_TIME: 500,
        TEST_TOOLS_MODAL_THROTTLE_TIME: 800,
        /** A spinner that turns for longer is reported with the state of the app. */
        ACTIVITY_INDICATOR_TIMEOUT: 10_000,
        /** Seconds that the shimmer takes to cross a placeholder. */
        SKELETON_ANIMATION_SPEED: 3,
    },

    TELEMETRY: {
        CONFIG: {
            /** Placeholders that vanish sooner are not worth a span. */
            SKELETON_MIN_DURATION: 10_000, // ms
        },
        CONTEXT_POLICIES: 'Policies',

        TAG_ACTIVE_POLICY: 'active_policy_id',
        TAG_NUDGE_MIGRATION_COHORT: 'nudge_migration_cohort',
        TAG_AUTHENTICATION_FUNCTION: 'authentication_function',
        TAG_AUTHENTICATION_ERROR_TYPE: 'authentication_error_type',
        TAG_AUTHENTICATION_JSON_CODE: 'authentication_json_code',

        SPAN_APP_STARTUP: 'ManualAppStartup',
        SPAN_VETUS_NUVO_TRANSITION: 'ManualVetusNuvoTransition',
        SPAN_NAVIGATE_TO_INBOX_TAB: 'ManualNavigateToInboxTab',
        SPAN_NAVIGATE_TO_REPORTS_TAB: 'ManualNavigateToReportsTab',
        SPAN_ON_LAYOUT_SKELETON_REPORTS: 'ManualOnLayoutSkeletonReports',
        SPAN_OPEN_REPORT: 'ManualOpenReport',
        SPAN_OPEN_SEARCH_ROUTER: 'ManualOpenSearchRouter',
        SPAN_OPEN_CREATE_EXPENSE: 'ManualOpenCreateExpense',
        SPAN_SEND_MESSAGE: 'ManualSendMessage',
        SPAN_NOT_FOUND_PAGE: 'ManualNotFoundPage',
        SPAN_SKELETON: 'ManualSkeleton',

        ATTRIBUTE_REPORT_ID: 'report_id',
        ATTRIBUTE_IOU_TYPE: 'iou_type',
        ATTRIBUTE_IOU_REQUEST_TYPE: 'iou_request_type',
        ATTRIBUTE_ROUTE_FROM: 'route_from',
        ATTRIBUTE_ROUTE_TO: 'route_to',
    },

    ANALYTICS: {
        EVENT: {
            SIGN_UP: 'sign_up',
            WORKSPACE_CREATED: 'workspace_created',
            PAID_ADOPTION: 'paid_adoption',
        },
    },

    /** Session recordings: what they may show. */
    FULLSTORY: {
        CLASS: {
            MASK: 'fs-mask',
            UNMASK: 'fs-unmask',
            EXCLUDE: 'fs-exclude',
        },
    },

    DEBUG_CONSOLE: {
        LEVELS: {
            INFO: 'INFO',
            ERROR: 'ERROR',
            RESULT: 'RESULT',
            DEBUG: 'DEBUG',
        },
    },
} as const;
