import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: 'Payer et passer au forfait inférieur',
    headline: 'Votre facture finale',
    description1: ({formattedAmount}) => html`Votre facture finale pour cet abonnement sera de <strong>${formattedAmount}</strong>`,
    description2: (period) => `Voici ce que vous payez pour ${period} :`,
    subscription: 'Cela met fin à votre abonnement Ledgerra, supprime cet espace de travail et en retire tous les membres.',
    genericFailureMessage: 'Une erreur est survenue lors du paiement de votre facture. Veuillez réessayer.',
};
