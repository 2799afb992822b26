export const moderation = {
    hideMessage: 'Hide message',
    revealMessage: 'Reveal message',
};
