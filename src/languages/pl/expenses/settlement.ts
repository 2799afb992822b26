/*
 * Labels the states of a settlement in Polish and describes its withdrawal.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: 'Oczekujące',
        cleared: 'Rozliczone',
        failed: 'Niepowodzenie',
    },
    // The address goes into an href attribute, hence the html tag; withdrawalInfo has no markup
    // and needs none.
    failedError: ({link}) => html`Ponowimy tę spłatę, gdy <a href="${link}">odblokujesz swoje konto</a>.`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • ID wypłaty: ${withdrawalID}`,
};
