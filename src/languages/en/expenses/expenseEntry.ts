/**
 * Holds the texts for starting an expense: what kind it is, who receives it, and the question
 * asked before a second empty report is created.
 */
export const expenseEntry = {
    paySomeone: 'Pay someone',
    splitExpense: 'Split expense',
    sendInvoice: 'Send invoice',
    trackExpense: 'Track for myself',
    flipSign: 'Switch between expense and refund',
    selectCurrency: 'Select a currency',
    chooseRecipient: 'Choose recipient',
    nobodyYet: 'Type the email or phone number of anybody. They need no account yet.',
    // The count is shown even when it is 0, giving "Next (0)".
    nextWith: ({count}: {count: number}) => `Next (${count})`,
    newWorkspace: 'New workspace',
    whatsItFor: "What's it for?",
    payName: ({name}: {name: string}) => `Pay ${name}`,
    emptyReport: {
        title: 'You already have an empty report',
        prompt: ({workspaceName}: {workspaceName: string}) => `Are you sure you want to create another report in ${workspaceName}?`,
        dontAskAgain: "Don't ask me again",
    },
};
