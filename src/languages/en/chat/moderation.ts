/**
 * Supplies the English texts for flagging a message and for showing or hiding flagged content. The
 * severities and their descriptions use the same six keys, so one key finds both the name and its
 * explanation. A severity added to one group needs an entry in the other, or that lookup comes
 * back undefined.
 */
export const moderation = {
    flaggedContent: 'This message was flagged as offensive and is hidden.',
    hideMessage: 'Hide message',
    revealMessage: 'Reveal message',
    flagTitle: 'Flag as offensive',
    flagDescription: 'Choose what is wrong with this message. A moderator will review it.',
    flagged: 'Thank you. A moderator will look at the message.',
    levels: {
        warns: 'The message stays while it is reviewed',
        hides: 'The message is hidden while it is reviewed',
        removes: 'The message is removed at once',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Inconsiderate',
        intimidation: 'Intimidation',
        bullying: 'Bullying',
        harassment: 'Harassment',
        assault: 'Assault',
    },
    severityDescriptions: {
        spam: 'Advertising that nobody asked for',
        inconsiderate: 'Rude or disrespectful wording',
        intimidation: 'Pressure or threats to get their way',
        bullying: 'Picking on one person',
        harassment: 'Hateful or discriminating remarks',
        assault: 'An attack that is meant to do harm',
    },
};
