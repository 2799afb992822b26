export const duplicateWorkspace = {
    title: 'Name your new workspace',
    copyName: ({name}: {name: string}) => `${name} (copy)`,
    currency: ({currency}: {currency: string}) => `${currency} currency`,
    selectFeatures: 'Select features to copy',
    whichFeatures: 'Which features do you want to copy over to your new workspace?',
    confirmDuplicate: '\n\nDo you want to continue?',
    members: ({count}: {count: number}) => ({one: `${count} member`, other: `${count} members`}),
    reportFields: ({count}: {count: number}) => ({one: `${count} report field`, other: `${count} report fields`}),
    categories: ({count}: {count: number}) => ({
        one: `${count} category and your auto-categorization rules`,
        other: `${count} categories and your auto-categorization rules`,
    }),
    taxes: ({count}: {count: number}) => ({one: `${count} tax`, other: `${count} taxes`}),
    rates: ({count}: {count: number}) => ({one: `${count} rate`, other: `${count} rates`}),
    perDiem: ({count}: {count: number}) => ({one: `${count} per diem`, other: `${count} per diem`}),
    rules: ({count, rules}: {count: number; rules: string}) => ({
        one: `${count} workspace rule: ${rules}`,
        other: `${count} workspace rules: ${rules}`,
    }),
    reimbursementAccount: 'reimbursement account',
    welcomeNote: 'Please start using my new workspace',
    delayedSubmission: 'delayed submission',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}: {newWorkspaceName?: string; totalMembers?: number}) =>
        `You’re about to create and share ${newWorkspaceName} with ${totalMembers} members from the original workspace.`,
    error: 'An error occurred while duplicating your new workspace. Please try again.',
};
