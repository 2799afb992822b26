/** Signing in, and who may act for whom. */
export const sessionConstants = {
    AUTH_TOKEN_TYPES: {
        /** A visitor of a public room, who can only read. */
        ANONYMOUS: 'anonymousAccount',
        /** One of our support agents, signed in as the customer. */
        SUPPORT: 'support',
    },
    /** How far a sign-in from a mailed link has come. */
    AUTO_AUTH_STATE: {
        NOT_STARTED: 'notStarted',
        SIGNING_IN: 'signingIn',
        JUST_SIGNED_IN: 'justSignedIn',
        FAILED: 'failed',
    },
    SIGN_IN_METHOD: {
        APPLE: 'apple',
        GOOGLE: 'google',
    },
    SIGNIN_ROUTE: '/signin',
    /** Forms of the sign-in pages, one of which may be waiting for the server. */
    FORMS: {
        LOGIN_FORM: 'loginForm',
        VALIDATE_CODE_FORM: 'validateCodeForm',
        VALIDATE_TFA_CODE_FORM: 'validateTfaCodeForm',
        RESEND_VALIDATE_CODE_FORM: 'resendValidateCodeForm',
        UNLINK_LOGIN_FORM: 'unlinkLoginForm',
    },
    DEFAULT_ACCOUNT_DATA: {errors: null, success: '', isLoading: false},
    DEFAULT_CLOSE_ACCOUNT_DATA: {errors: null, success: '', isLoading: false},

    MAGIC_CODE_LENGTH: 6,
    /** Keeps the place of a digit that is not typed yet. */
    MAGIC_CODE_EMPTY_CHAR: ' ',
    /** Before another code can be asked for. */
    REQUEST_CODE_DELAY: 30, // s
    TWO_FACTOR_AUTH_STEPS: {
        COPY_CODES: 'copyCodes',
        VERIFY: 'verify',
        SUCCESS: 'success',
        ENABLED: 'enabled',
        DISABLED: 'disabled',
        GET_CODE: 'getCode',
    },
    /** The first letters of every login that a device makes for itself. */
    LOGIN_PARTNER_DETAILS: {
        CREDENTIALS_KEY: 'DEVICE_SESSION_CREDENTIALS',
        LEDGERRA_PARTNER_PREFIX: 'ledgerra.',
    },

    /** How joining two accounts ended. The values stand in addresses. */
    MERGE_ACCOUNT_RESULTS: {
        SUCCESS: 'success',
        TOO_MANY_ATTEMPTS: 'tooManyAttempts',
        ACCOUNT_UNVALIDATED: 'accountUnvalidated',
        ERR_2FA: 'twoFactorAuth',
        ERR_NO_EXIST: 'noSuchAccount',
        ERR_MERGE_SELF: 'sameAccount',
        ERR_ACCOUNT_LOCKED: 'accountLocked',
        ERR_INVOICING: 'invoicing',
        ERR_LUMIREADER: 'lumireader',
        ERR_SAML_PRIMARY_LOGIN: 'samlPrimaryLogin',
        ERR_SAML_NOT_SUPPORTED: 'samlNotSupported',
        ERR_SAML_DOMAIN_CONTROL: 'samlDomainControl',
    },
    /** The server's message for a wrong code. */
    MERGE_ACCOUNT_INVALID_CODE_ERROR: 'Invalid validate code',

    DELEGATE_ROLE: {
        ALL: 'all',
        SUBMITTER: 'submitter',
    },
    DELEGATE: {
        DENIED_ACCESS_VARIANTS: {
            /** Closed to everybody who acts for somebody else. */
            DELEGATE: 'delegate',
            /** Closed only to those who may do no more than submit. */
            SUBMITTER: 'submitter',
        },
    },
    FRAUD_PROTECTION_EVENT: {
        START_SUPPORT_SESSION: 'startSupportSession',
        STOP_SUPPORT_SESSION: 'stopSupportSession',
        START_COPILOT_SESSION: 'startCopilotSession',
        STOP_COPILOT_SESSION: 'stopCopilotSession',
        EDIT_EMAIL: 'editEmail',
        EDIT_LIMIT_ADMIN_ISSUE_VIRTUAL_CARD: 'editLimitAdminIssueVirtualCard',
        MERCHANT_RISK_ASSESSMENT: 'merchantRiskAssessment',
    },
    EXIT_SURVEY: {
        REASONS: {
            FEATURE_NOT_AVAILABLE: 'featureNotAvailable',
            DONT_UNDERSTAND: 'dontUnderstand',
            PREFER_CLASSIC: 'preferClassic',
        },
        BENEFIT: {
            CHATTING_DIRECTLY: 'chattingDirectly',
            EVERYTHING_MOBILE: 'everythingMobile',
            TRAVEL_EXPENSE: 'travelExpense',
        },
    },
} as const;
