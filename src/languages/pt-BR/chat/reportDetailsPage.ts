import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Gerando PDF',
    deleteFieldConfirmation: 'Tem certeza de que deseja excluir este campo do relatório?',
};
