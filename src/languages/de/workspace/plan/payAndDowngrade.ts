import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: 'Bezahlen und herabstufen',
    headline: 'Deine letzte Rechnung',
    description1: ({formattedAmount}) => html`Deine letzte Rechnung für dieses Abonnement beträgt <strong>${formattedAmount}</strong>`,
    description2: (period) => `Das bezahlst du für ${period}:`,
    subscription: 'Damit endet dein Ledgerra-Abonnement, dieser Workspace wird gelöscht und alle seine Mitglieder werden entfernt.',
    genericFailureMessage: 'Beim Bezahlen deiner Rechnung ist ein Fehler aufgetreten. Bitte versuche es erneut.',
};
