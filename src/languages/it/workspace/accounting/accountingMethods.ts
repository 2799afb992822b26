/*
 * Holds the Italian choice between accrual and cash export, with a label and an explanation for
 * each. The keys come from COMMON_CONST, so a chosen method's value looks up its text directly.
 */
import {COMMON_CONST} from '@/CONST';

const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'Quando esportare',
    description: 'Scegli quando esportare le spese:',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Competenza',
        [ACCOUNTING_METHOD.CASH]: 'Cassa',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: "Le spese anticipate si esportano all'approvazione finale",
        [ACCOUNTING_METHOD.CASH]: 'Le spese anticipate si esportano al pagamento',
    },
};
