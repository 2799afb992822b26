/**
 * Supplies the English wording of the search page: its filters, saved searches, bulk selection and
 * the messages for empty results. Most entries are fixed strings; the two card feed names are
 * functions, because they depend on the feed. The empty results are grouped by what was searched
 * for. Most have a title and a subtitle, but the one for trips has just a button text, so code
 * that reads them can't count on one shape.
 */
export const search = {
    deleteSavedSearch: 'Delete saved search',
    deleteSavedSearchConfirm: 'Are you sure you want to delete this search?',
    exportAll: {
        selectAllMatchingItems: 'Select all matching items',
        allMatchingItemsSelected: 'All matching items selected',
    },
    exportedTo: 'Exported to',
    filters: {
        approved: 'Approved',
        billable: 'Billable',
        card: {
            // The label is optional. With the bank name "Bank" and the label "Travel" this gives
            // "All Bank - Travel"; without a label, or with an empty one, the dash goes too and
            // "All Bank" is left.
            cardFeedName: ({cardFeedBankName, cardFeedLabel}: {cardFeedBankName: string; cardFeedLabel?: string}) =>
                `All ${cardFeedBankName}${cardFeedLabel ? ` - ${cardFeedLabel}` : ''}`,
            // Imported cards have no bank name to show, so fixed words take its place. The label
            // follows the same rule as in cardFeedName.
            cardFeedNameCSV: ({cardFeedLabel}: {cardFeedLabel?: string}) => `All CSV Imported Cards${cardFeedLabel ? ` - ${cardFeedLabel}` : ''}`,
            ledgerra: 'Ledgerra',
        },
        currency: 'Currency',
        exported: 'Exported',
        feed: 'Feed',
        is: 'Is',
        keyword: 'Keyword',
        paid: 'Paid',
        posted: 'Posted',
        purchaseCurrency: 'Purchase currency',
        reimbursable: 'Reimbursable',
        submitted: 'Submitted',
        withdrawn: 'Withdrawn',
    },
    filtersHeader: 'Filters',
    groupBy: 'Group by',
    has: 'Has',
    noCategory: 'No category',
    noTag: 'No tag',
    resetFilters: 'Reset filters',
    resultsAreLimited: 'Search results are limited.',
    savedSearchesMenuItemTitle: 'Saved',
    searchIn: 'Search in',
    searchName: 'Search name',
    searchResults: {
        emptyApproveResults: {
            title: 'No expenses to approve',
            subtitle: 'Reports that wait for your approval will show up here.',
        },
        emptyExportResults: {
            title: 'No expenses to export',
            subtitle: 'Reports that are ready for your accounting system will show up here.',
        },
        emptyPayResults: {
            title: 'No expenses to pay',
            subtitle: 'Reports that are ready to be paid will show up here.',
        },
        emptyStatementsResults: {
            title: 'No expenses to display',
            subtitle: 'Card transactions of the current statement will show up here.',
        },
        emptySubmitResults: {
            title: 'No expenses to submit',
            subtitle: 'Expenses that you still have to submit will show up here.',
        },
        emptyTripResults: {
            buttonText: 'Book a trip',
        },
        emptyUnapprovedResults: {
            title: 'No expenses to approve',
            subtitle: 'Expenses that wait for an approval will show up here.',
        },
    },
    withdrawalType: 'Withdrawal type',
};
