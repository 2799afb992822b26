/** Names of the card feeds, as the server stores them. A second feed of one kind has its number after the name. */
const FEED_BANK_NAME = {
    VISA: 'visaFile',
    MASTER_CARD: 'mastercardFile',
    AMEX: 'amexFile',
    AMEX_1205: 'amex1205File',
    AMEX_FILE_DOWNLOAD: 'amexDownload',
    AMEX_DIRECT: 'amexDirect',
    BANK_OF_AMERICA: 'bankOfAmericaDirect',
    BREX: 'brexDirect',
    CAPITAL_ONE: 'capitalOneDirect',
    CHASE: 'chaseDirect',
    CITIBANK: 'citibankDirect',
    PEX: 'pexDirect',
    STRIPE: 'stripeDirect',
    WELLS_FARGO: 'wellsFargoDirect',
    /** Part of the name of every feed that was made from an uploaded table. */
    CSV: 'csvUpload',
} as const;

const CARD_STATE = {
    STATE_NOT_ISSUED: 2,
    OPEN: 3,
    NOT_ACTIVATED: 4,
    STATE_DEACTIVATED: 5,
    CLOSED: 6,
    STATE_SUSPENDED: 7,
} as const;

export const cardConstants = {
    /** The system's own card. */
    LEDGERRA_CARD: {
        /** Shown as the card's name. No feed of another bank may contain it. */
        BANK: 'Ledgerra Card',
        STATE: CARD_STATE,
        ACTIVE_STATES: [CARD_STATE.STATE_NOT_ISSUED, CARD_STATE.OPEN, CARD_STATE.NOT_ACTIVATED],
        CARD_TYPE: {
            PHYSICAL: 'physical',
            VIRTUAL: 'virtual',
        },
        LIMIT_TYPES: {
            /** Spending goes on once earlier expenses are approved. */
            SMART: 'smart',
            MONTHLY: 'monthly',
            FIXED: 'fixed',
        },
        /** The highest limit in whole dollars: in cents it is the largest 32-bit number. */
        LIMIT_VALUE: 21_474_836,
        FRAUD_TYPES: {
            NONE: 'none',
            /** The whole company is on hold. */
            DOMAIN: 'domain',
            INDIVIDUAL: 'individual',
        },
        FREQUENCY_SETTING: {
            DAILY: 'daily',
            MONTHLY: 'monthly',
        },
        VERIFICATION_STATE: {
            LOADING: 'loading',
            VERIFIED: 'verified',
            ON_WAITLIST: 'onWaitlist',
        },
        /** Pages of issuing a card, in order. */
        STEP: {
            ASSIGNEE: 'assignee',
            INVITE_NEW_MEMBER: 'inviteNewMember',
            CARD_TYPE: 'cardType',
            LIMIT_TYPE: 'limitType',
            LIMIT: 'limit',
            CARD_NAME: 'cardName',
            CONFIRMATION: 'confirmation',
        },
    },
    /** Countries whose business accounts can settle the card outside the United States. */
    LEDGERRA_UK_EU_SUPPORTED_COUNTRIES: [
        'AT',
        'BE',
        'BG',
        'CY',
        'CZ',
        'DE',
        'DK',
        'EE',
        'ES',
        'FI',
        'FR',
        'GB',
        'GI',
        'GR',
        'HR',
        'HU',
        'IE',
        'IT',
        'LT',
        'LU',
        'LV',
        'MT',
        'NL',
        'PL',
        'PT',
        'RO',
        'SE',
        'SI',
        'SK',
    ],
    /** Merchant of what the app itself charges. */
    LEDGERRA_MERCHANT: 'Ledgerra, Inc.',
    CARD_FRAUD_ALERT_RESOLUTION: {
        RECOGNIZED: 'recognized',
        FRAUD: 'fraud',
    },
    /** Places of the questions that a card holder still has to answer before the card is sent. */
    MISSING_PERSONAL_DETAILS_INDEXES: {
        MAPPING: {
            LEGAL_NAME: 0,
            DATE_OF_BIRTH: 1,
            ADDRESS: 2,
            PHONE_NUMBER: 3,
            CONFIRM: 4,
        },
    },

    /** One company card: whom it belongs to. */
    COMPANY_CARD: {
        FEED_BANK_NAME,
        /** Between a feed's name and the account that holds it. */
        FEED_KEY_SEPARATOR: '#',
        CARD_NUMBER_MASK_CHAR: 'X',
        STEP: {
            BANK_CONNECTION: 'bankConnection',
            PLAID_CONNECTION: 'plaidConnection',
            ASSIGNEE: 'assignee',
            INVITE_NEW_MEMBER: 'inviteNewMember',
            CARD: 'card',
            CARD_NAME: 'cardName',
            TRANSACTION_START_DATE: 'transactionStartDate',
            CONFIRMATION: 'confirmation',
        },
        TRANSACTION_START_DATE_OPTIONS: {
            FROM_BEGINNING: 'fromBeginning',
            CUSTOM: 'custom',
        },
    },

    /** Connecting a company's cards. */
    COMPANY_CARDS: {
        BANK_NAME: {
            /** Bank of expenses from an uploaded table. */
            UPLOAD: 'upload',
        },
        CARD_NAME: {
            CASH: 'cash',
        },
        /** The banks on offer, by the names they are shown with. */
        BANKS: {
            AMEX: 'American Express',
            BANK_OF_AMERICA: 'Bank of America',
            BREX: 'Brex',
            CAPITAL_ONE: 'Capital One',
            CHASE: 'Chase',
            CITI_BANK: 'Citibank',
            STRIPE: 'Stripe',
            WELLS_FARGO: 'Wells Fargo',
            OTHER: 'Other',
        },
        /** The banks as the addresses of their sign-in pages name them. */
        BANK_CONNECTIONS: {
            AMEX: 'amex',
            BANK_OF_AMERICA: 'bank-of-america',
            BREX: 'brex',
            CAPITAL_ONE: 'capital-one',
            CHASE: 'chase',
            CITI_BANK: 'citibank',
            STRIPE: 'stripe',
            WELLS_FARGO: 'wells-fargo',
            OTHER: 'other',
        },
        AMEX_CUSTOM_FEED: {
            CORPORATE: 'American Express Corporate Cards',
            BUSINESS: 'American Express Business Cards',
            PERSONAL: 'American Express Personal Cards',
        },
        CARD_TYPE: {
            AMEX: 'amex',
            VISA: 'visa',
            MASTERCARD: 'mastercard',
            STRIPE: 'stripe',
            /** Shown as the name of the bank. */
            CSV: 'CSV',
        },
        FEED_TYPE: {
            /** The bank sends files. */
            CUSTOM: 'customFeed',
            /** Somebody signs in at the bank. */
            DIRECT: 'directFeed',
        },
        STATEMENT_CLOSE_DATE: {
            LAST_DAY_OF_MONTH: 'lastDayOfMonth',
            LAST_BUSINESS_DAY_OF_MONTH: 'lastBusinessDayOfMonth',
            CUSTOM_DAY_OF_MONTH: 'customDayOfMonth',
        },
        STEP: {
            SELECT_COUNTRY: 'selectCountry',
            SELECT_BANK: 'selectBank',
            SELECT_FEED_TYPE: 'selectFeedType',
            AMEX_CUSTOM_FEED: 'amexCustomFeed',
            CARD_TYPE: 'cardType',
            CARD_INSTRUCTIONS: 'cardInstructions',
            CARD_NAME: 'cardName',
            CARD_DETAILS: 'cardDetails',
            BANK_CONNECTION: 'bankConnection',
            PLAID_CONNECTION: 'plaidConnection',
            SELECT_STATEMENT_CLOSE_DATE: 'selectStatementCloseDate',
            SELECT_DIRECT_STATEMENT_CLOSE_DATE: 'selectDirectStatementCloseDate',
        },
        /** Results of an import after which the bank connection still works: done, still running, nothing new. */
        BROKEN_CONNECTION_IGNORED_STATUSES: [200, 202, 204],
    },
} as const;
