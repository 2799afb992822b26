/*
 * Two fixed Spanish texts for report details: a PDF label and a deletion prompt.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Informe en PDF',
    deleteFieldConfirmation: '¿Seguro que quieres eliminar este campo del informe?',
};
