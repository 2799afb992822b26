/*
 * Holds the Spanish wording for choosing when expenses are exported, with name and explanation
 * stored under the same method constant, so one selected value finds both.
 */
import {COMMON_CONST} from '@/CONST';

/**
 * A method added here needs an entry in values and in alternateText, otherwise one of the two
 * lookups yields undefined.
 */
const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'Cuándo exportar',
    description: 'Elige cuándo exportar los gastos:',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Devengo',
        [ACCOUNTING_METHOD.CASH]: 'Caja',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Los gastos de bolsillo se exportarán cuando reciban la aprobación final',
        [ACCOUNTING_METHOD.CASH]: 'Los gastos de bolsillo se exportarán cuando se paguen',
    },
};
