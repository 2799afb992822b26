/*
 * Dutch texts for the opening lines of a chat and for the labels around its messages. Fixed texts
 * are plain strings, while texts that depend on a name are functions that the caller runs with its
 * values. Entries that put tags of their own around a value are built with the html template tag;
 * the others use ordinary template literals. The phrases under iouTypes are infinitives worded to
 * complete the sentence of usePlusButton.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: ' Vraag wat je wilt, Dovetta helpt je graag.',
    // The link goes into the href and the name becomes its text, so both arguments are needed for
    // a usable heading.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> is gearchiveerd. Je kunt nog alles lezen wat hier is gezegd.`,
    beginningOfChatHistory: (users) => `Dit is een chat met ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`Alleen de beheerders van <strong>${workspaceName}</strong> kunnen deze ruimte zien. Gebruik de ruimte om te praten over het inrichten en beheren van de werkruimte.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`Iedereen in <strong>${workspaceName}</strong> kan deze ruimte zien. Gebruik de ruimte voor nieuws dat iedereen moet weten.`,
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`Deze ruimte is voor alle leden van <strong>${domainRoom}</strong>. Stel hier vragen en deel tips met je collega's.`,
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`Deze ruimte is voor facturen tussen <strong>${invoicePayer}</strong> en <strong>${invoiceReceiver}</strong>. Druk op de +-knop om er een te versturen.`,
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`Hier dient <strong>${submitterDisplayName}</strong> uitgaven in bij <strong>${workspaceName}</strong>.`,
    beginningOfChatHistorySelfDM: 'Alleen jij kunt deze chat zien. Gebruik de chat voor notities, taken, concepten en herinneringen.',
    beginningOfChatHistorySystemDM: 'Welkom bij Ledgerra! Hier helpen we je op weg.',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`Deze ruimte gaat over alles rond <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'te maken',
    dovettaSupport: 'Ondersteuning door Dovetta',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'te betalen',
        [CONST.IOU.TYPE.SPLIT]: 'te splitsen',
        [CONST.IOU.TYPE.TRACK]: 'bij te houden',
    },
    latestMessages: 'Nieuwste berichten',
    linkedMessageIsGone: 'Het bericht waar deze link naar verwijst, is er niet meer.',
    messages: 'Berichten',
    newMessages: 'Nieuwe berichten',
    sayHello: 'Zeg hallo!',
    // The leading space lets this follow another sentence directly. With additionalText "te
    // splitsen" it reads " Gebruik de +-knop om een uitgave te splitsen."
    usePlusButton: ({additionalText}) => ` Gebruik de +-knop om een uitgave ${additionalText}.`,
    welcomeToRoom: ({roomName}) => `Welkom bij ${roomName}!`,
    yourSpace: 'Jouw ruimte',
};
