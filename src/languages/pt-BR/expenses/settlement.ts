/*
 * Shows how far a withdrawal has come and how to retry a failed one.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: 'Pendente',
        cleared: 'Compensado',
        failed: 'Falhou',
    },
    // The link sits inside the sentence, so this text is markup, unlike withdrawalInfo.
    failedError: ({link}) => html`Tentaremos novamente este acerto quando você <a href="${link}">desbloquear sua conta</a>.`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • ID de retirada: ${withdrawalID}`,
};
