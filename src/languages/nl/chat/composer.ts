/*
 * Provides the Dutch wording around writing a message: input labels, suggestions, length errors,
 * progress lines for Dovetta and the reasons a chat cannot be written in. `archived` has a text
 * for each of several causes and a `default` that names none. Under `typing`, `isTyping` lacks a
 * subject and needs a name before it, whereas `several` is a complete sentence.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const composer: TranslationTable['composer'] = {
    addAction: 'Aan deze chat toevoegen',
    adminsOnly: 'Alleen beheerders kunnen berichten sturen in deze ruimte.',
    agent: {
        checkingDetails: 'De details worden gecontroleerd...',
        puttingTogether: 'Alles wordt op een rij gezet...',
        stillWorking: 'Nog even bezig...',
        takingAMoment: 'Dit duurt even...',
        thinking: 'Dovetta denkt na...',
    },
    archived: {
        accountClosed: 'Deze chat is gearchiveerd omdat het account is gesloten.',
        accountMerged: 'Deze chat is gearchiveerd omdat het account met een ander account is samengevoegd.',
        bookingEndDateHasPassed: 'Deze chat is gearchiveerd omdat de reis voorbij is.',
        default: 'Deze chat is gearchiveerd.',
        invoiceReceiverPolicyDeleted: 'Deze chat is gearchiveerd omdat de werkruimte die de facturen ontving is verwijderd.',
        policyDeleted: 'Deze chat is gearchiveerd omdat de werkruimte is verwijderd.',
        removedFromPolicy: 'Deze chat is gearchiveerd omdat het lid niet meer in de werkruimte zit.',
    },
    collapse: 'Inklappen',
    editMessage: 'Bericht bewerken',
    expand: 'Uitklappen',
    // Describes a suggestion with its place in the list. `position` is printed as given, so it
    // counts from one: "smile", 2 and 5 give "smile, suggestie 2 van 5".
    markedSuggestion: ({label, position, total}) => `${label}, suggestie ${position} van ${total}`,
    message: 'Bericht',
    readOnly: 'Je kunt deze chat lezen, maar er niet in schrijven.',
    saveChanges: 'Wijzigingen opslaan',
    send: 'Versturen',
    signInToWrite: 'Log in om mee te praten.',
    suggestions: 'Suggesties',
    // Only this entry contains markup, so only this one goes through the `html` tag.
    systemChat: ({link}) => html`Deze chat is alleen voor meldingen. Heb je een vraag? <a href="${link}">Stel die aan Dovetta</a>.`,
    typing: {isTyping: 'is aan het typen...', several: 'Meerdere mensen zijn aan het typen...', someone: 'Iemand'},
    writeSomething: 'Schrijf iets...',
    // Takes the maximum as already formatted text, so digit grouping is settled by the caller and
    // the limit is not repeated here.
    commentExceededMaxLength: ({formattedMaxLength}) => `Een bericht mag maximaal ${formattedMaxLength} tekens lang zijn.`,
    // Kept apart from the message limit because a task title can have its own maximum.
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `De titel van een taak mag maximaal ${formattedMaxLength} tekens lang zijn.`,
};
