export const inviteMessage = {
    joinRequest: ({user, workspaceName}: {user: string; workspaceName: string}) => `${user} requested to join ${workspaceName}`,
    title: 'Invitation',
    invited: () => ({one: 'Invited', other: (count: number) => `${count} people`}),
    /** Begins the message that each of them gets. */
    heading: ({inviterName, workspaceName}: {inviterName: string; workspaceName: string}) => `${inviterName} has invited you to ${workspaceName}`,
    message: 'Message',
    messageHint: 'Everybody invited finds it in their own chat for expenses.',
    send: 'Send invitation',
    nobody: 'Nobody is chosen any more',
    nobodyDescription: 'Go back and choose whom to invite.',
    chooseSomebody: 'Choose somebody',
};
