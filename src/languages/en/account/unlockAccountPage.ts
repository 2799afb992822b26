/**
 * Tells the owner of a locked account to unlock it by a chat with Dovetta.
 */
export const unlockAccountPage = {
    accountLocked: 'Account locked',
    chatToDovettaToUnlock: 'Chat with Dovetta to resolve your security concerns and unlock your account.',
    chatWithDovetta: 'Chat with Dovetta',
    yourAccountIsLocked: 'Your account is locked',
};
