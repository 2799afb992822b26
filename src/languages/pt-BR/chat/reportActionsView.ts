/*
 * Holds the Brazilian Portuguese text for a report's message list: the greeting at the start of a
 * chat, which differs by kind of room, and the small labels around the messages. Greetings that
 * contain markup are mostly built with the html template tag, while plain sentences are ordinary
 * strings. The words under iouTypes are keyed by constants, so they follow the values of those
 * constants.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: ' Pergunte o que quiser, o Dovetta está aqui para ajudar.',
    // The link goes inside a quoted href attribute, so the quotes around it must stay.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> está arquivada. Você ainda pode ler tudo o que foi dito aqui.`,
    /** The names come as markup. */
    beginningOfChatHistory: (users) => `Este chat é com ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`Somente os administradores de <strong>${workspaceName}</strong> podem ver esta sala. Use-a para falar sobre a configuração e a gestão do workspace.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`Todos em <strong>${workspaceName}</strong> podem ver esta sala. Use-a para notícias que todos devem saber.`,
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`Esta sala é para todos os membros de <strong>${domainRoom}</strong>. Use-a para fazer perguntas e trocar dicas com seus colegas.`,
    // The payer comes first in both the arguments and the sentence.
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`Esta sala é para faturas entre <strong>${invoicePayer}</strong> e <strong>${invoiceReceiver}</strong>. Pressione o botão + para enviar uma.`,
    // The arguments arrive in the opposite order to the sentence, which names the submitter before
    // the workspace.
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`Aqui <strong>${submitterDisplayName}</strong> envia despesas para <strong>${workspaceName}</strong>.`,
    beginningOfChatHistorySelfDM: 'Só você pode ver este chat. Use-o para notas, tarefas, rascunhos e lembretes.',
    beginningOfChatHistorySystemDM: 'Boas-vindas ao Ledgerra! Aqui ajudamos você a começar.',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`Esta sala é sobre tudo o que tem a ver com <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'criar',
    dovettaSupport: 'Suporte do Dovetta',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'pagar',
        [CONST.IOU.TYPE.SPLIT]: 'dividir',
        [CONST.IOU.TYPE.TRACK]: 'registrar',
    },
    latestMessages: 'Mensagens mais recentes',
    linkedMessageIsGone: 'A mensagem para a qual este link leva não está mais aqui.',
    messages: 'Mensagens',
    newMessages: 'Novas mensagens',
    sayHello: 'Diga olá!',
    // Expects an infinitive such as those in iouTypes: "dividir" gives "Use o botão + para dividir
    // uma despesa." The leading space separates it from text placed before it.
    usePlusButton: ({additionalText}) => ` Use o botão + para ${additionalText} uma despesa.`,
    welcomeToRoom: ({roomName}) => `Boas-vindas a ${roomName}!`,
    yourSpace: 'Seu espaço',
};
