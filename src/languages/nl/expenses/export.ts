/*
 * Supplies Dutch names for export formats and the texts shown while exporting.
 */
import type {TranslationTable} from '../../types';

/**
 * The constant cannot be called "export", a reserved word, so its name differs from the table key.
 */
export const exportTexts: TranslationTable['export'] = {
    basicExport: 'Basisexport',
    reportLevelExport: 'Alle gegevens - rapportniveau',
    expenseLevelExport: 'Alle gegevens - onkostenniveau',
    exportInProgress: 'Bezig met exporteren',
    dovettaWillSend: 'Dovetta stuurt je het bestand zo meteen.',
};
