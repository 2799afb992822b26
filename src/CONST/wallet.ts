export const walletConstants = {
    WALLET: {
        TIER_NAME: {
            /** Not enabled yet. */
            SILVER: 'SILVER',
            GOLD: 'GOLD',
            PLATINUM: 'PLATINUM',
        },
        /** Pages of enabling the wallet, in order. The server writes where to go on. */
        STEP: {
            ADD_BANK_ACCOUNT: 'AddBankAccountStep',
            ADDITIONAL_DETAILS: 'AdditionalDetailsStep',
            /** The page of additional details, with questions that only the person can answer. */
            ADDITIONAL_DETAILS_KBA: 'AdditionalDetailsKBAStep',
            ONFIDO: 'OnfidoStep',
            TERMS: 'TermsStep',
            ACTIVATE: 'ActivateStep',
        },
        STEP_NAMES: ['1', '2', '3', '4'],
        SUBSTEP_INDEXES: {
            BANK_ACCOUNT: {
                ACCOUNT_NUMBERS: 0,
            },
            PERSONAL_INFO: {
                LEGAL_NAME: 0,
                DATE_OF_BIRTH: 1,
                ADDRESS: 2,
                PHONE_NUMBER: 3,
                SSN: 4,
            },
        },
        ERROR: {
            /** Who the person is could not be proved. */
            KYC: 'kycFailed',
            /** The last four digits of the social security number are not enough. */
            SSN: 'ssnError',
            MISSING_FIELD: 'missingAdditionalDetails',
            WRONG: 'wrongAnswer',
            ONFIDO_FIXABLE_ERROR: 'onfidoFixableError',
            ONFIDO_USER_CONSENT_DENIED: 'onfidoUserConsentDenied',
        },
        TRANSFER_METHOD_TYPE: {
            INSTANT: 'instant',
            ACH: 'ach',
        },
        /** `RATE` in per cent, `MINIMUM_FEE` in cents. */
        TRANSFER_METHOD_TYPE_FEE: {
            INSTANT: {RATE: 1.5, MINIMUM_FEE: 25},
            ACH: {RATE: 0, MINIMUM_FEE: 0},
        },
        BANCORP_WALLET_PROGRAM_ID: '660',
        PROGRAM_ISSUERS: {
            BANCORP_BANK: 'The Bancorp Bank, N.A.',
        },
        /** What the page of a monthly statement asks the app to do. */
        WEB_MESSAGE_TYPE: {
            STATEMENT: 'STATEMENT_NAVIGATE',
            DOVETTA: 'DOVETTA_NAVIGATE',
        },
        /** Parts of the addresses in those messages. */
        STATEMENT_ACTIONS: {
            SUBMIT_EXPENSE: 'submit/expense',
            PAY_SOMEONE: 'pay/someone',
            SPLIT_EXPENSE: 'split/expense',
        },
    },
    /** Where proving who one is was started, so that the road goes on from there. */
    KYC_WALL_SOURCE: {
        REPORT: 'REPORT',
        ENABLE_WALLET: 'ENABLE_WALLET',
        TRANSFER_BALANCE: 'TRANSFER_BALANCE',
    },
    PAYMENT_METHODS: {
        PERSONAL_BANK_ACCOUNT: 'personalBankAccount',
        BUSINESS_BANK_ACCOUNT: 'businessBankAccount',
        DEBIT_CARD: 'debitCard',
    },
    /** Names of a payment method's ID among the parameters of a command. */
    PAYMENT_METHOD_ID_KEYS: {
        DEBIT_CARD: 'fundID',
        BANK_ACCOUNT: 'bankAccountID',
    },
    /** Kinds of report under which the last payment method of a workspace is remembered. */
    LAST_PAYMENT_METHOD: {
        LAST_USED: 'lastUsed',
        IOU: 'iou',
        EXPENSE: 'expense',
        INVOICE: 'invoice',
    },
    MASKED_PAN_PREFIX: 'XXXXXXXX',
} as const;
