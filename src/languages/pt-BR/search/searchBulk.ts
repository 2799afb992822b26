/*
 * Gives the Brazilian Portuguese texts for acting on many search results at once: exporting,
 * deleting, paying and arranging the table columns. Two entries are functions, because their
 * wording depends on a count or on a column's new place.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'Isso precisa de conexão. Sua seleção permanece, então você pode tentar novamente quando voltar a ficar online.',
    exportAllTitle: 'Exportar todos os itens correspondentes',
    exportAllPrompt: 'É mais do que dá para baixar aqui. Em vez disso, o Dovetta pode enviar o arquivo no seu chat.',
    exportAllConfirm: 'Enviar o arquivo para mim',
    // Returns both plural forms instead of choosing one here. For a count of 3, other reads "estas
    // 3 despesas", while one leaves the number out.
    deleteConfirmation: ({count}) => ({
        one: 'Tem certeza de que deseja excluir esta despesa?',
        other: `Tem certeza de que deseja excluir estas ${count} despesas?`,
    }),
    payApart: {
        title: 'Pague um workspace por vez',
        prompt: 'Eles pertencem a workspaces diferentes, e você ainda não pagou em cada um deles. Selecione os relatórios de um workspace e escolha como pagar. Depois disso, você pode pagar todos juntos.',
    },
    payWays: {
        elsewhere: 'Marcar como pago',
        businessAccount: 'Conta bancária empresarial',
        personalAccount: 'Conta pessoal',
    },
    columns: {
        explanation: 'Escolha o que a tabela mostra. Para mover uma coluna, arraste-a ou pressione Alt e uma tecla de seta.',
        reset: 'Voltar às colunas habituais',
        required: 'Sempre exibida',
        avatar: 'Imagem',
        // The position is printed unchanged, so it must already count from 1: position 2 of total
        // 5 gives "coluna 2 de 5".
        moved: ({column, position, total}) => `${column} agora é a coluna ${position} de ${total}`,
    },
};
