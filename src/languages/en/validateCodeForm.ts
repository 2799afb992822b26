/**
 * A shorter set of code texts; its errors read the same as those in the signIn folder, so
 * rewording one means checking both.
 */
export const validateCodeForm = {
    error: {
        incorrectMagicCode: 'Incorrect or invalid magic code. Please try again or request a new code.',
        pleaseFillMagicCode: 'Please enter your magic code.',
        pleaseFillTwoFactorAuth: 'Please enter your two-factor authentication code.',
    },
    // Expects a formatted time.
    requestNewCode: ({timeRemaining}: {timeRemaining: string}) => `Request a new code in ${timeRemaining}`,
};
