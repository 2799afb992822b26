/** Why somebody can't come in, or let others in. */
export const accessErrors = {
    cannotAddContactMethod: "This contact method can't be added. If you have another account with it, merge the two accounts under Security.",
    cannotBeCopilot: "This person can't be your copilot.",
    cannotUnlink: "This login can't be unlinked.",
    codeExpired: 'This magic code has expired. Please request a new one.',
    loginTaken: 'This login has an account already. Go back and sign in.',
    needsSingleSignOn: 'Please sign in with single sign-on.',
    noLongerCopilot: "This person isn't your copilot any more.",
    setUpElsewhere: "You've started again on another device, so these codes no longer count. Go back for new ones.",
    signInFailed: "Signing in didn't work. Please try again.",
    tooManyTries: 'Too many wrong codes. Please try again in an hour.',
    tooManyWrongCodes: 'Too many wrong codes. Please request a new one.',
    unknownLogin: "We couldn't find an account with this login.",
    wrongTwoFactorCode: 'Incorrect two-factor code. Please try again.',
};
