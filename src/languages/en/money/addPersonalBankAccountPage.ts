/**
 * English texts for adding a personal bank account: questions about its country, bank, type,
 * holder and numbers, a notice for unsupported countries, and the success message.
 */
export const addPersonalBankAccountPage = {
    accountDetails: 'What are the numbers of the account?',
    accountHolder: 'Whose account is it?',
    accountType: 'What kind of account is it?',
    bankInformation: 'Which bank is it?',
    chooseCountry: 'Choose another country',
    notSupported: "Accounts in this country aren't supported yet.",
    whereIsYourBank: 'Where is your bank account?',
    successTitle: 'Personal bank account added!',
    successMessage: 'Congrats, your bank account is set up and ready to receive reimbursements.',
};
