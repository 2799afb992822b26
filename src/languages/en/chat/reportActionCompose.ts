/**
 * Supplies the English texts for writing a message and attaching files.
 */
export const reportActionCompose = {
    addAttachment: 'Add attachment',
    addReceipt: 'Add receipt',
    dropToAttach: 'Drop to attach',
    replaceReceipt: 'Replace receipt',
    edited: '(edited)',
    emoji: 'Emoji',
    // The time comes already formatted.
    localTime: ({user, time}: {user: string; time: string}) => `It's ${time} for ${user}`,
    sendAttachment: 'Send attachment',
};
