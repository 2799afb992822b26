/*
 * Supplies the Spanish status names and messages for a settlement, including the retry notice
 * shown after a failure.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: 'En camino',
        cleared: 'Liquidado',
        failed: 'Fallido',
    },
    // link becomes the href, so it must be a complete target.
    failedError: ({link}) => html`Volveremos a intentar esta liquidación cuando <a href="${link}">desbloquees tu cuenta</a>.`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • ID de retiro: ${withdrawalID}`,
};
