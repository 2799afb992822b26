/**
 * Texts for acting on several search results at once: exporting, deleting, paying and arranging
 * the table's columns.
 */
export const searchBulk = {
    offline: "This needs a connection. Your selection stays, so you can try again once you're back online.",
    exportAllTitle: 'Export all matching items',
    exportAllPrompt: "That's more than can be downloaded here. Dovetta can send you the file in your chat instead.",
    exportAllConfirm: 'Send me the file',
    // Both forms come back and the caller picks one. The count is already filled in, so 3 gives
    // "these 3 expenses" in `other`, while `one` has no number.
    deleteConfirmation: ({count}: {count: number}) => ({
        one: 'Are you sure that you want to delete this expense?',
        other: `Are you sure that you want to delete these ${count} expenses?`,
    }),
    payApart: {
        title: 'Pay these one workspace at a time',
        prompt: "They belong to different workspaces, and you haven't paid in each of them yet. Select the reports of one workspace and choose how to pay. After that, you can pay them all together.",
    },
    payWays: {
        elsewhere: 'Mark as paid',
        businessAccount: 'Business bank account',
        personalAccount: 'Personal account',
    },
    columns: {
        explanation: 'Choose what the table shows. Drag a column, or press Alt and an arrow key, to move it.',
        reset: 'Reset to the usual columns',
        required: 'Always shown',
        avatar: 'Picture',
        // The position is printed as it comes, so it has to count from 1. Column "Date" at
        // position 2 of 5 reads "Date is now column 2 of 5".
        moved: ({column, position, total}: {column: string; position: number; total: number}) => `${column} is now column ${position} of ${total}`,
    },
};
