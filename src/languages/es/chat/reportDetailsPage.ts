import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Generando PDF',
    deleteFieldConfirmation: '¿Seguro que quieres eliminar este campo del informe?',
};
