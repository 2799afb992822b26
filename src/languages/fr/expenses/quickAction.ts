/*
 * Plain French labels for the quick action header and its scan, split and per diem choices.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'Action rapide',
    scanReceipt: 'Scanner un reçu',
    splitScan: 'Diviser un reçu',
    splitDistance: 'Diviser une distance',
    perDiem: 'Créer une indemnité journalière',
};
