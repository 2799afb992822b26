/**
 * English sign-in texts: two failure messages, and a question that repeats the given user as
 * passed.
 */
export const loginForm = {
    cannotGetAccountDetails: "We couldn't retrieve your account details. Please try to sign in again.",
    error: {
        invalidFormatEmailLogin: 'The email entered is invalid. Please fix the format and try again.',
    },
    notYou: ({user}: {user: string}) => `Not ${user}?`,
};
