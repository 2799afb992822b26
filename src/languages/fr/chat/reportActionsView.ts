/*
 * Supplies the French texts for the opening of a conversation and for the message list. The
 * introductions that contain bold text or links are built with the html tag, while the other
 * entries are plain strings or plain templates. Some entries start with a space because they
 * continue a sentence placed before them.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The space at the start of askDovetta separates it from the text it is appended to, so trimming
 * it would join two sentences.
 */
export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: ' Posez toutes vos questions, Dovetta est là pour vous aider.',
    // The link goes inside the quoted href and the name becomes its visible text. Swapping these
    // two positional arguments would show the address and point the link at the name.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> est archivé. Vous pouvez toujours lire tout ce qui y a été dit.`,
    /** The names come as markup. */
    beginningOfChatHistory: (users) => `Cette discussion est avec ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`Seuls les admins de <strong>${workspaceName}</strong> voient ce salon. Parlez-y de la configuration et de la gestion de l’espace de travail.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`Tous les membres de <strong>${workspaceName}</strong> voient ce salon. Partagez-y les nouvelles que tout le monde doit connaître.`,
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`Ce salon est destiné à tous les membres de <strong>${domainRoom}</strong>. Posez-y des questions et échangez des astuces entre collègues.`,
    // The payer is named before the receiver, in the same order as the arguments.
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`Ce salon est destiné aux factures entre <strong>${invoicePayer}</strong> et <strong>${invoiceReceiver}</strong>. Appuyez sur le bouton + pour en envoyer une.`,
    // The sentence names the submitter first although the workspace is the first argument, so
    // callers must follow the parameter order and not the word order.
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`<strong>${submitterDisplayName}</strong> soumet ici ses dépenses à <strong>${workspaceName}</strong>.`,
    beginningOfChatHistorySelfDM: 'Vous seul(e) voyez cette discussion. Gardez-y vos notes, tâches, brouillons et rappels.',
    beginningOfChatHistorySystemDM: 'Bienvenue dans Ledgerra ! Nous vous aidons ici à démarrer.',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`Ce salon est consacré à tout ce qui concerne <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'créer',
    dovettaSupport: 'Assistance Dovetta',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'payer',
        [CONST.IOU.TYPE.SPLIT]: 'diviser',
        [CONST.IOU.TYPE.TRACK]: 'noter',
    },
    latestMessages: 'Derniers messages',
    linkedMessageIsGone: 'Le message auquel mène ce lien n’est plus là.',
    messages: 'Messages',
    newMessages: 'Nouveaux messages',
    sayHello: 'Dites bonjour !',
    // Expects an infinitive such as those in iouTypes: 'payer' gives " Utilisez le bouton + pour
    // payer une dépense."
    usePlusButton: ({additionalText}) => ` Utilisez le bouton + pour ${additionalText} une dépense.`,
    welcomeToRoom: ({roomName}) => `Bienvenue dans ${roomName} !`,
    yourSpace: 'Votre espace',
};
