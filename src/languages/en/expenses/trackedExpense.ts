/**
 * English choices for what to do with a tracked expense, including the notice about sharing it.
 */
export const trackedExpense = {
    categorize: 'Categorize it',
    share: 'Share it with my accountant',
    sharedWith: ({login}: {login: string}) => `${login} will join this workspace chat and see the expenses in it.`,
    submit: 'Submit it to someone',
    whoIsYourAccountant: 'Who is your accountant?',
};
