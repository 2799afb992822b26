/*
 * Supplies the French texts for choosing when expenses are exported: on final approval for
 * accrual, on payment for cash.
 */
import {COMMON_CONST} from '@/CONST';

/**
 * Its values are the keys of both values and alternateText, so a new method needs an entry in
 * each.
 */
const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'Moment de l’exportation',
    description: 'Choisissez quand exporter les dépenses :',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Comptabilité d’engagement',
        [ACCOUNTING_METHOD.CASH]: 'Comptabilité de caisse',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: 'Les frais avancés par les employés seront exportés une fois définitivement approuvés',
        [ACCOUNTING_METHOD.CASH]: 'Les frais avancés par les employés seront exportés une fois payés',
    },
};
