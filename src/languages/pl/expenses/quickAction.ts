/*
 * Labels the quick action shortcuts in Polish, using fixed strings that take no values.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'Szybka akcja',
    scanReceipt: 'Skanuj paragon',
    splitScan: 'Podziel paragon',
    splitDistance: 'Podziel dystans',
    perDiem: 'Utwórz dietę',
};
