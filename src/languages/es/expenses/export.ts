import type {TranslationTable} from '../../types';

export const exportTexts: TranslationTable['export'] = {
    basicExport: 'Exportación básica',
    reportLevelExport: 'Todos los datos - por informe',
    expenseLevelExport: 'Todos los datos - por gasto',
    exportInProgress: 'Exportación en curso',
    dovettaWillSend: 'Dovetta te enviará el archivo en breve.',
};
