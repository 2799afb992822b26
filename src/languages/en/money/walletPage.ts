/**
 * Labels the wallet page and the outcomes of its actions. Activation has two separate texts: the
 * failed one sends the member to a chat, while the pending one asks them to come back in a few
 * minutes.
 */
export const walletPage = {
    addBankAccountFailure: 'An unexpected error occurred while trying to add your bank account. Please try again.',
    assignedCards: 'Assigned cards',
    assignedCardsDescription: 'These are cards assigned by a workspace admin to manage company spend.',
    balance: 'Balance',
    deleteAccount: 'Delete account',
    deleteConfirmation: 'Are you sure you want to delete this account?',
    enableWallet: 'Enable wallet',
    shareBankAccountFailure: 'An unexpected error occurred while trying to share the bank account. Please try again.',
    walletActivationFailed: "Unfortunately, your wallet can't be enabled at this time. Please chat with Dovetta for further assistance.",
    walletActivationPending: "We're reviewing your information. Please check back in a few minutes!",
};
