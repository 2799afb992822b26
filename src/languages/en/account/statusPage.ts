export const statusPage = {
    date: 'Date',
    time: 'Time',
    untilTime: ({time}: {time: string}) => `Until ${time}`,
    vacationDelegateError: 'There was an error updating your vacation delegate.',
    vacationDelegateWarning: ({nameOrEmail}: {nameOrEmail: string}) =>
        `You're making ${nameOrEmail} your vacation delegate, but they aren't in all of your workspaces yet. If you continue, we'll email the admins of all your workspaces to add them.`,
};
