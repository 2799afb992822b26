/**
 * Keeps an empty recovery code apart from a wrong one.
 */
export const recoveryCodeForm = {
    recoveryCode: 'Recovery code',
    error: {
        incorrectRecoveryCode: 'Incorrect recovery code. Please try again.',
        pleaseFillRecoveryCode: 'Please enter your recovery code.',
    },
};
