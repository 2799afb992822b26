/*
 * Describes what requests about cards, wallets, bank accounts and billing carry, keyed by the
 * command that sends them. The command tables are imported as types, so nothing of this is left at
 * runtime, and their entries need literal types to serve as keys here. Commands that send the same
 * share a shape through Record or a helper type; the others spell out their own. The five groups
 * are joined at the end, and index.ts joins the result with the other areas and looks up
 * parameters by command. Keep a command in one group: a second entry is merged with the first
 * instead of replacing it.
 */
import type {CardLimitType, ConnectionName, FileObject} from '@/types';
import type {READ_COMMANDS} from '../read';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';
import type {CommaList, JsonText, NoParameters, Read, SideEffect, Write} from './shared';

/** What a card is sent or shown for the first time against. */
type CardHolder = {
    legalFirstName: string;
    legalLastName: string;
    phoneNumber: string;
    addressCity: string;
    addressStreet: string;
    addressStreet2: string;
    addressZip: string;
    addressCountry: string;
    addressState: string;
    dob: string;
    validateCode: string;
};

/**
 * What the two commands that create a card have in common; one adds feedCountry, the other
 * policyID. A field added here is at once required of both.
 */
type NewCard = {
    assigneeEmail: string;
    limit: number;
    limitType: CardLimitType;
    cardTitle: string;
    validateCode: string;
    domainAccountID: number;
};

/**
 * The prefix of a key has to name the table that holds the command. One that moves from
 * WRITE_COMMANDS to SIDE_EFFECT_REQUEST_COMMANDS needs its key changed here as well.
 */
type OwnCardParameters = {
    [WRITE_COMMANDS.CREATE_LEDGERRA_CARD]: NewCard & {feedCountry: string};
    [WRITE_COMMANDS.CREATE_ADMIN_ISSUED_VIRTUAL_CARD]: NewCard & {policyID: string};
    [WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_LIMIT]: {cardID: number; limit: number; isVirtualCard: boolean};
    [WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_LIMIT_TYPE]: {cardID: number; limitType: CardLimitType};
    [WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_TITLE]: {cardID: number; cardTitle: string};
    [WRITE_COMMANDS.REQUEST_REPLACEMENT_LEDGERRA_CARD]: {cardID: number; reason: string; validateCode: string};
    [WRITE_COMMANDS.REPORT_VIRTUAL_LEDGERRA_CARD_FRAUD]: {cardID: number; validateCode: string};
    [WRITE_COMMANDS.RESOLVE_FRAUD_ALERT]: {cardID: number; isFraud: boolean};
    [WRITE_COMMANDS.CONFIGURE_LEDGERRA_CARDS_FOR_POLICY]: {policyID: string; bankAccountID: number};
    [WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_ACCOUNT]: {domainName: string; settlementBankAccountID: number};
    [WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_FREQUENCY]: {workspaceAccountID: number; settlementFrequency: string};
    /**
     * Nothing ties the optional connection to the switch: {workspaceAccountID,
     * shouldUseContinuousReconciliation: true} compiles without it, so the caller has to add it
     * when switching on.
     */
    [WRITE_COMMANDS.TOGGLE_CARD_CONTINUOUS_RECONCILIATION]: {
        workspaceAccountID: number;
        shouldUseContinuousReconciliation: boolean;
        /** Only when it is switched on. */
        ledgerraCardContinuousReconciliationConnection?: ConnectionName;
    };
    /**
     * Carries no cardID, so the request does not say which cards it is about. The reveal command
     * below takes the same details but has to name one card.
     */
    [WRITE_COMMANDS.SET_PERSONAL_DETAILS_AND_SHIP_LEDGERRA_CARDS]: CardHolder;
    [SIDE_EFFECT_REQUEST_COMMANDS.SET_PERSONAL_DETAILS_AND_REVEAL_LEDGERRA_CARD]: CardHolder & {cardID: number};
    [SIDE_EFFECT_REQUEST_COMMANDS.REVEAL_LEDGERRA_CARD_DETAILS]: {cardID: number; validateCode: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.ACTIVATE_PHYSICAL_LEDGERRA_CARD]: {cardLastFourDigits: string; cardID: number};
    /**
     * The fields after appVersion are optional because they depend on the platform. The compiler
     * does not check them against it, so a request with none of them still compiles.
     */
    [SIDE_EFFECT_REQUEST_COMMANDS.CREATE_DIGITAL_WALLET]: {
        platform: 'android' | 'ios';
        appVersion: string;
        // As each phone's wallet wants them
        cardID?: number;
        walletAccountID?: string;
        deviceID?: string;
        certificates?: JsonText;
        nonce?: string;
        nonceSignature?: string;
    };
    [READ_COMMANDS.START_ISSUE_NEW_CARD_FLOW]: {policyID: string};
    [READ_COMMANDS.OPEN_CARD_DETAILS_PAGE]: {cardID: number};
};

type CompanyCardParameters = {
    /**
     * Feed details are flattened into one text: a = 1 and b = 2 become "a: 1, b: 2". A value that
     * itself contains ", " can't be told from two entries.
     */
    [WRITE_COMMANDS.REQUEST_FEED_SETUP]: {
        policyID: string;
        feedType: string;
        /** "key: value", parted by ", " */
        feedDetails: string;
        statementPeriodEnd?: string;
        statementPeriodEndDay?: number;
    };
    [WRITE_COMMANDS.SET_COMPANY_CARD_FEED_NAME]: {policyID: string; domainAccountID: number; bankName: string; userDefinedName: string};
    [WRITE_COMMANDS.SET_COMPANY_CARD_TRANSACTION_LIABILITY]: {policyID: string; bankName: string; liabilityType: string};
    /**
     * Both ends of the period are optional, one a text and the other a number. A request with
     * neither compiles, so the choice between them rests with the caller.
     */
    [WRITE_COMMANDS.SET_FEED_STATEMENT_PERIOD_END_DAY]: {
        policyID: string;
        bankName: string;
        domainAccountID: number;
        statementPeriodEnd?: string;
        statementPeriodEndDay?: number;
    };
    [WRITE_COMMANDS.DELETE_COMPANY_CARD_FEED]: {domainAccountID: number; policyID: string; bankName: string};
    /**
     * The card is named by encryptedCardNumber here, while the commands that rename, export or
     * unassign it take a cardID. Both card fields are plain strings, so swapping number and name
     * goes unnoticed by the compiler.
     */
    [WRITE_COMMANDS.ASSIGN_COMPANY_CARD]: {
        policyID: string;
        bankName: string;
        encryptedCardNumber: string;
        cardName: string;
        email: string;
        startDate: string;
        reportActionID: string;
    };
    [WRITE_COMMANDS.UPDATE_COMPANY_CARD_NAME]: {cardID: number; cardName: string};
    /** {exportField: account, exportField_policy_id: policyID} */
    [WRITE_COMMANDS.SET_CARD_EXPORT_ACCOUNT]: {cardID: number; exportAccountDetails: JsonText};
    [WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS]: {
        publicToken: string;
        feed: string;
        feedName: string;
        country: string;
        domainName: string;
        /** PlaidLinkAccount[] */
        plaidAccounts: JsonText;
        statementPeriodEnd?: string;
        /**
         * Takes a text as well as a number, unlike the same field in the two feed commands above.
         * Code that handles all three can't count on a number.
         */
        statementPeriodEndDay?: number | string;
        plaidAccessToken?: string;
    };
} & Record<Write<'CARD_DEACTIVATE' | 'UNASSIGN_COMPANY_CARD' | 'UPDATE_COMPANY_CARD'>, {cardID: number}> &
    Record<Read<'OPEN_ASSIGN_FEED_CARD_PAGE' | 'OPEN_POLICY_COMPANY_CARDS_FEED'>, {policyID: string; feed: string}>;

/**
 * Digits are kept as text because a number loses its leading zeros: a code of "012" would become
 * 12, and a month "03" would become 3. The command that adds a billing card while changing a
 * workspace's owner, in workspaces.ts, repeats these fields without isP2PDebitCard, so a change
 * here may be needed there too.
 */
type PaymentCard = {
    cardNumber: string;
    cardYear: string;
    cardMonth: string;
    cardCVV: string;
    addressName: string;
    addressZip: string;
    currency: string;
    isP2PDebitCard: boolean;
};

type WalletParameters = {
    /**
     * Both keys have to be present, with null for the kind that is not meant: {bankAccountID: 7,
     * fundID: null}. Leaving one out does not compile, in contrast to the transfer of a balance
     * below, where both are optional.
     */
    [WRITE_COMMANDS.MAKE_DEFAULT_PAYMENT_METHOD]: {bankAccountID: number | null; fundID: number | null};
    [WRITE_COMMANDS.SET_INVOICING_TRANSFER_BANK_ACCOUNT]: {bankAccountID: number; policyID: string};
    [WRITE_COMMANDS.DELETE_PAYMENT_CARD]: {fundID: number};
    [WRITE_COMMANDS.DELETE_PAYMENT_BANK_ACCOUNT]: {bankAccountID: number};
    /**
     * Accepts the addresses as one text or as a real array, so code that reads this field has to
     * handle both.
     */
    [WRITE_COMMANDS.SHARE_BANK_ACCOUNT]: {bankAccountID: number; emailList: CommaList | string[]};
    [WRITE_COMMANDS.UPDATE_BILLING_CARD_CURRENCY]: {cardCVV: string; currency: string};
    /** One of the two: where the money goes. */
    [WRITE_COMMANDS.TRANSFER_WALLET_BALANCE]: {bankAccountID?: number | string; fundID?: number | string};
    [WRITE_COMMANDS.ACCEPT_WALLET_TERMS]: {hasAcceptedTerms: boolean; reportID: string};
    /** {question, answer}[] */
    [WRITE_COMMANDS.ANSWER_QUESTIONS_FOR_WALLET]: {idologyAnswers: JsonText; idNumber: string};
    [WRITE_COMMANDS.VERIFY_IDENTITY]: {onfidoData: JsonText};
    /**
     * Close to CardHolder but not interchangeable with it: this one asks for ssn and has no
     * addressStreet2, addressCountry or validateCode.
     */
    [WRITE_COMMANDS.UPDATE_PERSONAL_DETAILS_FOR_WALLET]: {
        phoneNumber: string;
        legalFirstName: string;
        legalLastName: string;
        addressStreet: string;
        addressCity: string;
        addressState: string;
        addressZip: string;
        dob: string;
        ssn: string;
    };
    [READ_COMMANDS.OPEN_PAYMENTS_PAGE]: {includePartiallySetupBankAccounts?: boolean};
    [READ_COMMANDS.GET_STATEMENT_PDF]: {period: string};
} & Record<Write<'ADD_PAYMENT_CARD' | 'ADD_PAYMENT_CARD_SCA'>, PaymentCard> &
    Record<Read<'OPEN_BANK_ACCOUNT_SHARE_PAGE' | 'OPEN_ENABLE_PAYMENTS_PAGE' | 'OPEN_ONFIDO_FLOW'>, NoParameters>;

/**
 * Base for commands about a bank account that exists already, hence the required ID. The workspace
 * is optional. More is intersected with the base, and its default unknown adds nothing to it.
 */
type OfBankAccount<More = unknown> = {bankAccountID: number; policyID?: string} & More;

/** Answers as one text, and each file under the name of its input. */
type CorpayAnswers = {
    bankAccountID: number;
    inputs: JsonText;
    /**
     * The two named fields have to fit this signature too, which they do as a number and a text.
     * Booleans and plain arrays are refused, so such answers belong in the inputs text. A
     * misspelled input name still compiles, because any key is allowed.
     */
    [input: string]: FileObject | number | string | undefined;
};

/**
 * Steps of the setup mostly build on OfBankAccount. Entries written out in full differ from it in
 * which IDs they need.
 */
type BankAccountParameters = {
    [WRITE_COMMANDS.ADD_PERSONAL_BANK_ACCOUNT]: {
        addressName: string;
        routingNumber: string;
        accountNumber: string;
        isSavings: boolean;
        setupType: string;
        bank?: string;
        /**
         * Required here, as is the token below, whereas connecting a bank account to a workspace
         * leaves both optional. A caller that has neither must still pass a string.
         */
        plaidAccountID: string;
        plaidAccessToken: string;
        policyID?: string;
        source?: string;
    };
    /**
     * The reverse of OfBankAccount: the workspace is required and the account optional, so a setup
     * can be reset before there is an account ID.
     */
    [WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP]: {policyID: string; bankAccountID?: number; ownerEmail?: string};
    [WRITE_COMMANDS.VALIDATE_BANK_ACCOUNT_WITH_TRANSACTIONS]: OfBankAccount<{validateCode: string}>;
    /**
     * Everything but the account ID and confirm may be left out, so a step can send part of the
     * answers: {bankAccountID: 7, confirm: false} compiles. The address keys begin with requestor,
     * which keeps them apart from those of the company.
     */
    [WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT]: OfBankAccount<{
        firstName?: string;
        lastName?: string;
        dob?: string;
        ssnLast4?: string;
        requestorAddressStreet?: string;
        requestorAddressCity?: string;
        requestorAddressState?: string;
        requestorAddressZipCode?: string;
        confirm: boolean;
    }>;
    [WRITE_COMMANDS.VERIFY_IDENTITY_FOR_BANK_ACCOUNT]: OfBankAccount<{onfidoData: JsonText}>;
    /**
     * Same pattern as the personal step: partial answers are fine, confirm is not optional. The
     * postal code is addressZipCode here but addressZip in the wallet and card shapes, so address
     * objects can't be passed from one to the other unchanged.
     */
    [WRITE_COMMANDS.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT]: OfBankAccount<{
        companyName?: string;
        companyTaxID?: string;
        companyPhone?: string;
        website?: string;
        addressStreet?: string;
        addressCity?: string;
        addressState?: string;
        addressZipCode?: string;
        incorporationType?: string;
        incorporationDate?: string;
        incorporationState?: string;
        industryCode?: string;
        hasNoConnectionToCannabis?: boolean;
        confirm: boolean;
    }>;
    [WRITE_COMMANDS.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT]: OfBankAccount<{
        ownsMoreThan25Percent: boolean;
        /** {firstName, lastName, dob, ssnLast4, street, city, state, zipCode}[] */
        beneficialOwners: JsonText;
        /**
         * A real array, while the owners themselves go as one JSON text.
         */
        beneficialOwnerKeys?: string[];
    }>;
    [WRITE_COMMANDS.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT]: OfBankAccount<{
        isAuthorizedToUseBankAccount: boolean;
        certifyTrueInformation: boolean;
        acceptTermsAndConditions: boolean;
    }>;
    /**
     * Has no bankAccountID, unlike the Corpay onboarding commands further down, which refer to an
     * existing account through CorpayAnswers.
     */
    [WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY]: {
        /** Only for a workspace's account. */
        type?: number;
        isSavings: boolean;
        isWithdrawal: boolean;
        inputs: JsonText;
        policyID?: string;
        setupType?: string;
        fieldsType?: string;
    };
    /**
     * Four required strings. Where there is no sub step, the caller still has to pass a text, as
     * undefined does not compile.
     */
    [READ_COMMANDS.OPEN_REIMBURSEMENT_ACCOUNT_PAGE]: {stepToOpen: string; subStep: string; localCurrentStep: string; policyID: string};
    /** Also sent as a write, for accounts of people. */
    [READ_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS]: {countryISO: string; currency?: string; isWithdrawal: boolean; isBusinessBankAccount: boolean};
    [READ_COMMANDS.GET_CORPAY_ONBOARDING_FIELDS]: {countryISO?: string};
    /**
     * Plaid takes a package name on Android and a redirect URI elsewhere, so both are optional and
     * the caller picks by platform.
     */
    [READ_COMMANDS.OPEN_PLAID_BANK_LOGIN]: {redirectURI?: string; androidPackage?: string; allowDebit: boolean; bankAccountID: number};
    [READ_COMMANDS.OPEN_PLAID_CARDS_BANK_LOGIN]: {redirectURI?: string; androidPackage?: string; country: string; domain?: string; feed?: string};
    [READ_COMMANDS.OPEN_PLAID_BANK_ACCOUNT_SELECTOR]: {publicToken: string; allowDebit: boolean; bank: string; bankAccountID: number};
} & Record<
    Write<'CONNECT_BANK_ACCOUNT_MANUALLY' | 'CONNECT_BANK_ACCOUNT_WITH_PLAID'>,
    OfBankAccount<{
        /**
         * Shared by connecting by hand and through Plaid. The two numbers are needed either way,
         * and the Plaid fields are optional because the manual way has none. As text the numbers
         * keep their leading zeros.
         */
        routingNumber: string;
        accountNumber: string;
        bank?: string;
        plaidAccountID?: string;
        plaidAccessToken?: string;
        plaidMask?: string;
        isSavings?: boolean;
    }>
> &
    Record<
        Write<
            | 'ASK_FOR_CORPAY_SIGNER_INFORMATION'
            | 'ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT'
            | 'FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING'
            | 'SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER'
            | 'SAVE_CORPAY_ONBOARDING_COMPANY_DETAILS'
            | 'SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION'
        >,
        CorpayAnswers
    > &
    Record<Write<'SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION'>, {bankAccountID: number}>;

/**
 * Commands from three tables meet in the Record at the end, since they all send nothing. Once one
 * of them gets a parameter, it has to leave that union and get its own entry.
 */
type SubscriptionParameters = {
    [WRITE_COMMANDS.CANCEL_BILLING_SUBSCRIPTION]: {cancellationReason: string; cancellationNote: string};
    [WRITE_COMMANDS.UPDATE_SUBSCRIPTION_ADD_NEW_USERS_AUTOMATICALLY]: {addNewUsersAutomatically: boolean};
    /**
     * The reason and the note are optional at either value of autoRenew; the type does not demand
     * them when renewal is switched off.
     */
    [WRITE_COMMANDS.UPDATE_SUBSCRIPTION_AUTO_RENEW]: {autoRenew: boolean; disableAutoRenewReason?: string; disableAutoRenewAdditionalNote?: string};
    [WRITE_COMMANDS.UPDATE_SUBSCRIPTION_SIZE]: {userCount: number};
    [WRITE_COMMANDS.UPDATE_SUBSCRIPTION_TYPE]: {type: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.VERIFY_TEST_DRIVE_RECIPIENT]: {email: string};
} & Record<
    | Read<'OPEN_SUBSCRIPTION_PAGE'>
    | SideEffect<'CALCULATE_BILL_NUVO' | 'COMPLETE_HYBRID_APP_ONBOARDING'>
    | Write<'CLEAR_OUTSTANDING_BALANCE' | 'PAY_AND_DOWNGRADE' | 'REQUEST_TAX_EXEMPTION'>,
    NoParameters
>;

/**
 * An intersection, so a command found in two groups must satisfy both shapes. If one of them is
 * NoParameters and the other needs cardID, that field becomes number and never at once, and no
 * value fits.
 */
export type PaymentParameters = OwnCardParameters & CompanyCardParameters & WalletParameters & BankAccountParameters & SubscriptionParameters;
