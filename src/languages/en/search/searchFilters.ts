/**
 * Words the filters of a search, from single conditions to the button that counts them. Values
 * arrive as finished strings, so amounts and dates must be formatted before they get here. Amounts
 * and dates share the keys gt, gte, lt and lte, which lets one operator be looked up in either
 * group.
 */
type Value = {value: string};

export const searchFilters = {
    amounts: {
        // The bound itself is excluded here and included in gte.
        gt: ({value}: Value) => `Greater than ${value}`,
        gte: ({value}: Value) => `At least ${value}`,
        lt: ({value}: Value) => `Less than ${value}`,
        lte: ({value}: Value) => `At most ${value}`,
    },
    cards: {
        closed: 'Closed cards',
        feeds: 'Card feeds',
        single: 'Individual cards',
    },
    columns: 'Columns',
    dates: {
        // Strict as well: the day named is not part of the range, whereas gte and lte include it.
        gt: ({value}: Value) => `After ${value}`,
        gte: ({value}: Value) => `On or after ${value}`,
        lt: ({value}: Value) => `Before ${value}`,
        lte: ({value}: Value) => `On or before ${value}`,
    },
    expenseType: 'Expense type',
    exporter: 'Exporter',
    general: 'General',
    is: {
        pinned: 'Pinned',
        read: 'Read',
        unread: 'Unread',
    },
    modifiers: {
        After: 'After',
        Before: 'Before',
        EqualTo: 'Equal to',
        GreaterThan: 'Greater than',
        LessThan: 'Less than',
        On: 'On',
    },
    noReportFields: 'None of your workspaces has report fields.',
    // Works on a value that is already worded, so "Travel" becomes "Not Travel".
    not: ({value}: Value) => `Not ${value}`,
    payer: 'Payer',
    period: 'Period',
    presets: {
        lastMonth: 'Last month',
        lastStatement: 'Last statement',
        never: 'Never',
        thisMonth: 'This month',
    },
    removeTyped: ({value}: Value) => `Remove: ${value}`,
    saveSearch: 'Save search',
    saved: ({name}: {name: string}) => `Saved as "${name}"`,
    viewResults: 'View results',
    // Zero isn't treated apart and would read "Filters (0)".
    withCount: ({number}: {number: number}) => `Filters (${number})`,
    withdrawalType: {
        card: 'Ledgerra Card',
        reimbursement: 'Reimbursement',
    },
};
