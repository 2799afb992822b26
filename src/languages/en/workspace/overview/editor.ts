export const editor = {
    genericFailureMessage: 'An error occurred while updating the workspace. Please try again.',
    initialValueInputLabel: 'Initial value',
    nameInputLabel: 'Name',
    nameIsRequiredError: 'You need to give your workspace a name.',
    save: 'Save',
};
