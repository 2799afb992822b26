/*
 * Holds two Polish texts for report details: the PDF title and the question before a field is
 * deleted.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Raport w PDF',
    deleteFieldConfirmation: 'Czy na pewno chcesz usunąć to pole z raportu?',
};
