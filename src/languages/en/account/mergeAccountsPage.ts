/*
 * Words the merging of one account into another: the entry of a login, the magic code, the success
 * and the many refusals. Most functions take an email and set it in bold within markup passed
 * through the html tag. The two that take a login, for the entry and the code, return plain text
 * instead. Nothing here decides which refusal applies; the caller picks the key that fits.
 */
import {html} from '../../html';

/**
 * Shared parameter of the functions that name one account. Those that need a link as well extend
 * it by intersection.
 */
type Login = {email: string};

export const mergeAccountsPage = {
    accountDetails: {
        consent: 'I understand that this cannot be undone.',
        // The login is the account that stays, and the account typed by the user is merged into
        // it.
        description: ({login}: {login: string}) =>
            `Enter the login of the account that you want to merge into ${login}. Its chats, expenses and workspaces come along, and you can sign in with either login.`,
    },
    accountValidate: {
        // Here login is the account whose ownership the code proves, so it is the one that
        // received the code.
        description: ({login}: {login: string}) => `Enter the magic code that we sent to ${login}. It shows that the account is yours.`,
        errors: {
            fallback: 'Something went wrong. Please try again later.',
            incorrectMagicCode: 'Incorrect or invalid magic code. Please try again or request a new code.',
        },
    },
    mergeAccount: 'Merge accounts',
    mergeFailureAccountLockedDescription: ({email}: Login) =>
        html`<muted-text><centered-text>You can’t merge <strong>${email}</strong> into other accounts because it’s locked. Please <dovetta-link>reach out to Dovetta</dovetta-link> for assistance.</centered-text></muted-text>`,
    // The refusal works in one direction: the account can't be merged away, but others can be
    // merged into it.
    mergeFailureSAMLAccountDescription: ({email}: Login) =>
        html`<muted-text><centered-text>You can’t merge <strong>${email}</strong> into other accounts because your domain admin has set it as your primary login. Please merge other accounts into it instead.</centered-text></muted-text>`,
    mergeFailureSAMLDomainControlDescription: ({email}: Login) =>
        html`<muted-text><centered-text>You can’t merge <strong>${email}</strong> because it’s controlled by <strong>${email.split('@')[1] ?? ''}</strong>. Please <dovetta-link>reach out to Dovetta</dovetta-link> for assistance.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        description: ({email}: Login) =>
            html`<muted-text><centered-text>You can’t merge accounts because <strong>${email}</strong> has two-factor authentication (2FA) enabled. Please disable 2FA for <strong>${email}</strong> and try again.</centered-text></muted-text>`,
    },
    // Needs contactMethodLink as well, because the way out is to add the address as a contact
    // method.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}: Login & {contactMethodLink: string}) =>
        html`<muted-text><centered-text>You can’t merge accounts because <strong>${email}</strong> doesn’t have a Ledgerra account. Please <a href="${contactMethodLink}">add it as a contact method</a> instead.</centered-text></muted-text>`,
    mergeSuccess: {
        // The order matters: from is the account that was merged away, and to is the one that now
        // holds the data.
        description: ({from, to}: {from: string; to: string}) =>
            html`<muted-text><centered-text>You've merged all data from <strong>${from}</strong> into <strong>${to}</strong>. From now on, you can use either login for this account.</centered-text></muted-text>`,
    },
    results: {
        // The link encloses the bold email, so the address itself is part of what can be pressed.
        accountUnvalidated: ({email, confirmLink}: Login & {confirmLink: string}) =>
            html`Please <a href="${confirmLink}">confirm <strong>${email}</strong></a> before you merge other accounts into it.`,
        failureTitle: "These accounts can't be merged",
        invoicing: ({email}: Login) => html`You can't merge <strong>${email}</strong> because it is the owner of an invoiced subscription.`,
        lumireader: ({email}: Login) => html`You can't merge <strong>${email}</strong> here. Please merge it in the classic app.`,
        openClassic: 'Open the classic app',
        sameAccount: ({email}: Login) => html`<strong>${email}</strong> belongs to this account already.`,
        singleSignOn: ({email}: Login) => html`You can't merge <strong>${email}</strong> because it signs in through a company.`,
        successTitle: 'Accounts merged!',
        tooManyAttempts: 'There were too many attempts. Please try again later.',
    },
};
