/*
 * Holds the German texts that open a chat and that sit between its messages. The opening depends
 * on the kind of chat, and those with bold names or links are built with the html tag. Some
 * entries are fragments to be joined: the phrases under iouTypes and create are endings for the
 * hint about the plus button. Those keys are computed from the constants for paying, splitting and
 * tracking.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: ' Frag, was du möchtest, Dovetta hilft dir gern.',
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> ist archiviert. Du kannst weiterhin alles lesen, was hier geschrieben wurde.`,
    beginningOfChatHistory: (users) => `Dies ist ein Chat mit ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`Nur die Admins von <strong>${workspaceName}</strong> können diesen Raum sehen. Besprecht hier, wie der Workspace eingerichtet und geführt wird.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`Alle in <strong>${workspaceName}</strong> können diesen Raum sehen. Nutze ihn für Neuigkeiten, die alle wissen sollten.`,
    // The domain is printed as the group whose members the room is for.
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`Dieser Raum ist für alle Mitglieder von <strong>${domainRoom}</strong>. Stell hier Fragen und teile Tipps mit deinem Team.`,
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`Dieser Raum ist für Rechnungen zwischen <strong>${invoicePayer}</strong> und <strong>${invoiceReceiver}</strong>. Drücke die Plus-Taste, um eine zu senden.`,
    // The workspace is the first argument, but the sentence names the submitter first.
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`Hier reicht <strong>${submitterDisplayName}</strong> Ausgaben bei <strong>${workspaceName}</strong> ein.`,
    beginningOfChatHistorySelfDM: 'Nur du kannst diesen Chat sehen. Nutze ihn für Notizen, Aufgaben, Entwürfe und Erinnerungen.',
    beginningOfChatHistorySystemDM: 'Willkommen bei Ledgerra! Hier helfen wir dir beim Einstieg.',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`In diesem Raum dreht sich alles um <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'zu erstellen',
    dovettaSupport: 'Dovetta-Support',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'zu bezahlen',
        [CONST.IOU.TYPE.SPLIT]: 'aufzuteilen',
        [CONST.IOU.TYPE.TRACK]: 'zu erfassen',
    },
    latestMessages: 'Neueste Nachrichten',
    linkedMessageIsGone: 'Die Nachricht, zu der dieser Link führt, gibt es nicht mehr.',
    messages: 'Nachrichten',
    newMessages: 'Neue Nachrichten',
    sayHello: 'Sag Hallo!',
    // The leading space lets the hint follow another sentence. The inserted text must be an
    // infinitive with "zu": "aufzuteilen" gives "um eine Ausgabe aufzuteilen".
    usePlusButton: ({additionalText}) => ` Nutze die Plus-Taste, um eine Ausgabe ${additionalText}.`,
    // German needs a different preposition for rooms and people. A name starting with "#" gives
    // "Willkommen in #reisen!", while other names take "bei".
    welcomeToRoom: ({roomName}) => `Willkommen ${/^#/.test(roomName) ? 'in' : 'bei'} ${roomName}!`,
    yourSpace: 'Dein Bereich',
};
