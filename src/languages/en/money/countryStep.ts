export const countryStep = {
    confirmCurrency: 'Confirm currency and country',
};
