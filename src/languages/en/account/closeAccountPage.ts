export const closeAccountPage = {
    areYouSure: 'Close your account for good?',
    aboutToClose: ({login}: {login: string}) => `You're about to close ${login}.`,
    closeAccount: 'Close account',
    consequences: "This can't be undone. You'll lose your chats, expenses and workspaces.",
    defaultContactMethod: 'Your default contact method',
    enterYourDefaultContactMethod: 'Please enter your default contact method to close your account.',
    offline: 'An account can only be closed while you have a connection.',
    reason: 'Why are you leaving? (optional)',
};
