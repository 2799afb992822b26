/**
 * English search prompt for finding an industry classification code.
 */
export const companyStep = {
    industryClassificationCodePlaceholder: 'Search for industry classification code',
};
