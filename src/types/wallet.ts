import type {CONST} from '@/CONST';
import type {Errors, OfflineFeedback, PendingAction} from './errors';
import type {ValueOf} from './utils';

export type PaymentMethodType = ValueOf<typeof CONST.PAYMENT_METHODS>;
/** How a report is paid, whichever account the money comes from. */
export type PaymentType = ValueOf<typeof CONST.IOU.PAYMENT_TYPE>;

export type BankAccountAdditionalData = {
    bankName?: string;
    country?: string;
    currency?: string;
    fieldsType?: string;
    isP2PDebitCard?: boolean;
    beneficialOwners?: string[];
    policyID?: string;
    corpay?: Record<string, unknown>;
};

export type BankAccountData = {
    bankAccountID?: number;
    /** Masked by the server. */
    accountNumber?: string;
    routingNumber?: string;
    addressName?: string;
    processor?: string;
    sharees?: string[];
    state?: ValueOf<typeof CONST.BANK_ACCOUNT.STATE>;
    type?: string;
    created?: string;
    defaultCredit?: boolean;
    allowDebit?: boolean;
    riskChecked?: boolean;
    additionalData?: BankAccountAdditionalData;
};

export type BankAccountListItem = OfflineFeedback & {
    methodID?: number;
    accountType?: PaymentMethodType;
    title?: string;
    description?: string;
    bankCurrency: string;
    bankCountry: string;
    isDefault?: boolean;
    isSavings?: boolean;
    validateCodeExpectedDate?: string;
    accountData?: BankAccountData;
};

/** By bank account ID. */
export type BankAccountList = Record<string, BankAccountListItem>;

export type Fund = OfflineFeedback & {
    methodID?: number;
    accountType?: PaymentMethodType;
    title?: string;
    description?: string;
    isDefault?: boolean;
    accountData?: {
        fundID?: number;
        /** As the server keeps it; only the last four digits are shown. */
        cardNumber?: string;
        cardMonth?: number;
        cardYear?: number;
        bank?: string;
        addressName?: string;
        addressZip?: string;
        currency?: string;
        created?: string;
        additionalData?: {
            isBillingCard?: boolean;
            isP2PDebitCard?: boolean;
            /** The bank wants the owner to confirm the card first, on a page that is told this. */
            setupIntentID?: string | null;
        };
    };
};

/** Payment cards by fund ID. */
export type FundList = Record<string, Fund>;

export type LastPaymentMethod = {
    name: string;
    bankAccountID?: number;
};

/** By workspace ID. Older entries are only the name of the method. */
export type LastPaymentMethods = Record<string, string | Partial<Record<'expense' | 'invoice' | 'iou' | 'lastUsed', LastPaymentMethod | string | null>>>;

export type PersonalBankAccount = {
    isLoading?: boolean;
    errors?: Errors | null;
    plaidAccountID?: string;
    shouldShowSuccess?: boolean;
    exitReportID?: string;
    policyID?: string;
    source?: string;
    bankAccountID?: number;
    onSuccessFallbackRoute?: string;
};

export type PlaidBankAccount = {
    plaidAccountID: string;
    plaidAccessToken?: string;
    accountNumber?: string;
    routingNumber?: string;
    addressName?: string;
    bankName?: string;
    isSavings?: boolean;
    mask?: string;
};

export type PlaidData = {
    isLoading?: boolean;
    errors?: Errors | null;
    bankName?: string;
    bankAccounts?: PlaidBankAccount[];
    plaidAccessToken?: string;
};

/** What the server keeps of a business bank account that is being set up. Field names are those of the form's inputs. */
export type ACHData = {
    bankAccountID?: number;
    policyID?: string;
    currentStep?: ValueOf<typeof CONST.BANK_ACCOUNT.STEP>;
    subStep?: ValueOf<typeof CONST.BANK_ACCOUNT.SETUP_TYPE> | null;
    state?: ValueOf<typeof CONST.BANK_ACCOUNT.STATE>;
    bankAccountInReview?: boolean;
    isInSetup?: boolean;
    isOnfidoSetupComplete?: boolean;
    needsToUpgrade?: boolean;
    country?: string;
    currency?: string;
    accountNumber?: string;
    routingNumber?: string;
    bankName?: string;
    addressName?: string;
    website?: string;
    /** Answers for accounts outside the home country. */
    corpay?: Record<string, unknown>;
    [input: string]: unknown;
};

export type ReimbursementAccount = {
    achData?: ACHData | null;
    isLoading?: boolean;
    errors?: Errors | null;
    error?: string;
    errorFields?: Partial<Record<string, Errors | null>> | null;
    draftStep?: ValueOf<typeof CONST.BANK_ACCOUNT.STEP>;
    shouldShowResetModal?: boolean;
    pendingAction?: PendingAction | null;
    isSuccess?: boolean;
    maxAttemptsReached?: boolean;
    throttledDate?: string;
    isCreateCorpayBankAccount?: boolean;
    isAskingForCorpaySignerInformation?: boolean;
    isAskingForCorpaySignerInformationSuccess?: boolean;
    isFinishingCorpayBankAccountOnboarding?: boolean;
    isSavingCorpayOnboardingBeneficialOwnersFields?: boolean;
    isSavingCorpayOnboardingCompanyFields?: boolean;
    isSavingCorpayOnboardingDirectorInformation?: boolean;
    isSendingReminderForCorpaySignerInformation?: boolean;
};

export type CorpayFormField = {
    id: string;
    label: string;
    isRequired?: boolean;
    validationRules?: {regEx?: string; errorMessage: string}[];
    /** Some lists have an ID in place of a code. */
    valueSet?: {code?: string; id?: string; text: string}[];
    links?: {content?: {regions?: {code: string; name: string}[]}}[];
};

/** Inputs that the provider of foreign bank accounts asks for. They differ from country to country. */
export type CorpayFields = {
    isLoading?: boolean;
    isSuccess?: boolean;
    bankCountry?: string;
    bankCurrency?: string;
    classification?: string;
    destinationCountry?: string;
    preferredMethod?: string;
    formFields?: CorpayFormField[];
};

export type CorpayPicklist = {name: string; stringValue: string}[];

/** Lists to choose from when a company outside the home country is set up. */
export type CorpayOnboardingFields = {
    isLoading?: boolean;
    picklists?: Partial<Record<'AnnualVolumeRange' | 'ApplicantType' | 'BusinessType' | 'NatureOfBusiness' | 'TradeVolumeRange', CorpayPicklist>>;
};

export type ShareBankAccount = {
    isLoading?: boolean;
    errors?: Errors | null;
    admins?: {accountID: number; login?: string; displayName?: string; avatar?: string}[] | null;
    shouldShowSuccess?: boolean;
};

export type UserWallet = {
    currentStep?: ValueOf<typeof CONST.WALLET.STEP>;
    tierName?: ValueOf<typeof CONST.WALLET.TIER_NAME>;
    errorCode?: string;
    walletProgramID?: string;
    shouldShowFailedKYC?: boolean;
    isPendingOnfidoResult?: boolean;
    walletLinkedAccountID?: number;
    walletLinkedAccountType?: string;
    /** In hundredths. */
    currentBalance?: number;
    errors?: Errors | null;
    /** The server has not told how far enabling it is. */
    hasLoadingError?: boolean;
};

export type WalletTransfer = {
    loading?: boolean;
    errors?: Errors | null;
    shouldShowSuccess?: boolean;
    paymentMethodType?: string | null;
    selectedAccountType?: string;
    selectedAccountID?: string | null;
    filterPaymentMethodType?: string | null;
};

export type WalletTerms = {
    isLoading?: boolean;
    errors?: Errors | null;
    source?: string;
    chatReportID?: string;
};

export type WalletOnfido = {
    isLoading?: boolean;
    errors?: Errors | null;
    fixableErrors?: string[] | null;
    hasAcceptedPrivacyPolicy?: boolean;
    sdkToken?: string;
    applicantID?: string;
};

export type WalletAdditionalQuestionDetails = {
    prompt: string;
    type: string;
    answer: string[];
};

export type WalletAdditionalDetails = {
    questions?: WalletAdditionalQuestionDetails[] | null;
    idNumber?: string;
    legalFirstName?: string;
    legalLastName?: string;
    dob?: string;
    ssn?: string;
    addressStreet?: string;
    addressCity?: string;
    addressState?: string;
    addressZipCode?: string;
    phoneNumber?: string;
    errorCode?: string;
    errors?: Errors | null;
    errorFields?: Partial<Record<string, Errors | null>> | null;
    isLoading?: boolean;
};

/** By period, the name of the file; `isGenerating` while one is being made. */
export type WalletStatement = {
    isGenerating?: boolean;
    [period: string]: boolean | string | undefined;
};
