/*
 * Checks which options are on for a given state of the sign-in page. Rows start from KNOWN or
 * NOBODY and override only what their situation needs. The comparison covers the full set of
 * names, so an option that is on unexpectedly fails a row just as a missing one does.
 */
import type {Account} from '@/types';
import {getRenderOptions, type RenderOptionsInput} from './getRenderOptions';

const LOGIN = 'ann@example.com';

/** Somebody with a confirmed account who has just entered their login. */
const KNOWN: RenderOptionsInput = {
    hasLogin: true,
    hasValidateCode: false,
    account: {accountExists: true, validated: true},
    isPrimaryLogin: true,
    isUsingMagicCode: false,
    hasInitiatedSAMLLogin: false,
    shouldShowAnotherLoginPageOpenedMessage: false,
    credentials: {login: LOGIN},
    isAccountValidated: true,
};
/**
 * With no account at all, hasAccount is false and the validate code form can't show. That is why
 * the row for the mail link adds an account with one field.
 */
const NOBODY = {...KNOWN, hasLogin: false, credentials: undefined, account: undefined, isAccountValidated: false};
/**
 * Lays the given fields over those of KNOWN, so accountExists stays true, which the page for
 * failed text messages depends on.
 */
const withAccount = (account: Account): RenderOptionsInput => ({...KNOWN, account: {...KNOWN.account, ...account}});

/**
 * Not every row has both: the unlink form shows the header alone, and the message about another
 * login page the text alone.
 */
const WELCOME = ['shouldShowWelcomeHeader', 'shouldShowWelcomeText'];

test.each<[string, RenderOptionsInput, string[]]>([
    ['nobody yet', NOBODY, ['shouldShowLoginForm', ...WELCOME]],
    ['another page that signs in', {...NOBODY, shouldShowAnotherLoginPageOpenedMessage: true}, ['shouldShowWelcomeText']],
    ['a known login', KNOWN, ['shouldShowValidateCodeForm', ...WELCOME]],
    ['the link of a mail', {...NOBODY, hasValidateCode: true, account: {requiresTwoFactorAuth: true}}, ['shouldShowValidateCodeForm', ...WELCOME]],
    ['a login without an account', {...KNOWN, account: {accountExists: false}, isAccountValidated: false}, ['shouldShouldSignUpWelcomeForm', ...WELCOME]],
    [
        'an unconfirmed login of another account',
        {...KNOWN, isPrimaryLogin: false, isAccountValidated: false},
        ['shouldShowUnlinkLoginForm', 'shouldShowWelcomeHeader'],
    ],
    ['a company that offers single sign-on', withAccount({isSAMLEnabled: true}), ['shouldShowChooseSSOOrMagicCode', ...WELCOME]],
    ['the magic code chosen there', {...withAccount({isSAMLEnabled: true}), isUsingMagicCode: true}, ['shouldShowValidateCodeForm', ...WELCOME]],
    [
        'a company that demands it, while the answer comes in',
        withAccount({isSAMLEnabled: true, isSAMLRequired: true, isLoading: true}),
        ['shouldInitiateSAMLLogin'],
    ],
    ['the same login, left over from before', withAccount({isSAMLEnabled: true, isSAMLRequired: true}), ['shouldClearSignInData']],
    ['the same login, once its page is open', {...withAccount({isSAMLEnabled: true, isSAMLRequired: true}), hasInitiatedSAMLLogin: true}, []],
    ['mail that comes back', withAccount({hasEmailDeliveryFailure: true}), ['shouldShowEmailDeliveryFailurePage']],
    ['text messages that do not arrive', withAccount({smsDeliveryFailureStatus: {hasSMSDeliveryFailure: true}}), ['shouldShowSMSDeliveryFailurePage']],
])('%s', (_situation, input, shown) => {
    const options = Object.entries(getRenderOptions(input)).flatMap(([name, isOn]) => (isOn ? name : []));
    // Both sides are sorted, so the order of the returned fields doesn't matter. The row is copied
    // first because sort works in place.
    expect(options.sort()).toEqual([...shown].sort());
});
