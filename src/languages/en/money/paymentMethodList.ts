/**
 * Labels payment methods by kind and state.
 */
export const paymentMethodList = {
    accountLastFour: 'Ending in',
    // The digits are inserted uncut: "1234" gives "Bank account • 1234".
    bankAccountLastFour: (lastFour: string) => `Bank account • ${lastFour}`,
    cardLastFour: 'Card ending in',
    personalBankAccount: 'Personal bank account',
    businessBankAccount: 'Business bank account',
    debitCard: 'Debit card',
    defaultPaymentMethod: 'Default',
    unfinished: 'Not finished',
};
