/*
 * French wording for a settlement’s status, its failure message with an unlock link, and the line
 * giving a withdrawal’s date and ID.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: 'En attente',
        cleared: 'Réglé',
        failed: 'Échoué',
    },
    failedError: ({link}) => html`Nous relancerons ce règlement dès que vous <a href="${link}">déverrouillerez votre compte</a>.`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • ID du retrait : ${withdrawalID}`,
};
