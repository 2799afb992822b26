import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: 'Zapłać i obniż plan',
    headline: 'Twój ostatni rachunek',
    description1: ({formattedAmount}) => html`Twój ostatni rachunek za tę subskrypcję wyniesie <strong>${formattedAmount}</strong>`,
    description2: (period) => `Za to płacisz w okresie ${period}:`,
    subscription: 'Zakończy to Twoją subskrypcję Ledgerra, usunie tę przestrzeń roboczą i wszystkich jej członków.',
    genericFailureMessage: 'Wystąpił błąd podczas opłacania rachunku. Spróbuj ponownie.',
};
