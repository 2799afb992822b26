import type {CONST} from '@/CONST';
import type {OAuthAccountDetails} from './domain';
import type {Errors, OfflineFeedback, PendingAction} from './errors';
import type {PersonalDetails} from './people';
import type {ValueOf} from './utils';

export type CardLimitType = ValueOf<typeof CONST.LEDGERRA_CARD.LIMIT_TYPES>;
export type CardState = ValueOf<typeof CONST.LEDGERRA_CARD.STATE>;

export type CardNameValuePairs = Omit<OfflineFeedback, 'errors' | 'pendingAction'> & {
    cardTitle?: string;
    limitType?: CardLimitType;
    /** In hundredths. */
    unapprovedExpenseLimit?: number;
    isVirtual?: boolean;
    /** Pays for trips: its holder sees the security code and nothing else of it. */
    isTravelCard?: boolean;
    /** Account of the administrator who issued the card. */
    issuedBy?: number;
    statusChanges?: {date?: string; status: CardState}[];
    terminationReason?: string;
    /** The virtual card whose place it took. What that one has spent counts here too. */
    replacedCardID?: number;
    previousState?: CardState;
    feedCountry?: string;
    hasCustomUnapprovedExpenseLimit?: boolean;

    // Accounts that the card's expenses are exported to, by accounting system
    export_account?: string;
    intacct_export_account?: string;
    intacct_export_vendor?: string;
    netsuite_export_account?: string;
    netsuite_export_vendor?: string;
    netsuite_export_payable_account?: string;
    quickbooks_desktop_export_account?: string;
    quickbooks_desktop_export_account_credit?: string;
    quickbooks_online_export_account?: string;
    quickbooks_online_export_account_debit?: string;
    xero_export_bank_account?: string;
    [exportAccountOfPolicy: `${string}_policy_id`]: string | undefined;
};

export type Card = OfflineFeedback & {
    cardID: number;
    accountID?: number;
    /** The feed that the card belongs to. */
    bank: string;
    /** A company card's number with X for hidden digits. */
    cardName?: string;
    lastFourPAN?: string;
    state: CardState;
    /** Domain or workspace whose feed holds the card. */
    fundID?: number | string;
    domainName?: string;
    /** In hundredths. */
    availableSpend?: number;
    /** What nobody has approved yet, in hundredths and with either sign. */
    unapprovedSpend?: number;
    fraud?: ValueOf<typeof CONST.LEDGERRA_CARD.FRAUD_TYPES>;
    lastScrape?: string;
    /** Code of the last import from the bank. */
    lastScrapeResult?: number;
    lastUpdated?: string;
    scrapeMinDate?: string;
    encryptedCardNumber?: string;
    nameValuePairs?: CardNameValuePairs;
    isLoading?: boolean;
    isLoadingLastUpdated?: boolean;
    /** The holder has activated it and not seen its PIN yet. The answer may have got lost with the card activated already. */
    hasUnseenPIN?: boolean;
    /** Details for the phone's own wallet. */
    token?: string;
};

/** By card ID. */
export type CardList = Record<string, Card>;

/** The cards of one feed by card ID, and by masked number the bank's cards that can be given to somebody. */
export type WorkspaceCardsList = {cardList?: Record<string, string>} & Record<string, Card | Record<string, string> | undefined>;

/** One feed of company cards. */
export type CardFeedSettings = OfflineFeedback & {
    /** ID of the workspace that the feed is for. */
    preferredPolicy?: string;
    pending?: boolean;
    asrEnabled?: boolean;
    forceReimbursable?: string;
    liabilityType?: string;
    reportTitleFormat?: string;
    statementPeriodEndDay?: number | string;
    plaidAccessToken?: string;
    country?: string;
    uploadLayoutSettings?: unknown;
};

/** A feed as a workspace sees it: with the details of its bank connection, and where it comes from. */
export type CombinedCardFeed = CardFeedSettings &
    OAuthAccountDetails & {
        /** The name that an administrator gave it. */
        customFeedName?: string;
        /** Account of the domain or workspace that has the feed. */
        domainID: number;
        /** The feed's plain name. */
        feed: string;
    };

/** By the feed's name together with the account that has it. */
export type CombinedCardFeeds = Readonly<Record<string, CombinedCardFeed>>;

/** By card ID, the names that people gave their cards. */
export type CompanyCardNames = Record<string, string>;

export type FailedCompanyCardAssignment = {
    domainOrWorkspaceAccountID: number;
    feed: string;
    cardholder?: PersonalDetails | null;
    cardName: string;
    /** Encrypted by the bank's feed. */
    cardNumber: string;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
};

/** By encrypted card number. */
export type CompanyCardAssignmentFailures = Record<string, FailedCompanyCardAssignment>;

/** Answers collected while a feed of company cards is added. */
export type AddNewCompanyCardFeed = {
    currentStep?: ValueOf<typeof CONST.COMPANY_CARDS.STEP>;
    isEditing?: boolean;
    data: {
        selectedBank?: string | null;
        selectedCountry?: string;
        selectedFeedType?: string;
        selectedAmexCustomFeed?: string;
        feedType?: string;
        cardTitle?: string;
        feedDetails?: Record<string, string>;
        bankName?: string;
        statementPeriodEnd?: string;
        statementPeriodEndDay?: number | string;
        publicToken?: string;
        plaidConnectedFeed?: string;
        plaidConnectedFeedName?: string;
        plaidAccounts?: PlaidLinkAccount[];
        institutionId?: string;
    };
};

/** An account as the bank-linking service lists it after a sign-in. */
export type PlaidLinkAccount = {
    id?: string;
    name?: string;
    mask?: string;
    type?: string;
    subtype?: string;
};

/** Answers collected while a company card is given to a member. */
export type AssignCard = {
    currentStep?: ValueOf<typeof CONST.COMPANY_CARD.STEP>;
    cardToAssign?: {
        email?: string;
        cardName?: string;
        customCardName?: string;
        bankName?: string;
        cardNumber?: string;
        encryptedCardNumber?: string;
        startDate?: string;
        dateOption?: string;
        invitingMemberEmail?: string;
        invitingMemberAccountID?: number;
        plaidAccessToken?: string;
        institutionId?: string;
        plaidConnectedFeedName?: string;
        plaidAccounts?: PlaidLinkAccount[];
    };
    isEditing?: boolean;
    isAssigning?: boolean;
    isAssignmentFinished?: boolean;
};

/** Answers collected while one of the app's own cards is issued. */
export type IssueNewCard = {
    currentStep?: ValueOf<typeof CONST.LEDGERRA_CARD.STEP>;
    data?: {
        assigneeEmail?: string;
        currency?: string;
        invitingMemberEmail?: string;
        invitingMemberAccountID?: number;
        cardType?: ValueOf<typeof CONST.LEDGERRA_CARD.CARD_TYPE>;
        limitType?: CardLimitType;
        limit?: number;
        cardTitle?: string;
    };
    isEditing?: boolean;
    isChangeAssigneeDisabled?: boolean;
    isLoading?: boolean;
    isSuccessful?: boolean | null;
    errors?: Errors | null;
};

/** How the cards of one fund are settled. */
export type LedgerraCardSettings = OfflineFeedback & {
    paymentBankAccountID?: number;
    previousPaymentBankAccountID?: number;
    /** Absent while the cards are settled every day. */
    monthlySettlementDate?: string | null;
    isMonthlySettlementAllowed?: boolean;
    currentBalance?: number;
    remainingLimit?: number;
    earnedCashback?: number;
    preferredPolicy?: string;
    isLoading?: boolean;
    isSuccess?: boolean;
    hasOnceLoaded?: boolean;
};

export type LedgerraCardBankAccountMetadata = {
    isLoading?: boolean;
    /** Somebody has to check the account by hand. */
    isOnWaitlist?: boolean;
    isSuccess?: boolean;
    errors?: Errors | null;
};

export type ContinuousReconciliation = {
    value?: boolean;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
};
