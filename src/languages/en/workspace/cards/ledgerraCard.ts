/** Ready markup: the mention of a person, and a link around a word of its own. */
type IssuedCard = {assignee: string; link: string};

/**
 * Supplies the English texts for issuing and replacing Ledgerra Cards and for checking the bank
 * account behind them.
 */
export const ledgerraCard = {
    accountEndingIn: 'Account ending in',
    // A full sentence that opens with the assignee, so unlike the issuedCard texts it needs no
    // name before it.
    addedShippingDetails: (assignee: string) => `${assignee} added their shipping details. Their Ledgerra Card will arrive in 2-3 business days.`,
    bankAccountVerified: 'Bank account verified!',
    bankAccountVerifiedDescription: 'You can now issue Ledgerra Cards to the members of your workspace.',
    bankAccountVerifiedHeader: 'Verified',
    card: 'card',
    changeCardLimit: 'Change card limit',
    changeLimit: 'Change limit',
    chooseBankAccount: 'Choose bank account',
    goToDovetta: 'Go to Dovetta',
    gotIt: 'Got it',
    issueCard: 'Issue card',
    // Begins with the verb, so the issuer's name has to precede it. Fits when the card can be
    // shipped at once.
    issuedCard: (assignee: string) => `issued ${assignee} a Ledgerra Card! The card will arrive in 2-3 business days.`,
    // Variant for an assignee whose shipping details are still awaited, so it promises no delivery
    // time.
    issuedCardNoShippingDetails: (assignee: string) => `issued ${assignee} a Ledgerra Card! The card will be shipped once they confirm their shipping details.`,
    // Both values are inserted unchanged, so the link must arrive as complete markup including its
    // visible word.
    issuedCardVirtual: ({assignee, link}: IssuedCard) => `issued ${assignee} a virtual Ledgerra Card! The ${link} can be used right away.`,
    oneMoreStep: 'One more step',
    oneMoreStepDescription: 'We need to check your bank account by hand. Dovetta has the instructions for you.',
    // Here the assignee is the subject and opens the sentence.
    replacedCard: (assignee: string) => `${assignee} replaced their Ledgerra Card. The new card will arrive in 2-3 business days.`,
    // Takes the same pair as issuedCardVirtual but names no separate issuer.
    replacedVirtualCard: ({assignee, link}: IssuedCard) => `${assignee} replaced their virtual Ledgerra Card! The ${link} can be used right away.`,
    replacementCard: 'replacement card',
    verifyingBankAccount: 'Verifying bank account...',
    verifyingBankAccountDescription: 'Please wait while we check that this account can be used to issue Ledgerra Cards.',
    verifyingHeader: 'Verifying',
    virtual: 'Virtual',
};
