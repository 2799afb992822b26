/**
 * Holds the English texts for merging two expenses, grouped by page: choosing the other expense,
 * the receipt, the differing details, and then confirming a result that can't be undone.
 */
export const transactionMerge = {
    listPage: {
        header: 'Merge expenses',
        // An empty merchant is falsy and prints as nothing, so "$20" and "" end in "merge with
        // $20." without a dangling "at".
        intro: ({amount, merchant}: {amount: string; merchant: string}) => `Choose the expense to merge with ${amount}${merchant && ` at ${merchant}`}.`,
        chooseOne: 'Please choose an expense.',
        emptyTitle: 'Nothing to merge with',
        emptySubtitle: 'No other expense can be merged with this one.',
    },
    receiptPage: {
        header: 'Select receipt',
        intro: 'Choose the receipt to keep.',
        chooseOne: 'Please choose a receipt.',
    },
    detailsPage: {
        header: 'Select details',
        intro: 'The two expenses differ here. Choose what to keep.',
        chooseOne: 'Please choose one.',
        chooseAll: 'Please make a choice for every field.',
    },
    confirmationPage: {
        header: 'Confirm details',
        intro: "The two expenses will become this one. This can't be undone.",
    },
};
