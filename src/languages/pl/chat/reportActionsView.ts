/*
 * Provides the Polish introductions shown at the start of each kind of chat, plus labels for
 * navigating its messages. The introductions that stress a name or link to a report use the html
 * tag; the rest are plain text. Some texts are built to be joined: the verbs under create and
 * iouTypes are infinitives that fit the gap in usePlusButton, and texts with a leading space can
 * follow another sentence directly.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const reportActionsView: TranslationTable['reportActionsView'] = {
    askDovetta: ' Pytaj, o co chcesz – Dovetta chętnie pomoże.',
    // The report name comes before its address in the arguments, although the address is used
    // first in the markup. Both are plain positional values, so swapping them would put the name
    // into the link target.
    beginningOfArchivedRoom: (reportName, reportDetailsLink) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> – ten czat jest zarchiwizowany. Nadal możesz przeczytać wszystko, co tu napisano.`,

    beginningOfChatHistory: (users) => `Na tym czacie są: ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName) =>
        html`Ten pokój widzą tylko administratorzy przestrzeni roboczej <strong>${workspaceName}</strong>. Rozmawiajcie tu o jej konfiguracji i prowadzeniu.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName) =>
        html`Ten pokój widzą wszyscy w przestrzeni roboczej <strong>${workspaceName}</strong>. Publikujcie tu nowości, o których wszyscy powinni wiedzieć.`,
    beginningOfChatHistoryDomainRoom: (domainRoom) =>
        html`To pokój dla wszystkich członków <strong>${domainRoom}</strong>. Zadawaj tu pytania i dziel się wskazówkami ze współpracownikami.`,
    beginningOfChatHistoryInvoiceRoom: (invoicePayer, invoiceReceiver) =>
        html`To pokój na faktury między <strong>${invoicePayer}</strong> a <strong>${invoiceReceiver}</strong>. Naciśnij przycisk +, aby wysłać fakturę.`,
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName, submitterDisplayName) =>
        html`Tutaj <strong>${submitterDisplayName}</strong> przesyła wydatki do <strong>${workspaceName}</strong>.`,
    beginningOfChatHistorySelfDM: 'Ten czat widzisz tylko Ty. Używaj go do notatek, zadań, wersji roboczych i przypomnień.',
    beginningOfChatHistorySystemDM: 'Witaj w Ledgerra! Tutaj pomożemy Ci zacząć.',
    beginningOfChatHistoryUserRoom: (reportName, reportDetailsLink) =>
        html`Ten pokój jest na wszystko, co dotyczy <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'utworzyć',
    dovettaSupport: 'Wsparcie Dovetta',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'opłacić',
        [CONST.IOU.TYPE.SPLIT]: 'podzielić',
        [CONST.IOU.TYPE.TRACK]: 'zarejestrować',
    },
    latestMessages: 'Najnowsze wiadomości',
    linkedMessageIsGone: 'Wiadomości, do której prowadzi ten link, już tu nie ma.',
    messages: 'Wiadomości',
    newMessages: 'Nowe wiadomości',
    sayHello: 'Przywitaj się!',
    // The argument must be an infinitive that governs "wydatek", as the texts in iouTypes do:
    // "podzielić" gives " Użyj przycisku +, aby podzielić wydatek."
    usePlusButton: ({additionalText}) => ` Użyj przycisku +, aby ${additionalText} wydatek.`,
    welcomeToRoom: ({roomName}) => `Witaj w ${roomName}!`,
    yourSpace: 'Twoja przestrzeń',
};
