import type {TranslationTable} from '../../types';

export const exportTexts: TranslationTable['export'] = {
    basicExport: 'Export simple',
    reportLevelExport: 'Toutes les données - par rapport',
    expenseLevelExport: 'Toutes les données - par dépense',
    exportInProgress: 'Exportation en cours',
    dovettaWillSend: 'Dovetta vous enverra le fichier sous peu.',
};
