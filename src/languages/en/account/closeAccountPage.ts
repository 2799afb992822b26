export const closeAccountPage = {
    areYouSure: 'Close your account for good?',
    aboutToClose: ({login}: {login: string}) => `You're about to close ${login}.`,
    closeAccount: 'Close account',
    consequences: "This can't be undone. You'll lose your chats, expenses and workspaces.",
    defaultContactMethod: 'Your email address or phone number',
    enterYourDefaultContactMethod: 'Please type your email address or phone number as it stands above.',
    offline: 'An account can only be closed while you have a connection.',
    reason: 'Why are you leaving? (optional)',
};
