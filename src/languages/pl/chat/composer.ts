/*
 * Holds the Polish texts of the message input area, covering the progress lines of the assistant,
 * the reasons why a chat is archived, and the limits on who may write and how much. Fixed strings
 * sit next to small functions that place their arguments into a sentence. The one text with a link
 * goes through the html tag, while the others are plain strings.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const composer: TranslationTable['composer'] = {
    addAction: 'Dodaj do tego czatu',
    adminsOnly: 'W tym pokoju wiadomości mogą wysyłać tylko administratorzy.',
    agent: {
        checkingDetails: 'Sprawdzanie szczegółów...',
        puttingTogether: 'Składanie wszystkiego w całość...',
        stillWorking: 'Praca nadal trwa...',
        takingAMoment: 'To potrwa chwilę...',
        thinking: 'Dovetta się zastanawia...',
    },
    archived: {
        accountClosed: 'Ten czat jest zarchiwizowany, ponieważ konto zostało zamknięte.',
        accountMerged: 'Ten czat jest zarchiwizowany, ponieważ konto zostało scalone z innym.',
        bookingEndDateHasPassed: 'Ten czat jest zarchiwizowany, ponieważ podróż się zakończyła.',
        default: 'Ten czat jest zarchiwizowany.',
        invoiceReceiverPolicyDeleted: 'Ten czat jest zarchiwizowany, ponieważ przestrzeń robocza otrzymująca faktury została usunięta.',
        policyDeleted: 'Ten czat jest zarchiwizowany, ponieważ jego przestrzeń robocza została usunięta.',
        removedFromPolicy: 'Ten czat jest zarchiwizowany, ponieważ jego członek nie należy już do przestrzeni roboczej.',
    },
    collapse: 'Zwiń',
    editMessage: 'Edytuj wiadomość',
    expand: 'Rozwiń',
    // The label leads, followed by its place in the list: a second suggestion of five reads
    // "label, podpowiedź 2 z 5".
    markedSuggestion: ({label, position, total}) => `${label}, podpowiedź ${position} z ${total}`,
    message: 'Wiadomość',
    readOnly: 'Możesz czytać ten czat, ale nie możesz w nim pisać.',
    saveChanges: 'Zapisz zmiany',
    send: 'Wyślij',
    signInToWrite: 'Zaloguj się, aby dołączyć do rozmowy.',
    suggestions: 'Podpowiedzi',
    systemChat: ({link}) => html`Ten czat służy tylko do powiadomień. Jeśli masz pytanie, <a href="${link}">zapytaj Dovetta</a>.`,
    typing: {isTyping: 'pisze...', several: 'Kilka osób pisze...', someone: 'Ktoś'},
    writeSomething: 'Napisz coś...',
    // The limit stands after a colon, so no Polish noun has to be inflected to match the number.
    // It arrives already formatted and goes in as it is.
    commentExceededMaxLength: ({formattedMaxLength}) => `Maksymalna długość komentarza (w znakach): ${formattedMaxLength}.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `Maksymalna długość tytułu zadania (w znakach): ${formattedMaxLength}.`,
};
