/*
 * Words the final check of a new expense, from its button labels to its receipts, shares and
 * report. The button labels take an optional amount and fall back to a general wording without
 * one. Labels for several expenses take a total instead.
 */
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

/** The last page of a new expense, and the steps that only it leads to. */
export const confirmation: TranslationTable['confirmation'] = {
    title: 'Confirmar detalhes',
    categorizeTitle: 'Categorizar despesa',
    shareTitle: 'Compartilhar despesa',
    submitTitle: 'Enviar despesa',
    // Place counts from 1 as the user reads it: 2 and 5 give "2 de 5".
    position: ({place, total}) => `${place} de ${total}`,
    previousReceipt: 'Recibo anterior',
    nextReceipt: 'Próximo recibo',
    chooseReceiver: 'Escolha para quem enviar',

    // Without an amount the "de" has to go too, so the whole label is chosen rather than just its
    // ending.
    create: ({amount}) => (amount ? `Criar despesa de ${amount}` : 'Criar despesa'),
    // Written for the plural; a single expense is covered by create.
    createSeveral: ({total}) => `Criar ${total} despesas`,
    // The amount takes the place of the noun. A null or undefined amount brings in "despesa"; an
    // empty string does not, because ?? lets it through.
    submit: ({amount}) => joinWords('Enviar', amount ?? 'despesa'),
    categorize: ({amount}) => joinWords('Categorizar', amount ?? 'despesa'),
    share: ({amount}) => joinWords('Compartilhar', amount ?? 'despesa'),
    split: ({amount}) => joinWords('Dividir', amount ?? 'despesa'),
    splitSeveral: ({total}) => `Dividir ${total} despesas`,
    // Tests for an empty amount like create does, since "de" links the two words here as well.
    sendInvoice: ({amount}) => (amount ? `Enviar fatura de ${amount}` : 'Enviar fatura'),
    removeExpenseTitle: 'Remover despesa',
    removeExpensePrompt: 'Deseja remover este recibo? Os outros permanecem.',

    shares: 'Partes',
    shareOf: ({name}) => `Parte de ${name}`,
    // Expects the difference without a sign, as "a mais" already gives the direction.
    sharesOver: ({amount}) => `As partes somam ${amount} a mais que o total.`,
    // Counterpart of sharesOver, again with an unsigned difference.
    sharesUnder: ({amount}) => `As partes somam ${amount} a menos que o total.`,
    workspaceShare: 'O workspace deve a você metade do total.',

    addReceipt: 'Adicionar recibo',
    lostReceipt: 'O arquivo do recibo não está mais neste dispositivo. Adicione-o novamente.',
    // The singular says "Um arquivo" in words, so the count is passed to the plural form alone.
    lostReceipts: () => ({
        one: 'Um arquivo de recibo não está mais neste dispositivo e ficou de fora.',
        other: (count) => `${count} arquivos de recibo não estão mais neste dispositivo e ficaram de fora.`,
    }),
    unreadablePDF: 'Não é possível exibir este PDF. Ele pode estar danificado ou ter uma senha.',
    flaggedWithout: 'A despesa ficará sinalizada até ter um.',
    taxAmount: 'Valor do imposto',
    destination: 'Destino',
    time: 'Hora',
    // The amount must arrive already formatted with its currency; nothing is added to it here.
    perPerson: ({amount}) => `${amount} por pessoa`,

    report: 'Relatório',
    createReport: 'Criar relatório',
    removeFromReport: 'Remover do relatório',
    removeFromReportHint: 'Manter no seu espaço pessoal',
    noReports: 'Não há nenhum relatório aberto para escolher.',

    companyInfo: 'Dados da empresa',
    companyInfoDescription: 'Seus clientes veem estes dados nesta fatura e em todas as próximas.',

    attendeeRequired: 'Escolha pelo menos um participante.',

    workspaceTitle: 'Confirmar workspace',
    workspaceDescription: 'Um workspace reúne recibos, categorias, tarifas e relatórios.',
    workspaceName: 'Nome do workspace',
    workspaceCurrency: 'Moeda padrão',
    upgrade: 'Fazer upgrade',
    reportsUnlocked: 'Você fez upgrade para o plano Tavrin. Agora pode colocar suas despesas em relatórios!',
};
