/*
 * Names the export choices by level of detail and tells the user that the file will be sent later.
 */
import type {TranslationTable} from '../../types';

export const exportTexts: TranslationTable['export'] = {
    basicExport: 'Exportação básica',
    reportLevelExport: 'Todos os dados - nível de relatório',
    expenseLevelExport: 'Todos os dados - nível de despesa',
    exportInProgress: 'Exportação em andamento',
    dovettaWillSend: 'O Dovetta enviará o arquivo a você em breve.',
};
