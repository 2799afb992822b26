/*
 * Provides the labels and explanations for choosing between accrual and cash export, which
 * connection.ts embeds in its own table. There is no type annotation here, so the shape is checked
 * where it is embedded.
 */
import {COMMON_CONST} from '@/CONST';

/**
 * Its values key both maps below, so a method needs an entry in each.
 */
const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'Quando exportar',
    description: 'Escolha quando exportar as despesas:',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Competência',
        [ACCOUNTING_METHOD.CASH]: 'Caixa',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'As despesas do próprio bolso serão exportadas após a aprovação final',
        [ACCOUNTING_METHOD.CASH]: 'As despesas do próprio bolso serão exportadas quando forem pagas',
    },
};
