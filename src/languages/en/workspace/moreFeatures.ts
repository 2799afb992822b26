/** The switches of what a workspace can do. */
export const moreFeatures = {
    categories: {title: 'Categories'},
    companyCards: {
        title: 'Company cards',
        error: {feedNameRequired: 'Please enter a name for the card feed.'},
    },
    connections: {title: 'Accounting'},
    distanceRates: {title: 'Distance rates'},
    invoices: {title: 'Invoices'},
    ledgerraCard: {title: 'Ledgerra Card'},
    perDiem: {title: 'Per diem'},
    rules: {title: 'Rules'},
    tags: {title: 'Tags'},
    workflows: {title: 'Workflows'},
};
