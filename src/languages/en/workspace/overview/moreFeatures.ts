/** The switches of what a workspace can do. */
export const moreFeatures = {
    title: 'More features',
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
    receiptPartners: {title: 'Receipt partners'},
    reportFields: {title: 'Report fields'},
    rules: {title: 'Rules'},
    tags: {title: 'Tags'},
    taxes: {title: 'Taxes'},
    travel: {
        title: 'Travel',
        getStarted: {
            title: 'Travel with Ledgerra',
            subtitle: 'Tell us a little about your company, and your members can book their trips here.',
            ctaText: 'Get started',
        },
        reviewingRequest: {
            title: 'We have your request',
            subtitle: "We're checking your company's details and will let you know as soon as you can book.",
            ctaText: 'Request sent',
        },
    },
    workflows: {title: 'Workflows'},
};
