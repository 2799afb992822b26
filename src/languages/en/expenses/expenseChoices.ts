/**
 * Repeats the texts of the module of the same name one folder up and adds two for having no
 * workspace. The import path decides which is used.
 */
export const expenseChoices = {
    askAdmin: 'An admin of the workspace can add some.',
    defaultWorkspace: 'Choose your default workspace',
    noCategories: 'No categories to choose from',
    noTags: 'No tags to choose from',
    noWorkspaces: 'No workspaces to choose from',
    noWorkspacesSubtitle: 'Categories come with a workspace. Create one, or ask to be invited.',
    taxAmount: 'Tax amount',
};
