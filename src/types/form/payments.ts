/*
 * Names the inputs of the forms for cards, payment cards, the subscription and the wallet, and
 * derives from those names the types of what the forms hold. FormValues takes the texts on the
 * right of a constant, not its keys, as field names, so changing a text renames the field in the
 * type too. A field is a string unless the second type argument gives it another type. Nothing
 * here checks or converts what was entered.
 */
import type {FormValues} from './values';

// Cards

export const AddNewCardFeedInputIDs = {
    CARD_TITLE: 'cardTitle',
    PROCESSOR_ID: 'processorID',
    BANK_ID: 'bankID',
    COMPANY_ID: 'companyID',
    DISTRIBUTION_ID: 'distributionID',
    DELIVERY_FILE_NAME: 'deliveryFileName',
} as const;
export type AddNewCardFeedForm = FormValues<typeof AddNewCardFeedInputIDs>;

/**
 * The title stands under `cardTitle` here but under `name` in the forms that rename a card, so
 * values cannot pass from one to the other unchanged.
 */
export const IssueNewCardFormInputIDs = {CARD_TITLE: 'cardTitle', LIMIT: 'limit'} as const;
export type IssueNewLedgerraCardForm = FormValues<typeof IssueNewCardFormInputIDs>;

export const CardNameFormInputIDs = {NAME: 'name'} as const;
/**
 * The two types below are aliases of this one: a field added for one of these forms appears in all
 * three.
 */
export type EditLedgerraCardNameForm = FormValues<typeof CardNameFormInputIDs>;
export type WorkspaceCompanyCardEditNameForm = EditLedgerraCardNameForm;
export type WorkspaceCompanyCardFeedNameForm = EditLedgerraCardNameForm;

export const CardLimitFormInputIDs = {LIMIT: 'limit'} as const;
export type EditLedgerraCardLimitForm = FormValues<typeof CardLimitFormInputIDs>;

export type ReportPhysicalCardForm = {reason: string};
/**
 * Written out by hand, as `cardID` is a number and FormValues would make it a string by default.
 */
export type ReportVirtualCardFraudForm = {cardID: number};

// Payment cards and subscription

export const AddPaymentCardFormInputIDs = {
    SETUP_COMPLETE: 'setupComplete',
    NAME_ON_CARD: 'nameOnCard',
    CARD_NUMBER: 'cardNumber',
    EXPIRATION_DATE: 'expirationDate',
    SECURITY_CODE: 'securityCode',
    ADDRESS_STREET: 'addressStreet',
    ADDRESS_ZIP_CODE: 'addressZipCode',
    ADDRESS_STATE: 'addressState',
    ACCEPT_TERMS: 'acceptTerms',
    CURRENCY: 'currency',
} as const;
/**
 * FormValues drops the two flags from the string fields before it adds them as booleans. A plain
 * intersection would make them `string & boolean`, which no value satisfies.
 */
export type AddPaymentCardForm = FormValues<typeof AddPaymentCardFormInputIDs, {setupComplete: boolean; acceptTerms: boolean}>;

export const ChangeBillingCurrencyFormInputIDs = {CURRENCY: 'currency', SECURITY_CODE: 'securityCode'} as const;
export type ChangeBillingCurrencyForm = FormValues<typeof ChangeBillingCurrencyFormInputIDs>;

export const SubscriptionSizeFormInputIDs = {SUBSCRIPTION_SIZE: 'subscriptionSize'} as const;
export type SubscriptionSizeForm = FormValues<typeof SubscriptionSizeFormInputIDs>;

// The wallet

export const WalletAdditionalDetailsInputIDs = {
    LEGAL_FIRST_NAME: 'legalFirstName',
    LEGAL_LAST_NAME: 'legalLastName',
    PHONE_NUMBER: 'phoneNumber',
    ADDRESS_STREET: 'addressStreet',
    ADDRESS_CITY: 'addressCity',
    ADDRESS_ZIP_CODE: 'addressZipCode',
    ADDRESS_STATE: 'addressState',
    DOB: 'dob',
    SSN: 'ssn',
    ANSWER: 'answer',
} as const;
export type WalletAdditionalDetailsForm = FormValues<typeof WalletAdditionalDetailsInputIDs>;

export const PersonalBankAccountFormInputIDs = {
    BANK_INFO_STEP: {
        ROUTING_NUMBER: 'routingNumber',
        ACCOUNT_NUMBER: 'accountNumber',
        PLAID_MASK: 'mask',
        IS_SAVINGS: 'isSavings',
        BANK_NAME: 'bankName',
        SETUP_TYPE: 'setupType',
        PLAID_ACCOUNT_ID: 'plaidAccountID',
        PLAID_ACCESS_TOKEN: 'plaidAccessToken',
        SELECTED_PLAID_ACCOUNT_ID: 'selectedPlaidAccountID',
    },
} as const;
/**
 * The step is passed rather than the whole constant, because FormValues reads IDs one level deep.
 * The text decides the field's name: PLAID_MASK gives `mask`.
 */
export type PersonalBankAccountForm = FormValues<typeof PersonalBankAccountFormInputIDs.BANK_INFO_STEP, {isSavings: boolean}>;

/** Beside country and currency the provider says which inputs there are. */
export type InternationalBankAccountForm = {bankCountry?: string; bankCurrency?: string | null} & Record<string, string | null | undefined>;
