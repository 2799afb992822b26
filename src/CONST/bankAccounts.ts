const BANK_ACCOUNT = {
    TYPE: {
        PERSONAL: 'PERSONAL',
        BUSINESS: 'BUSINESS',
    },
    STATE: {
        SETUP: 'SETUP',
        VERIFYING: 'VERIFYING',
        /** Waits for the amounts of the test deposits. */
        PENDING: 'PENDING',
        OPEN: 'OPEN',
        LOCKED: 'LOCKED',
        DELETED: 'DELETED',
    },
    SETUP_TYPE: {
        NONE: '',
        MANUAL: 'manual',
        PLAID: 'plaid',
    },
    /** Pages of the set-up in US dollars, in order. The server writes where to go on. */
    STEP: {
        COUNTRY: 'CountryStep',
        BANK_ACCOUNT: 'BankAccountStep',
        REQUESTOR: 'RequestorStep',
        COMPANY: 'CompanyStep',
        BENEFICIAL_OWNERS: 'BeneficialOwnersStep',
        ACH_CONTRACT: 'ACHContractStep',
        VALIDATION: 'ValidationStep',
        ENABLE: 'EnableStep',
    },
    /** Labels of the progress line. */
    STEP_NAMES: ['1', '2', '3', '4', '5', '6'],
    STEPS_HEADER_HEIGHT: 40,
    BENEFICIAL_OWNER_INFO_STEP: {
        SUBSTEP: {
            IS_USER_UBO: 1,
            IS_ANYONE_ELSE_UBO: 2,
            UBO_DETAILS_FORM: 3,
            ARE_THERE_MORE_UBOS: 4,
            UBOS_LIST: 5,
        },
        BENEFICIAL_OWNER_DATA: {
            PREFIX: 'beneficialOwner',
            FIRST_NAME: 'firstName',
            LAST_NAME: 'lastName',
            DOB: 'dob',
            SSN_LAST_4: 'ssnLast4',
            STREET: 'street',
            CITY: 'city',
            STATE: 'state',
            ZIP_CODE: 'zipCode',
        },
    },
    PLAID: {
        EVENTS_NAME: {
            OPEN: 'OPEN',
            EXIT: 'EXIT',
        },
    },
    REGEX: {
        US_ACCOUNT_NUMBER: /^\d{4,17}$/,
        /** A number that was stored before: all but its last four digits are hidden. */
        MASKED_US_ACCOUNT_NUMBER: /^[X]{0,13}\d{4}$/,
        /** A bank's international code. The nine digits of an American routing number fit too. */
        SWIFT_BIC: /^[A-Za-z0-9]{8,11}$/,
    },
    MAX_LENGTH: {
        FULL_SSN: 9,
        SSN: 4,
        ZIP_CODE: 10,
    },
} as const;

/** Set-up in other currencies, through the provider Corpay. */
const NON_USD_BANK_ACCOUNT = {
    STATE: {
        VERIFYING: 'VERIFYING',
    },
    STEP: {
        COUNTRY: 'CountryStep',
        BANK_INFO: 'BankInfoStep',
        BUSINESS_INFO: 'BusinessInfoStep',
        BENEFICIAL_OWNER_INFO: 'BeneficialOwnerInfoStep',
        SIGNER_INFO: 'SignerInfoStep',
        AGREEMENTS: 'AgreementsStep',
        DOCUSIGN: 'DocusignStep',
        FINISH: 'FinishStep',
    },
    /** Labels of the progress line. */
    STEP_NAMES: ['1', '2', '3', '4', '5', '6', '7'],
    /** Among the keys of the owners: the person at the keyboard. */
    CURRENT_USER_KEY: 'currentUser',
    /** The provider's fields about the account holder contain this. */
    BANK_INFO_STEP_ACCOUNT_HOLDER_KEY_PREFIX: 'accountHolder',
    /** The provider's label of an option that means nothing. */
    CORPAY_UNDEFINED_OPTION_VALUE: 'Undefined',
    /** The provider's number for paying employees back. */
    PURPOSE_OF_TRANSACTION_ID: 'Intercompany_Payment',
    BENEFICIAL_OWNER_INFO_STEP: {
        SUBSTEP: {
            IS_USER_BENEFICIAL_OWNER: 1,
            IS_ANYONE_ELSE_BENEFICIAL_OWNER: 2,
            BENEFICIAL_OWNER_DETAILS_FORM: 3,
            ARE_THERE_MORE_BENEFICIAL_OWNERS: 4,
            BENEFICIAL_OWNERS_LIST: 5,
        },
        BENEFICIAL_OWNER_DATA: {
            PREFIX: 'beneficialOwner',
            FIRST_NAME: 'firstName',
            LAST_NAME: 'lastName',
            NATIONALITY: 'nationality',
            OWNERSHIP_PERCENTAGE: 'ownershipPercentage',
            DOB: 'dob',
            SSN_LAST_4: 'ssnLast4',
            STREET: 'street',
            CITY: 'city',
            STATE: 'state',
            ZIP_CODE: 'zipCode',
            COUNTRY: 'country',
            PROOF_OF_OWNERSHIP: 'proofOfOwnership',
            COPY_OF_ID: 'copyOfID',
            ADDRESS_PROOF: 'addressProof',
            CODICE_FISCALE: 'codiceFiscale',
            FULL_NAME: 'fullName',
            RESIDENTIAL_ADDRESS: 'residentialAddress',
        },
    },
    SIGNER_INFO_STEP: {
        SUBSTEP: {
            IS_DIRECTOR: 1,
            ENTER_EMAIL: 2,
            SIGNER_DETAILS_FORM: 3,
            HANG_TIGHT: 4,
            ARE_YOU_DIRECTOR: 5,
        },
        SIGNER_INFO_DATA: {
            SIGNER_PREFIX: 'signer',
            FULL_NAME: 'signerFullName',
            EMAIL: 'signerEmail',
            JOB_TITLE: 'signerJobTitle',
            DATE_OF_BIRTH: 'signerDateOfBirth',
            ADDRESS: 'signerCompleteResidentialAddress',
            STREET: 'signer_street',
            CITY: 'signer_city',
            STATE: 'signer_state',
            ZIP_CODE: 'signer_zipCode',
            COUNTRY: 'signer_nationality',
            PROOF_OF_DIRECTORS: 'proofOfDirectors',
            COPY_OF_ID: 'signerCopyOfID',
            ADDRESS_PROOF: 'signerAddressProof',
            CODICE_FISCALE: 'signerCodiceFiscale',
            DOWNLOADED_PDS_AND_FSG: 'downloadedPDSandFSG',
        },
    },
} as const;

export const bankAccountConstants = {
    BANK_ACCOUNT,
    BANK_ACCOUNT_TYPES: {
        /** The wallet's own account. It is never offered. */
        WALLET: 'WALLET',
    },
    NON_USD_BANK_ACCOUNT,
    /** Where banks have accounts in euros that can be debited from abroad. */
    EURO_ACCOUNT_COUNTRIES: ('AD AT BE BG CH CY CZ DE DK EE ES FI FR GB GI GR HR HU IE IS IT LI LT LU LV MC MT NL NO PL PT RO SE SI SK SM VA' as string).split(
        ' ',
    ),
    REIMBURSEMENT_ACCOUNT: {
        DEFAULT_DATA: {
            achData: {state: BANK_ACCOUNT.STATE.SETUP},
            isLoading: false,
            errorFields: {},
            errors: {},
            maxAttemptsReached: false,
            shouldShowResetModal: false,
        },
        /** Where a row of a summary leads back to. */
        SUBSTEP_INDEX: {
            PERSONAL_INFO: {
                LEGAL_NAME: 0,
                DATE_OF_BIRTH: 1,
                SSN: 2,
                ADDRESS: 3,
            },
            BUSINESS_INFO: {
                BUSINESS_NAME: 0,
                TAX_ID_NUMBER: 1,
                COMPANY_WEBSITE: 2,
                PHONE_NUMBER: 3,
                COMPANY_ADDRESS: 4,
                COMPANY_TYPE: 5,
                INCORPORATION_DATE: 6,
                INCORPORATION_STATE: 7,
                INCORPORATION_CODE: 8,
            },
            UBO: {
                LEGAL_NAME: 0,
                DATE_OF_BIRTH: 1,
                SSN: 2,
                ADDRESS: 3,
            },
        },
    },
    /** Paying people abroad from an account in US dollars. */
    ENABLE_GLOBAL_REIMBURSEMENTS: {
        STEP: {
            BUSINESS_INFO: 'BusinessInfoStep',
            AGREEMENTS: 'AgreementsStep',
            DOCUSIGN: 'DocusignStep',
        },
        STEP_NAMES: ['1', '2', '3'],
    },
    PLAID: {
        DEFAULT_DATA: {
            bankName: '',
            plaidAccessToken: '',
            bankAccounts: [],
            isLoading: false,
            errors: {},
        },
    },
    /** The keys end translation keys. */
    INCORPORATION_TYPES: {
        LLC: 'LLC',
        CORPORATION: 'Corp',
        PARTNERSHIP: 'Partnership',
        COOPERATIVE: 'Cooperative',
        SOLE_PROPRIETORSHIP: 'Sole Proprietorship',
        OTHER: 'Other',
    },
    /** The amount of a test deposit, such as "0.17". */
    VALIDATION_REIMBURSEMENT_INPUT_LIMIT: 20,
    COMPANY_WEBSITE_DEFAULT_SCHEME: 'http',

    /** Banks whose picture the app has. */
    BANK_NAMES: {
        ALLY_BANK: 'ally',
        AMERICAN_EXPRESS: 'americanexpress',
        BANK_OF_AMERICA: 'bankofamerica',
        BB_T: 'bbt',
        CAPITAL_ONE: 'capitalone',
        CHARLES_SCHWAB: 'charles schwab',
        CHASE: 'chase',
        CITIBANK: 'citibank',
        CITIZENS_BANK: 'citizensbank',
        DISCOVER: 'discover',
        FIDELITY: 'fidelity',
        HUNTINGTON_BANK: 'huntington',
        NAVY_FEDERAL_CREDIT_UNION: 'navy federal credit union',
        PNC: 'pnc',
        REGIONS_BANK: 'regionsbank',
        SUNTRUST: 'suntrust',
        TD_BANK: 'td bank',
        US_BANK: 'us bank',
        USAA: 'usaa',
        WELLS_FARGO: 'wells fargo',
        GENERIC_BANK: 'generic',
    },

    /** Fields of a personal account abroad, which the provider names. */
    CORPAY_FIELDS: {
        ACCOUNT_HOLDER_COUNTRY_KEY: 'accountHolderCountry',
        /** In the order of the form. */
        ACCOUNT_HOLDER_FIELDS: [
            'accountHolderName',
            'accountHolderEmail',
            'accountHolderPhoneNumber',
            'accountHolderCountry',
            'accountHolderAddress1',
            'accountHolderAddress2',
            'accountHolderCity',
            'accountHolderRegion',
            'accountHolderPostal',
        ],
        BANK_INFORMATION_FIELDS: ['bankName', 'bankAddressLine1', 'bankAddressLine2', 'bankCity', 'bankRegion', 'bankPostal', 'swiftBicCode', 'routingCode'],
        SPECIAL_LIST_REGION_KEYS: ['bankRegion', 'accountHolderRegion'],
        SPECIAL_LIST_ADDRESS_KEYS: ['bankAddressLine1', 'accountHolderAddress1'],
        /** Under sanctions, or with a road of their own. */
        EXCLUDED_COUNTRIES: ['US', 'CU', 'IR', 'KP', 'RU', 'SY'],
        INDEXES: {
            MAPPING: {
                COUNTRY_SELECTOR: 0,
                BANK_ACCOUNT_DETAILS: 1,
                ACCOUNT_TYPE: 2,
                BANK_INFORMATION: 3,
                ACCOUNT_HOLDER_INFORMATION: 4,
                CONFIRMATION: 5,
                SUCCESS: 6,
            },
        },
    },
} as const;
