/*
 * Holds the German texts for a settlement's status and its withdrawal details.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: 'Unterwegs',
        cleared: 'Gebucht',
        failed: 'Fehlgeschlagen',
    },
    // The link covers only the closing words, so the sentence also reads whole without it.
    failedError: ({link}) => html`Wir wiederholen diese Abrechnung, sobald du dein Konto <a href="${link}">entsperrt hast</a>.`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • Auszahlungs-ID: ${withdrawalID}`,
};
