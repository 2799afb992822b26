export const xero = {
    mapTrackingCategoryTo: (categoryName: string) => `Import ${categoryName} as`,
    trackingCategoriesOptions: {
        DEFAULT: 'Xero contact default',
        TAG: 'Tags',
        REPORT_FIELD: 'Report fields',
    },
};
