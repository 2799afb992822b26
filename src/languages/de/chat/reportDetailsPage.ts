/*
 * Holds the German texts for a report's PDF and for deleting one of its fields.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Bericht als PDF',
    deleteFieldConfirmation: 'Möchtest du dieses Feld wirklich aus dem Bericht löschen?',
};
