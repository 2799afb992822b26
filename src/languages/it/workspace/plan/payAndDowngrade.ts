import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: 'Paga e chiudi',
    headline: 'La tua ultima fattura',
    description1: ({formattedAmount}) => html`L'ultima fattura di questo abbonamento sarà di <strong>${formattedAmount}</strong>`,
    description2: (period) => `Ecco che cosa paghi per ${period}:`,
    subscription: 'Così termina il tuo abbonamento a Ledgerra, questo workspace viene eliminato e tutti i suoi membri vengono rimossi.',
    genericFailureMessage: 'Si è verificato un errore durante il pagamento della fattura. Riprova.',
};
