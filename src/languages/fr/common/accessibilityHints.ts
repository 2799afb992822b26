/*
 * Names on-screen elements in French for accessibility: time units, month navigation, the new
 * message marker, preformatted text and attachments.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: 'Heures',
    milliseconds: 'Millisecondes',
    minutes: 'Minutes',
    newMessageLineIndicator: 'Nouveaux messages à partir d’ici',
    nextMonth: 'Mois suivant',
    preStyledText: 'Texte préformaté',
    previousMonth: 'Mois précédent',
    seconds: 'Secondes',
    viewAttachment: 'Voir la pièce jointe',
};
