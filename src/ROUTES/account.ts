/*
 * Builds the table of addresses for sign-in, wallet, bank account, card activation and a few other
 * account screens. An address without values is a plain string; the others go through
 * `defineRoute`, which gets a path pattern and a function that turns the caller's arguments into
 * named values.
 */
import {defineRoute, type PathValue} from './defineRoute';
import {byPolicyWithBackTo, withBackTo} from './values';

/**
 * The values are matched to a pattern by name, so a rename must touch both. The order of arguments
 * is separate: REPORT_CARD_ACTIVATE takes cardID before reportID although its path has them the
 * other way round, and as both are a PathValue the compiler accepts them swapped.
 */
export const ACCOUNT_ROUTES = {
    REQUIRE_TWO_FACTOR_AUTH: 'require-two-factor-auth',
    /** The debug console of somebody who is not signed in. */
    PUBLIC_CONSOLE_DEBUG: defineRoute('troubleshoot/console', withBackTo),
    DESKTOP_SIGN_IN_REDIRECT: 'desktop-sign-in-redirect',
    SIGN_IN_MODAL: 'sign-in-modal',
    ENABLE_PAYMENTS: 'enable-payments',
    MISSING_PERSONAL_DETAILS: 'missing-personal-details',
    MISSING_PERSONAL_DETAILS_CONFIRM_MAGIC_CODE: 'missing-personal-details/confirm-magic-code',
    BANK_ACCOUNT_WITH_STEP_TO_OPEN: defineRoute('bank-account/:stepToOpen?', (policyID: PathValue, stepToOpen?: string, backTo?: string, subStep?: string) => ({
        stepToOpen,
        policyID,
        subStep,
        backTo,
    })),
    BANK_ACCOUNT_VERIFY_ACCOUNT: defineRoute('bank-account-verify-account', byPolicyWithBackTo),
    /** For a director whom somebody else has named. They may see neither the workspace nor the account. */
    BANK_ACCOUNT_ENTER_SIGNER_INFO: defineRoute(
        'bank-account-signer-info',
        (policyID: PathValue, bankAccountID: PathValue, currency: string, country: string) => ({policyID, bankAccountID, currency, country}),
    ),
    WALLET_STATEMENT_WITH_DATE: defineRoute('statements/:yearMonth', (yearMonth: PathValue) => ({yearMonth})),
    REPORT_CARD_ACTIVATE: defineRoute('r/:reportID/card/:cardID/activate', (cardID: PathValue, reportID: PathValue, reportActionID?: string) => ({
        cardID,
        reportID,
        reportActionID,
    })),
    REFERRAL_DETAILS_MODAL: defineRoute('referral/:contentType', (contentType: PathValue, backTo?: string) => ({contentType, backTo})),
    KEYBOARD_SHORTCUTS: defineRoute('keyboard-shortcuts', withBackTo),
} as const;
