import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: 'Pagar e fazer downgrade',
    headline: 'Sua fatura final',
    description1: ({formattedAmount}) => html`Sua fatura final desta assinatura será de <strong>${formattedAmount}</strong>`,
    description2: (period) => `Isto é o que você paga em ${period}:`,
    subscription: 'Isso encerra sua assinatura do Ledgerra, exclui este workspace e remove todos os membros dele.',
    genericFailureMessage: 'Ocorreu um erro ao pagar sua fatura. Tente novamente.',
};
