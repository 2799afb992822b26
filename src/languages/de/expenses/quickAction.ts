/*
 * Holds the German labels for shortcuts that start an expense, under one heading.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'Schnellaktion',
    scanReceipt: 'Beleg scannen',
    splitScan: 'Beleg aufteilen',
    splitDistance: 'Entfernung aufteilen',
    perDiem: 'Tagespauschale erstellen',
};
