/**
 * Errors for a failed sign-in, with a general one as fallback.
 */
export const passwordForm = {
    error: {
        fallback: 'Something went wrong. Please try again later.',
        incorrect2fa: 'Incorrect two-factor authentication code. Please try again.',
    },
};
