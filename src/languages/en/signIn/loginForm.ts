/**
 * Labels and errors for the field that takes an email or phone number.
 */
export const loginForm = {
    cannotGetAccountDetails: "We couldn't retrieve your account details. Please try to sign in again.",
    emailOrPhone: 'Email or phone number',
    error: {
        invalidFormatEmailLogin: 'The email entered is invalid. Please fix the format and try again.',
    },
    // Lets somebody else take over: "Sam" gives "Not Sam?".
    notYou: ({user}: {user: string}) => `Not ${user}?`,
};
