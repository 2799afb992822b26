/**
 * Holds the English wording for grouping a report's expenses by category or tag; selectGroup puts
 * the given group name into its sentence unchanged.
 */
export const reportLayout = {
    reportLayout: 'Report layout',
    groupByLabel: 'Group by:',
    selectGroupByOption: 'Select how to group report expenses',
    uncategorized: 'Uncategorized',
    noTag: 'No tag',
    selectGroup: ({groupName}: {groupName: string}) => `Select all expenses in ${groupName}`,
    groupBy: {
        category: 'Category',
        tag: 'Tag',
    },
};
