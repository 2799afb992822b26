/*
 * Labels the PDF view of a report and asks before deleting a field.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Relatório em PDF',
    deleteFieldConfirmation: 'Tem certeza de que deseja excluir este campo do relatório?',
};
