/*
 * Gives the French title for PDF generation and the question asked before a report field is
 * deleted.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Rapport en PDF',
    deleteFieldConfirmation: 'Voulez-vous vraiment supprimer ce champ du rapport ?',
};
