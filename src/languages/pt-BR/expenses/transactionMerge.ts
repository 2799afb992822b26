/*
 * Leads through merging two expenses in order: pick the other expense, pick a receipt, settle the
 * fields that differ, then confirm. The last page warns that the merge can't be undone.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: 'Mesclar despesas',
        // An empty merchant adds nothing. It has to be a string, though, because undefined would
        // be printed as a word.
        intro: ({amount, merchant}) => `Escolha a despesa para mesclar com ${amount}${merchant && ` em ${merchant}`}.`,
        chooseOne: 'Escolha uma despesa.',
        emptyTitle: 'Nada para mesclar',
        emptySubtitle: 'Nenhuma outra despesa pode ser mesclada com esta.',
    },
    receiptPage: {
        header: 'Selecionar recibo',
        intro: 'Escolha o recibo a manter.',
        chooseOne: 'Escolha um recibo.',
    },
    detailsPage: {
        header: 'Selecionar detalhes',
        intro: 'As duas despesas diferem aqui. Escolha o que manter.',
        chooseOne: 'Escolha uma opção.',
        chooseAll: 'Faça uma escolha para cada campo.',
    },
    confirmationPage: {
        header: 'Confirmar detalhes',
        intro: 'As duas despesas se tornarão esta. Isso não pode ser desfeito.',
    },
};
