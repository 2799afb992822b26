/**
 * Holds the texts that explain automatic submission. Two title and description pairs separate what
 * went to the approver from card expenses still waiting to post.
 */
export const autoSubmitModal = {
    title: 'Your expenses are submitted',
    description: 'Expenses without any problems are submitted automatically.',
    submittedExpensesTitle: 'Submitted expenses',
    submittedExpensesDescription: 'They were sent to your approver. You can still edit them until they are approved.',
    pendingExpensesTitle: 'Pending expenses',
    pendingExpensesDescription: 'Card expenses that are still pending wait in a separate report until they post.',
};
