/*
 * Holds the German wording of a dialog telling someone their expenses were submitted, with
 * separate texts for submitted expenses and for card expenses kept back until they post.
 */
import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: 'Deine Ausgaben sind eingereicht',
    description: 'Ausgaben ohne Probleme werden automatisch eingereicht.',
    submittedExpensesTitle: 'Eingereichte Ausgaben',
    submittedExpensesDescription: 'Sie wurden zur Genehmigung geschickt. Bis dahin kannst du sie noch bearbeiten.',
    pendingExpensesTitle: 'Ausstehende Ausgaben',
    pendingExpensesDescription: 'Kartenausgaben, die noch ausstehen, warten bis zur Buchung in einem eigenen Bericht.',
};
