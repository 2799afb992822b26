/*
 * Names the export choices in Polish and tells the user that a file will follow.
 */
import type {TranslationTable} from '../../types';

/**
 * The word export is reserved in TypeScript, so the constant cannot share the name of its table
 * key.
 */
export const exportTexts: TranslationTable['export'] = {
    basicExport: 'Eksport podstawowy',
    reportLevelExport: 'Wszystkie dane – poziom raportu',
    expenseLevelExport: 'Wszystkie dane – poziom wydatku',
    exportInProgress: 'Trwa eksport',
    dovettaWillSend: 'Dovetta wkrótce wyśle Ci plik.',
};
