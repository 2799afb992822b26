/*
 * Dutch labels for the quick action shortcuts, all fixed strings without parameters.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'Snelle actie',
    scanReceipt: 'Bon scannen',
    splitScan: 'Bon splitsen',
    splitDistance: 'Afstand splitsen',
    perDiem: 'Dagvergoeding maken',
};
