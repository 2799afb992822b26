/*
 * Texts for reporting a message and for showing what happens to it meanwhile. `severities` and
 * `severityDescriptions` use the same six keys, so one key finds both the label and its
 * explanation; a new severity must be added to both. `levels` describes three outcomes, staying
 * visible, being hidden or being removed at once, but nothing here ties a severity to a level.
 */
import type {TranslationTable} from '../../types';

export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'Dit bericht is gemeld als aanstootgevend en wordt verborgen.',
    hideMessage: 'Bericht verbergen',
    revealMessage: 'Bericht tonen',
    flagTitle: 'Melden als aanstootgevend',
    flagDescription: 'Kies wat er mis is met dit bericht. Een moderator bekijkt het.',
    flagged: 'Bedankt. Een moderator bekijkt het bericht.',
    levels: {
        warns: 'Het bericht blijft staan terwijl het wordt bekeken',
        hides: 'Het bericht is verborgen terwijl het wordt bekeken',
        removes: 'Het bericht wordt meteen verwijderd',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Onbeleefd',
        intimidation: 'Intimidatie',
        bullying: 'Pesten',
        harassment: 'Lastigvallen',
        assault: 'Aanval',
    },
    severityDescriptions: {
        spam: 'Reclame waar niemand om heeft gevraagd',
        inconsiderate: 'Grove of respectloze taal',
        intimidation: 'Druk of dreigementen om iets af te dwingen',
        bullying: 'Het steeds op één persoon gemunt hebben',
        harassment: 'Haatdragende of discriminerende opmerkingen',
        assault: 'Een aanval die bedoeld is om schade te doen',
    },
};
