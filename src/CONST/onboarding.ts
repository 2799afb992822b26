import {CLOUDFRONT_URL, HELP_SITE} from './urls';

/** What somebody came for. Each answer has its own welcome message and tasks. */
const ONBOARDING_CHOICES = {
    MANAGE_TEAM: 'manageTeam',
    TRACK_WORKSPACE: 'trackWorkspace',
    PERSONAL_SPEND: 'personalSpend',
    EMPLOYER: 'employer',
    CHAT_SPLIT: 'chatSplit',
    LOOKING_AROUND: 'lookingAround',
    SUBMIT: 'submit',
    TEST_DRIVE_RECEIVER: 'testDriveReceiver',
} as const;

export const onboardingConstants = {
    ONBOARDING_CHOICES,
    /** The answers that can be picked, in the order of the page. */
    SELECTABLE_ONBOARDING_CHOICES: {
        EMPLOYER: ONBOARDING_CHOICES.EMPLOYER,
        MANAGE_TEAM: ONBOARDING_CHOICES.MANAGE_TEAM,
        TRACK_WORKSPACE: ONBOARDING_CHOICES.TRACK_WORKSPACE,
        PERSONAL_SPEND: ONBOARDING_CHOICES.PERSONAL_SPEND,
        CHAT_SPLIT: ONBOARDING_CHOICES.CHAT_SPLIT,
        LOOKING_AROUND: ONBOARDING_CHOICES.LOOKING_AROUND,
    },
    /** The kind of sign-up page that somebody came from: very small business, small business, one person. */
    ONBOARDING_SIGNUP_QUALIFIERS: {
        VSB: 'vsb',
        SMB: 'smb',
        INDIVIDUAL: 'individual',
    },
    /** Members of the team. */
    ONBOARDING_COMPANY_SIZE: {
        MICRO: '1-10',
        SMALL: '11-50',
        MEDIUM_SMALL: '51-100',
        MEDIUM: '101-1000',
        LARGE: '1001+',
    },
    ONBOARDING_INVITE_TYPES: {
        IOU: 'iou',
        INVOICE: 'invoice',
        CHAT: 'chat',
        WORKSPACE: 'workspace',
    },
    /** The tasks of the guided set-up. The user's introduction record keeps each task's report under these names. */
    ONBOARDING_TASK_TYPE: {
        CREATE_REPORT: 'createReport',
        CREATE_WORKSPACE: 'createWorkspace',
        VIEW_TOUR: 'viewTour',
        SETUP_CATEGORIES: 'setupCategories',
        SETUP_TAGS: 'setupTags',
        SETUP_CATEGORIES_AND_TAGS: 'setupCategoriesAndTags',
        SUBMIT_EXPENSE: 'submitExpense',
        TRACK_EXPENSE: 'trackExpense',
        ADD_ACCOUNTING_INTEGRATION: 'addAccountingIntegration',
        CONNECT_CORPORATE_CARD: 'connectCorporateCard',
        INVITE_TEAM: 'inviteTeam',
        INVITE_ACCOUNTANT: 'inviteAccountant',
        SETUP_WORKSPACE_RULES: 'setupWorkspaceRules',
        REVIEW_WORKSPACE_SETTINGS: 'reviewWorkspaceSettings',
        START_CHAT: 'startChat',
        SPLIT_EXPENSE: 'splitExpense',
    },
    /** How texts call the accounting system that somebody says they use. */
    ONBOARDING_ACCOUNTING_MAPPING: {
        quickbooksOnline: 'QuickBooks Online',
        quickbooksDesktop: 'QuickBooks Desktop',
        xero: 'Xero',
        netsuite: 'NetSuite',
        intacct: 'Sage Intacct',
        sap: 'SAP',
        oracle: 'Oracle',
        microsoftDynamics: 'Microsoft Dynamics',
        other: 'accounting software',
    },

    /** Hints that show once. The server remembers them by these names. */
    PRODUCT_TRAINING_TOOLTIP_NAMES: {
        DOVETTA_LHN_GBR: 'dovettaLHNGBR',
        RENAME_SAVED_SEARCH: 'renameSavedSearch',
        ACCOUNT_SWITCHER: 'accountSwitcher',
        SCAN_TEST_TOOLTIP: 'scanTestTooltip',
        SCAN_TEST_TOOLTIP_MANAGER: 'scanTestTooltipManager',
        SCAN_TEST_CONFIRMATION: 'scanTestConfirmation',
        SCAN_TEST_DRIVE_CONFIRMATION: 'scanTestDriveConfirmation',
        OUTSTANDING_FILTER: 'outstandingFilter',
    },
    MIGRATED_USER_WELCOME_MODAL: 'migratedUserWelcomeModal',
    CHANGE_POLICY_TRAINING_MODAL: 'changePolicyModal',
    FEATURE_TRAINING: {
        CONTENT_TYPES: {
            TRACK_EXPENSE: 'track-expenses',
        },
        'track-expenses': {
            VIDEO_URL: `${CLOUDFRONT_URL}/videos/guided-setup-track-business.mp4`,
            LEARN_MORE_LINK: `${HELP_SITE}/expenses/track-expenses`,
        },
    },
} as const;
