/**
 * Texts for entering a magic code or a two-factor code, with separate errors for empty fields and
 * a wrong magic code.
 */
export const validateCodeForm = {
    error: {
        incorrectMagicCode: 'Incorrect or invalid magic code. Please try again or request a new code.',
        pleaseFillMagicCode: 'Please enter your magic code.',
        pleaseFillTwoFactorAuth: 'Please enter your two-factor authentication code.',
    },
    magicCode: 'Magic code',
    magicCodeNotReceived: "Didn't receive a magic code?",
    newCodeSent: 'New magic code sent!',
    // The time arrives already formatted: "00:30" gives "Request a new code in 00:30".
    requestNewCode: ({timeRemaining}: {timeRemaining: string}) => `Request a new code in ${timeRemaining}`,
    signIn: 'Sign in',
    twoFactorCode: 'Two-factor code',
    useRecoveryCode: 'Use a recovery code',
    useTwoFactorCode: 'Use a two-factor code',
    verify: 'Verify',
};
