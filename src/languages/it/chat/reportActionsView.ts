/*
 * Supplies the Italian opening texts for several kinds of chat, plus short labels used around the
 * messages. The room openings that take names are built with the html tag and carry strong or link
 * markup, so they have to be shown as HTML. The self and system chats need no values and stay
 * plain strings.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: ' Chiedi quello che vuoi, Dovetta è qui per aiutarti.',
    // The arguments come as name, then link, although the markup uses the link first.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> è archiviata. Puoi ancora leggere tutto ciò che è stato detto qui.`,
    /** The names come as markup. */
    beginningOfChatHistory: (users) => `Questa chat è con ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`Solo gli amministratori di <strong>${workspaceName}</strong> vedono questa stanza. Usala per parlare della configurazione e della gestione del workspace.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`Tutti in <strong>${workspaceName}</strong> vedono questa stanza. Usala per le novità che devono arrivare a tutti.`,
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`Questa stanza è per tutti i membri di <strong>${domainRoom}</strong>. Usala per fare domande e scambiare consigli con i colleghi.`,
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`Questa stanza è per le fatture tra <strong>${invoicePayer}</strong> e <strong>${invoiceReceiver}</strong>. Premi il pulsante + per inviarne una.`,
    // The workspace is the first argument but the last name in the sentence, which opens with the
    // submitter.
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`Qui <strong>${submitterDisplayName}</strong> invia spese a <strong>${workspaceName}</strong>.`,
    beginningOfChatHistorySelfDM: 'Questa chat la vedi solo tu. Usala per note, attività, bozze e promemoria.',
    beginningOfChatHistorySystemDM: 'Ti diamo il benvenuto in Ledgerra! Qui ti aiutiamo a iniziare.',
    // Takes name and link in the same order as beginningOfArchivedRoom.
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`Questa stanza è per tutto ciò che riguarda <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'creare',
    dovettaSupport: 'Assistenza Dovetta',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'pagare',
        [CONST.IOU.TYPE.SPLIT]: 'dividere',
        [CONST.IOU.TYPE.TRACK]: 'registrare',
    },
    latestMessages: 'Ultimi messaggi',
    linkedMessageIsGone: 'Il messaggio a cui porta questo link non è più qui.',
    messages: 'Messaggi',
    newMessages: 'Nuovi messaggi',
    sayHello: 'Fai un saluto!',
    // The leading space lets this text follow another sentence directly. additionalText has to be
    // an infinitive, like the words in iouTypes: dividere gives "Usa il pulsante + per dividere
    // una spesa."
    usePlusButton: ({additionalText}) => ` Usa il pulsante + per ${additionalText} una spesa.`,
    welcomeToRoom: ({roomName}) => `Ti diamo il benvenuto in ${roomName}!`,
    yourSpace: 'Il tuo spazio',
};
