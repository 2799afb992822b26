/**
 * Supplies the English texts for importing from and exporting to Xero. The option maps spell out
 * their keys, such as DEFAULT or AWAITING_PAYMENT, instead of taking them from CONST, so code that
 * looks them up by value must use exactly this spelling.
 */
export const xero = {
    organizationDescription: "Choose the Xero organization that you'd like to import data from.",
    noOrganizationsFound: 'No organizations found',
    noOrganizationsFoundDescription: 'Add an organization in Xero and sync the connection again.',

    // Import
    trackingCategories: 'Tracking categories',
    trackingCategoriesDescription: 'Choose how to handle Xero tracking categories in Ledgerra.',
    // The category name goes in as given, in the middle of the label: 'Region' gives "Import
    // Region as".
    mapTrackingCategoryTo: (categoryName: string) => `Import ${categoryName} as`,
    // Goes with mapTrackingCategoryTo and should get the same name: 'Region' gives "Choose where
    // to find Region when coding expenses."
    mapTrackingCategoryToDescription: (categoryName: string) => `Choose where to find ${categoryName} when coding expenses.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Xero contact default',
        TAG: 'Tags',
        REPORT_FIELD: 'Report fields',
    },
    customers: 'Re-bill customers',
    customersDescription: 'Choose whether to re-bill customers in Ledgerra. Your Xero customer contacts can be tagged to expenses.',

    // Export
    purchaseBillDate: 'Purchase bill date',
    purchaseBillStatus: 'Purchase bill status',
    purchaseBillStatusDescription: 'Out-of-pocket expenses will export as a purchase bill with this status.',
    purchaseBillStatuses: {
        DRAFT: 'Draft',
        AWAITING_APPROVAL: 'Awaiting approval',
        AWAITING_PAYMENT: 'Awaiting payment',
    },
    bankAccount: 'Xero bank account',
    bankAccountDescription: 'Company card expenses will post as bank transactions to this account.',
};
