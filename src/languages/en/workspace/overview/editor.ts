export const editor = {
    currencyNote: 'All expenses of this workspace are converted to this currency. Its distance rates follow it.',
    currencyLocked: 'A business bank account is connected to this workspace. Its currency stays as long as the account does.',
    currencyForced: 'Choose a currency in which a bank account can be connected.',
    genericFailureMessage: 'An error occurred while updating the workspace. Please try again.',
    initialValueInputLabel: 'Initial value',
    nameInputLabel: 'Name',
    nameIsRequiredError: 'You need to give your workspace a name.',
    save: 'Save',
};
