/**
 * English notice for flagged messages, with labels to hide or reveal them.
 */
export const moderation = {
    flaggedContent: 'This message was flagged as offensive and is hidden.',
    hideMessage: 'Hide message',
    revealMessage: 'Reveal message',
};
