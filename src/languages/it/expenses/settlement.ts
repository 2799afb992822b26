/*
 * Italian wording for the state of a payment, its withdrawal details and a failed attempt.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: 'In sospeso',
        cleared: 'Liquidato',
        failed: 'Non riuscito',
    },
    // The result is markup, with link placed in the href.
    failedError: ({link}) => html`Riproveremo questo pagamento quando <a href="${link}">sbloccherai il tuo account</a>.`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • ID prelievo: ${withdrawalID}`,
};
