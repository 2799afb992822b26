/*
 * German texts for the time of export, keyed by accounting method. There is no `TranslationTable`
 * annotation, so the type is inferred from the object itself.
 */
import {COMMON_CONST} from '@/CONST';

/**
 * These constants key both `values` and `alternateText`, so a new method needs an entry in each.
 */
const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'Exportzeitpunkt',
    description: 'Wähle aus, wann die Ausgaben exportiert werden:',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Periodengerecht',
        [ACCOUNTING_METHOD.CASH]: 'Zahlungsbasiert',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Auslagen werden nach der endgültigen Genehmigung exportiert',
        [ACCOUNTING_METHOD.CASH]: 'Auslagen werden nach der Zahlung exportiert',
    },
};
