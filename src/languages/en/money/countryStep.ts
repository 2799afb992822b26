/**
 * Labels the step that settles the workspace currency and asks for the bank's country.
 */
export const countryStep = {
    changeCurrency: 'Change the currency of the workspace',
    confirmCurrency: 'Confirm currency and country',
    confirmDescription: 'Your bank account has to be in the currency of your workspace.',
    findCountry: 'Find a country',
    whereIsYourBank: 'Where is your bank account?',
};
