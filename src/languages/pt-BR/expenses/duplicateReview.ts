/*
 * Leads the user through expenses that may be the same purchase: keep them all, or settle each
 * differing field with a question. The two closing texts differ in outcome: confirmMerge says the
 * duplicates are deleted, confirmResolve says they stay on hold for their submitters to delete.
 */
import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: 'Estas podem ser a mesma compra. Mantenha uma delas ou, se forem diferentes, todas.',
    someAreSettled: 'Estas podem ser a mesma compra. As que já foram aprovadas ou pagas não podem ser alteradas.',
    keepAll: 'Manter todas',
    questions: {
        merchant: 'Qual estabelecimento você quer manter?',
        category: 'Qual categoria você quer manter?',
        tag: 'Qual tag você quer manter?',
        description: 'Qual descrição você quer manter?',
        taxCode: 'Qual taxa de imposto você quer manter?',
        billable: 'Esta despesa é faturável?',
        reimbursable: 'Esta despesa é reembolsável?',
    },
    confirmMerge: 'Esta despesa será mantida e suas duplicatas serão excluídas.',
    confirmResolve: 'Esta despesa será mantida. Suas duplicatas ficarão retidas para que quem as enviou possa excluí-las.',
};
