/**
 * Refuses an action to support staff who are logged in for somebody.
 */
export const tendaraNoAccess = {
    title: 'Not so fast...',
    // Names the refused command within the text.
    descriptionWithCommand: ({command}: {command: string}) =>
        `You are not authorized to take this action when support logged in (command: ${command}). If you think that Success should be able to take this action, please start a conversation in chat.`,
};
