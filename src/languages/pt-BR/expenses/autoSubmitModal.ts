/*
 * Explains what happened to expenses that were submitted automatically. It separates those already
 * sent to the approver, still editable until approved, from card expenses that wait in another
 * report until they post.
 */
import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: 'Suas despesas foram enviadas',
    description: 'Despesas sem nenhum problema são enviadas automaticamente.',
    submittedExpensesTitle: 'Despesas enviadas',
    submittedExpensesDescription: 'Elas foram enviadas ao seu aprovador. Você ainda pode editá-las até que sejam aprovadas.',
    pendingExpensesTitle: 'Despesas pendentes',
    pendingExpensesDescription: 'Despesas de cartão ainda pendentes aguardam em um relatório separado até serem lançadas.',
};
