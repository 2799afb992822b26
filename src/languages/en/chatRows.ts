export const chatRows = {
    edited: 'edited',
    waitingToBeSent: 'waiting to be sent',
    waitingToBeDeleted: 'waiting to be deleted',
    openProfile: (name: string) => `Profile of ${name}`,
    answers: {
        invite: 'Invite them',
        inviteToChat: 'Invite to chat only',
        inviteToSubmit: 'Invite to submit expenses',
        doNothing: 'Do nothing',
        createRoom: 'Create the room',
        nothingForNow: 'Nothing for now',
    },
    dismissReceiptError: 'Dismiss error',
    dismissReceiptErrorPrompt: 'The receipt has not been uploaded. If you dismiss this error, it is removed for good.',
    reactions: {
        add: 'Add reaction',
        reactWith: (emoji: string) => `React with ${emoji}`,
        whoReacted: 'Who reacted',
        reactedWith: (names: string, emojiName: string) => `${names} reacted with :${emojiName}:`,
        count: ({count}: {count: number}) => ({one: '1 reaction', other: `${count} reactions`}),
    },
};
