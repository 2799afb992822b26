/*
 * Supplies the Spanish introductions shown at the start of different kinds of chat, along with a
 * few short labels. The functions take names, and in some cases a link, as positional arguments,
 * so their order matters. Introductions that add their own markup use the html tag; the rest are
 * plain strings.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: ' Pregunta lo que quieras, Dovetta está aquí para ayudarte.',
    // The name comes first and its link second, the reverse of the order in which the markup uses
    // them. beginningOfChatHistoryUserRoom follows the same order.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> se ha archivado. Todavía puedes leer todo lo que se dijo aquí.`,
    /** The names come as markup. */
    beginningOfChatHistory: (users) => `Este chat es con ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`Solo los administradores de <strong>${workspaceName}</strong> pueden ver esta sala. Úsala para hablar de la configuración y la gestión del espacio de trabajo.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`Todos los miembros de <strong>${workspaceName}</strong> pueden ver esta sala. Úsala para las noticias que todos deben conocer.`,
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`Esta sala es para todos los miembros de <strong>${domainRoom}</strong>. Úsala para hacer preguntas y compartir consejos con tus colegas.`,
    // Payer first, receiver second; swapping them still gives a readable sentence, so a mix-up is
    // easy to miss.
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`Esta sala es para las facturas entre <strong>${invoicePayer}</strong> y <strong>${invoiceReceiver}</strong>. Pulsa el botón + para enviar una.`,
    // The workspace is the first argument but the last name in the sentence, which opens with the
    // submitter.
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`Aquí <strong>${submitterDisplayName}</strong> envía gastos a <strong>${workspaceName}</strong>.`,
    beginningOfChatHistorySelfDM: 'Solo tú puedes ver este chat. Úsalo para notas, tareas, borradores y recordatorios.',
    beginningOfChatHistorySystemDM: '¡Te damos la bienvenida a Ledgerra! Aquí te ayudamos a empezar.',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`Esta sala es para todo lo relacionado con <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'crear',
    dovettaSupport: 'Soporte de Dovetta',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'pagar',
        [CONST.IOU.TYPE.SPLIT]: 'dividir',
        [CONST.IOU.TYPE.TRACK]: 'registrar',
    },
    latestMessages: 'Últimos mensajes',
    linkedMessageIsGone: 'El mensaje al que lleva este enlace ya no está aquí.',
    messages: 'Mensajes',
    newMessages: 'Mensajes nuevos',
    sayHello: '¡Saluda!',
    // Starts with a space so that it can follow another sentence. The wording needs an infinitive,
    // such as those under iouTypes: "dividir" gives " Usa el botón + para dividir un gasto."
    usePlusButton: ({additionalText}) => ` Usa el botón + para ${additionalText} un gasto.`,
    welcomeToRoom: ({roomName}) => `¡Te damos la bienvenida a ${roomName}!`,
    yourSpace: 'Tu espacio',
};
