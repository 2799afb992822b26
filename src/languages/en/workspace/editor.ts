/**
 * Supplies the English error texts for editing a workspace.
 */
export const editor = {
    genericFailureMessage: 'An error occurred while updating the workspace. Please try again.',
    nameIsRequiredError: 'You need to give your workspace a name.',
};
