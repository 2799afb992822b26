/*
 * Dutch texts for the state of a settlement, with a retry message whose link leads to unlocking
 * the account and a line joining date and withdrawal ID.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: 'In behandeling',
        cleared: 'Verrekend',
        failed: 'Mislukt',
    },
    failedError: ({link}) => html`We proberen deze afrekening opnieuw zodra je <a href="${link}">je account ontgrendelt</a>.`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • Opname-ID: ${withdrawalID}`,
};
