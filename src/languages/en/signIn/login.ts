/**
 * Wording for the way into the app, from the first greeting to entering a code. Separate groups
 * cover the branches that a login can lead to: single sign-on, a new account, or a login that was
 * added to another account but never confirmed.
 */
export const login = {
    hero: {
        header: 'Expenses, done while you chat',
        body: 'Snap a receipt, send it, and get paid back. Talk about every expense right where it is.',
    },
    getStarted: 'Get started',
    welcome: 'Sign in, or create an account. All it takes is your email or phone number.',
    checkInbox: 'Check your inbox',
    checkMessages: 'Check your messages',
    // Works for an email address and a phone number alike, since the text doesn't say how the code
    // was sent.
    codeSent: ({login}: {login: string}) => `We sent a magic code to ${login}. It should be with you in a moment.`,
    oneMoreStep: 'One more step',
    enterAuthenticatorCode: 'Enter the code that your authenticator app shows.',
    enterRecoveryCode: 'Enter one of the recovery codes that you kept. Each works once.',
    otherPageOpen: 'You are signing in on another page. Finish there, or close it to go on here.',
    deliveryFailure: "We can't reach you",
    singleSignOn: {
        title: 'Choose how to sign in',
        description: 'Your company offers single sign-on. You can also use a magic code.',
        useSingleSignOn: 'Use single sign-on',
        useMagicCode: 'Use a magic code',
        opening: 'Opening your single sign-on page...',
    },
    signUp: {
        title: 'Nice to meet you!',
        // The login opens the sentence exactly as given.
        description: ({login}: {login: string}) => `${login} is new here. Create your account and you're ready to go.`,
        join: 'Join',
    },
    unlink: {
        title: 'Almost there',
        // Each login appears twice, so the two must not be swapped: the primary one is for signing
        // in, the other one is to be unlinked.
        description: ({login, primaryLogin}: {login: string; primaryLogin: string}) =>
            `${login} was added to the account of ${primaryLogin}, but never confirmed. Sign in with ${primaryLogin}, or unlink ${login} to use it on its own.`,
        unlink: 'Unlink',
    },
};
