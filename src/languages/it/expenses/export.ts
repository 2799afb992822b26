/*
 * Labels the Italian export choices.
 */
import type {TranslationTable} from '../../types';

/**
 * The name differs from its key because export is a reserved word.
 */
export const exportTexts: TranslationTable['export'] = {
    basicExport: 'Esportazione semplice',
    reportLevelExport: 'Tutti i dati - per report',
    expenseLevelExport: 'Tutti i dati - per spesa',
    exportInProgress: 'Esportazione in corso',
    dovettaWillSend: 'Dovetta ti invierà il file a breve.',
};
