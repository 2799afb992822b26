/**
 * English wording for comments in a chat, with a function that names whose local time is shown.
 */
export const reportActionCompose = {
    edited: '(edited)',
    emoji: 'Emoji',
    localTime: ({user, time}: {user: string; time: string}) => `It's ${time} for ${user}`,
    sendAttachment: 'Send attachment',
};
