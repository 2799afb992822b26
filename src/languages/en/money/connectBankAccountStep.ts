/**
 * Provides the English texts for connecting a bank account by confirming small deposits. The
 * number three is written out in both the description and the wrong-amounts message, so the two
 * must change together.
 */
export const connectBankAccountStep = {
    connectBankAccount: 'Connect bank account',
    description: "We've sent three small transactions to your bank account. They should arrive within two business days.",
    descriptionCTA: 'Enter the amount of each one below, for example 1.51.',
    enable2FAText: 'Your bank account is safer when signing in takes more than a code by email. Please set up two-factor authentication.',
    enable2FATitle: 'Protect your account',
    // The day is inserted as received, already formatted: "Friday" gives "Expected by Friday."
    expectedBy: (day: string) => `Expected by ${day}.`,
    finishInChatMessage: 'The bank has a question about your account. Dovetta helps you to answer it.',
    secureYourAccount: 'Secure your account',
    validateButtonText: 'Validate',
    validationInputLabel: 'Transaction',
    wrongAmounts: "These aren't the amounts of the three deposits. Please compare them with your statement.",
};
