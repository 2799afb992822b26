/*
 * Supplies the French wording for reporting a message and for hiding or showing one that was
 * reported.
 */
import type {TranslationTable} from '../../types';

/**
 * severities and severityDescriptions have the same six keys, one giving the name and the other
 * its explanation, so a new severity needs an entry in both. levels describes what happens to the
 * message meanwhile: it stays visible, is hidden or is removed at once.
 */
export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'Ce message a été signalé comme offensant et est masqué.',
    hideMessage: 'Masquer le message',
    revealMessage: 'Afficher le message',
    flagTitle: 'Signaler comme offensant',
    flagDescription: 'Indiquez ce qui ne va pas dans ce message. Un modérateur l’examinera.',
    flagged: 'Merci. Un modérateur examinera le message.',
    levels: {
        warns: 'Le message reste visible pendant l’examen',
        hides: 'Le message est masqué pendant l’examen',
        removes: 'Le message est retiré immédiatement',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Manque de respect',
        intimidation: 'Intimidation',
        bullying: 'Brimades',
        harassment: 'Harcèlement',
        assault: 'Agression',
    },
    severityDescriptions: {
        spam: 'De la publicité que personne n’a demandée',
        inconsiderate: 'Des propos grossiers ou irrespectueux',
        intimidation: 'Des pressions ou des menaces pour arriver à ses fins',
        bullying: 'S’en prendre toujours à la même personne',
        harassment: 'Des propos haineux ou discriminatoires',
        assault: 'Une attaque destinée à nuire',
    },
};
