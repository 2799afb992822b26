/**
 * Supplies the English texts for private notes kept about a chat.
 */
export const privateNotes = {
    title: 'Private notes',
    explanation: 'Keep notes about this chat here. Only you can see them.',
    myNote: 'Your note',
    error: {
        genericFailureMessage: "Private notes couldn't be saved.",
    },
};
