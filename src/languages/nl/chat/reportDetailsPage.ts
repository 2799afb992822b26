/*
 * Dutch labels for exporting a report as a pdf and confirming a field's removal.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Rapport als pdf',
    deleteFieldConfirmation: 'Weet je zeker dat je dit veld uit het rapport wilt verwijderen?',
};
