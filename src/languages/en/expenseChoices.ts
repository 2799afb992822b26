/**
 * Holds the texts for choosing a workspace, category, tag or tax amount.
 */
export const expenseChoices = {
    askAdmin: 'An admin of the workspace can add some.',
    defaultWorkspace: 'Choose your default workspace',
    noCategories: 'No categories to choose from',
    noTags: 'No tags to choose from',
    taxAmount: 'Tax amount',
};
