/*
 * Holds fixed Italian labels for the quick action shortcuts, with no values to fill in.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'Azione rapida',
    scanReceipt: 'Scansiona ricevuta',
    splitScan: 'Dividi ricevuta',
    splitDistance: 'Dividi distanza',
    perDiem: 'Crea diaria',
};
