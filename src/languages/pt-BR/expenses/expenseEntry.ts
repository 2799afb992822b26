/*
 * Wording for starting an expense: its kind, currency, recipient and workspace. It also asks
 * before a second empty report is created.
 */
import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: 'Pagar alguém',
    splitExpense: 'Dividir despesa',
    sendInvoice: 'Enviar fatura',
    trackExpense: 'Registrar só para mim',
    flipSign: 'Alternar entre despesa e estorno',
    selectCurrency: 'Selecionar uma moeda',
    chooseRecipient: 'Escolher destinatário',
    nobodyYet: 'Digite o e-mail ou o telefone de qualquer pessoa. Ela ainda não precisa ter uma conta.',
    // Shows how many are chosen: 2 gives "Avançar (2)".
    nextWith: ({count}) => `Avançar (${count})`,
    newWorkspace: 'Novo workspace',
    whatsItFor: 'Para que é?',
    payName: ({name}) => `Pagar a ${name}`,
    emptyReport: {
        title: 'Você já tem um relatório vazio',
        // The workspace is named because the existing empty report doesn't stop the user from
        // creating another there.
        prompt: ({workspaceName}) => `Tem certeza de que deseja criar outro relatório em ${workspaceName}?`,
        dontAskAgain: 'Não perguntar novamente',
    },
};
