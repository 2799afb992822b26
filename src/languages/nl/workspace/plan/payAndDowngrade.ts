import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: 'Betalen en downgraden',
    headline: 'Je laatste rekening',
    description1: ({formattedAmount}) => html`Je laatste rekening voor dit abonnement is <strong>${formattedAmount}</strong>`,
    description2: (period) => `Hier betaal je voor in ${period}:`,
    subscription: 'Dit beëindigt je Ledgerra-abonnement, verwijdert deze werkruimte en verwijdert alle leden ervan.',
    genericFailureMessage: 'Er is een fout opgetreden bij het betalen van je rekening. Probeer het opnieuw.',
};
