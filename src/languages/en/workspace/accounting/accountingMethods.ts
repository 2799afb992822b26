/*
 * Labels the accrual and cash export timings. The keys of values and alternateText come from the
 * same two constants, so a method needs an entry in both.
 */
import {COMMON_CONST} from '@/CONST';

const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'When to Export',
    description: 'Choose when to export the expenses:',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Accrual',
        [ACCOUNTING_METHOD.CASH]: 'Cash',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Out-of-pocket expenses will export when final approved',
        [ACCOUNTING_METHOD.CASH]: 'Out-of-pocket expenses will export when paid',
    },
};
