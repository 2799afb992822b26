/*
 * Holds the English texts for adding a bank account, mostly messages for input that fails a check.
 * The nested error group has one fixed string per problem, so its entries can be used directly.
 * The currency message stands apart because it needs a route and has to be called.
 */
import {html} from '../../html';

export const bankAccount = {
    accountEnding: 'Account ending in',
    addBankAccount: 'Add bank account',
    bankInfo: 'Bank info',
    // The route becomes the link target, leading the user to where the currency can be changed to
    // USD before trying again.
    hasCurrencyError: ({workspaceRoute}: {workspaceRoute: string}) =>
        html`Your workspace uses another currency than USD. Please go to <a href="${workspaceRoute}">your workspace settings</a>, change it to USD, and try again.`,
    error: {
        accountNumber: 'Please enter a valid account number.',
        address: 'Please enter a valid address.',
        addressStreet: 'Please enter a valid street address.',
        age: 'You must be at least 18 years old.',
        companyName: 'Please enter a valid legal business name.',
        deletePaymentBankAccount:
            "This bank account can't be deleted because it's used for Ledgerra Card payments. To delete it anyway, please reach out to Dovetta.",
        dob: 'Please select a valid date of birth.',
        firstName: 'Please enter a valid first name.',
        fullName: 'Please enter a valid full name.',
        lastName: 'Please enter a valid last name.',
        phoneNumber: 'Please enter a valid phone number.',
        restrictedBusiness: "Please confirm that the business isn't on the list of restricted businesses.",
        routingAndAccountNumberCannotBeSame: "The routing and account numbers can't match.",
        routingNumber: 'Please enter a valid routing number.',
        ssnLast4: 'Please enter the last 4 digits of your SSN.',
        website: 'Please enter a valid website.',
        zipCode: 'Please enter a valid zip code.',
    },
};
