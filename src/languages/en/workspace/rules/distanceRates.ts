export const distanceRates = {
    trackTax: 'Track tax',
};
