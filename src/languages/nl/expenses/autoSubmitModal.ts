/*
 * Holds Dutch texts explaining that expenses were submitted automatically. They separate what went
 * to the approver from card expenses still pending, which wait in a report of their own.
 */
import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: 'Je uitgaven zijn ingediend',
    description: 'Uitgaven zonder problemen worden automatisch ingediend.',
    submittedExpensesTitle: 'Ingediende uitgaven',
    submittedExpensesDescription: 'Deze zijn naar je goedkeurder gestuurd. Je kunt ze nog bewerken tot ze zijn goedgekeurd.',
    pendingExpensesTitle: 'Uitgaven in behandeling',
    pendingExpensesDescription: 'Kaartuitgaven die nog in behandeling zijn, wachten in een apart rapport tot ze zijn verwerkt.',
};
