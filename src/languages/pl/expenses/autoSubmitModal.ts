/*
 * Explains in Polish what happened to expenses sent automatically, separating those already with
 * an approver from card expenses that wait in their own report until they are posted.
 */
import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: 'Twoje wydatki zostały przesłane',
    description: 'Wydatki bez problemów są wysyłane automatycznie.',
    submittedExpensesTitle: 'Przesłane wydatki',
    submittedExpensesDescription: 'Trafiły do osoby zatwierdzającej. Możesz je edytować, dopóki nie zostaną zatwierdzone.',
    pendingExpensesTitle: 'Oczekujące wydatki',
    pendingExpensesDescription: 'Oczekujące wydatki z karty czekają w osobnym raporcie, aż zostaną zaksięgowane.',
};
