import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Generazione del PDF',
    deleteFieldConfirmation: 'Vuoi davvero eliminare questo campo dal report?',
};
