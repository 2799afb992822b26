/*
 * Holds the German texts around the message field of a chat: button labels, typing and progress
 * notices, length errors and the reasons why a chat can't be written in. The archived group has a
 * text per reason and a default without one. Most entries are plain strings, but the one with a
 * link is built with the html tag.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const composer: TranslationTable['composer'] = {
    addAction: 'Zu diesem Chat hinzufügen',
    adminsOnly: 'In diesem Raum können nur Admins Nachrichten senden.',
    agent: {
        checkingDetails: 'Details werden geprüft …',
        puttingTogether: 'Alles wird zusammengestellt …',
        stillWorking: 'Noch in Arbeit …',
        takingAMoment: 'Das dauert einen Moment …',
        thinking: 'Dovetta denkt nach …',
    },
    archived: {
        accountClosed: 'Dieser Chat ist archiviert, weil das Konto geschlossen wurde.',
        accountMerged: 'Dieser Chat ist archiviert, weil das Konto mit einem anderen zusammengeführt wurde.',
        bookingEndDateHasPassed: 'Dieser Chat ist archiviert, weil die Reise vorbei ist.',
        default: 'Dieser Chat ist archiviert.',
        invoiceReceiverPolicyDeleted: 'Dieser Chat ist archiviert, weil der Workspace gelöscht wurde, der die Rechnungen erhalten hat.',
        policyDeleted: 'Dieser Chat ist archiviert, weil sein Workspace gelöscht wurde.',
        removedFromPolicy: 'Dieser Chat ist archiviert, weil sein Mitglied nicht mehr im Workspace ist.',
    },
    collapse: 'Verkleinern',
    editMessage: 'Nachricht bearbeiten',
    expand: 'Vergrößern',
    // The position is printed without adding 1, so a zero-based index would read "Vorschlag 0 von
    // 5" for the first entry.
    markedSuggestion: ({label, position, total}) => `${label}, Vorschlag ${position} von ${total}`,
    message: 'Nachricht',
    readOnly: 'Du kannst diesen Chat lesen, aber nicht darin schreiben.',
    saveChanges: 'Änderungen speichern',
    send: 'Senden',
    signInToWrite: 'Melde dich an, um mitzureden.',
    suggestions: 'Vorschläge',
    systemChat: ({link}) => html`Dieser Chat ist nur für Mitteilungen. Wenn du eine Frage hast, <a href="${link}">frag Dovetta</a>.`,
    typing: {isTyping: 'schreibt …', several: 'Mehrere Personen schreiben …', someone: 'Jemand'},
    writeSomething: 'Schreib etwas …',
    // The limit is inserted as it comes, so digit grouping such as "10.000" has to be done before
    // the call.
    commentExceededMaxLength: ({formattedMaxLength}) => `Ein Kommentar darf höchstens ${formattedMaxLength} Zeichen lang sein.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `Ein Aufgabentitel darf höchstens ${formattedMaxLength} Zeichen lang sein.`,
};
