/**
 * Supplies the texts of a report's table of expenses: column sorting, selection, row states, empty
 * and offline notices, and stepping between reports. Values are printed as they are passed in.
 */
type Count = {count: number};
type Column = {column: string};

export const expenseTable = {
    expenses: 'Expenses and history',
    selectAll: 'Select all expenses',
    selectExpense: 'Select expense',
    sortBy: ({column}: Column) => `Sort by ${column}`,
    // The column name comes first here, whereas sortBy puts the action first.
    sortedAscending: ({column}: Column) => `${column}, sorted in ascending order`,
    sortedDescending: ({column}: Column) => `${column}, sorted in descending order`,
    // The count is already known here, so both forms are finished strings. The second also has to
    // read well for zero, as "0 comments".
    comments: ({count}: Count) => ({one: '1 comment', other: `${count} comments`}),
    selected: ({count}: Count) => ({one: '1 selected', other: `${count} selected`}),
    onHold: 'On hold',
    nonReimbursable: 'Non-reimbursable',
    waitingToBeSent: 'Waiting to be sent',
    waitingToBeDeleted: 'Waiting to be deleted',
    export: 'Export',
    reject: 'Reject',
    merge: 'Merge',
    history: 'History',
    emptyTitle: 'No expenses yet',
    emptySubtitle: 'Add an expense to this report, and it will show up here.',
    emptyReadOnlySubtitle: 'Expenses that are added to this report will show up here.',
    notLoadedOffline: "The expenses of this report will load when you're back online.",
    previousReport: 'Previous report',
    nextReport: 'Next report',
    reportPosition: ({position, total}: {position: number; total: number}) => `${position} of ${total}`,
};
