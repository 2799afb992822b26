export const duplicateWorkspace = {
    title: 'Name your new workspace',
    copyName: ({name}: {name: string}) => `${name} (copy)`,
    selectFeatures: 'Select features to copy',
    whichFeatures: 'Which features do you want to copy over to your new workspace?',
    confirmDuplicate: '\n\nDo you want to continue?',
    categories: 'categories and your auto-categorization rules',
    reimbursementAccount: 'reimbursement account',
    welcomeNote: 'Please start using my new workspace',
    delayedSubmission: 'delayed submission',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}: {newWorkspaceName?: string; totalMembers?: number}) =>
        `You’re about to create and share ${newWorkspaceName} with ${totalMembers} members from the original workspace.`,
    error: 'An error occurred while duplicating your new workspace. Please try again.',
};
