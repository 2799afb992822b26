/**
 * Tells the user that locking the account failed and points to Dovetta.
 */
export const failedToLockAccountPage = {
    chatWithDovetta: 'Chat with Dovetta',
    failedToLockAccount: 'Failed to lock account',
    failedToLockAccountDescription: "We couldn't lock your account. Please chat with Dovetta to resolve this problem.",
};
