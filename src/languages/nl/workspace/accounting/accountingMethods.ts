/*
 * Dutch texts for choosing when expenses are exported: on final approval or on payment. The object
 * has no type annotation here; its shape is checked where connection.ts places it in its typed
 * table.
 */
import {COMMON_CONST} from '@/CONST';

/**
 * The method constants key both values and alternateText, so a new method needs an entry in each
 * or it would lack a label or an explanation.
 */
const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'Wanneer exporteren',
    description: 'Kies wanneer je de uitgaven wilt exporteren:',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Toerekening',
        [ACCOUNTING_METHOD.CASH]: 'Contant',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Uit eigen zak gemaakte uitgaven worden geëxporteerd zodra ze definitief zijn goedgekeurd',
        [ACCOUNTING_METHOD.CASH]: 'Onkosten uit eigen zak worden geëxporteerd zodra ze zijn betaald',
    },
};
