/*
 * Holds the German export texts, under the name exportTexts because export is a reserved word.
 */
import type {TranslationTable} from '../../types';

export const exportTexts: TranslationTable['export'] = {
    basicExport: 'Einfacher Export',
    reportLevelExport: 'Alle Daten – Berichtsebene',
    expenseLevelExport: 'Alle Daten – Ausgabenebene',
    exportInProgress: 'Export läuft',
    dovettaWillSend: 'Dovetta schickt dir die Datei in Kürze.',
};
