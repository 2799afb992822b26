/*
 * Polish texts for choosing when expenses are exported: accrual exports out-of-pocket expenses
 * after final approval, cash after they are paid. Both maps are keyed by the same two constants,
 * so a new method needs an entry in each.
 */
import {COMMON_CONST} from '@/CONST';

const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

export const accountingMethods = {
    label: 'Kiedy eksportować',
    description: 'Wybierz moment eksportu wydatków:',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Memoriał',
        [ACCOUNTING_METHOD.CASH]: 'Gotówka',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Wydatki z własnej kieszeni zostaną wyeksportowane po ostatecznym zatwierdzeniu',
        [ACCOUNTING_METHOD.CASH]: 'Wydatki z własnej kieszeni zostaną wyeksportowane po ich opłaceniu',
    },
};
