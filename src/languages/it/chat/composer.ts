/*
 * Italian texts for writing in a chat, and for the cases where writing isn't possible: archived
 * chats, rooms for admins only, read-only chats and visitors who aren't signed in. Archived chats
 * have a text per reason, plus a general one.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The typing texts start in lowercase where a name comes before them.
 */
export const composer: TranslationTable['composer'] = {
    addAction: 'Aggiungi a questa chat',
    adminsOnly: 'Solo gli amministratori possono inviare messaggi in questa stanza.',
    agent: {
        checkingDetails: 'Controllo i dettagli...',
        puttingTogether: 'Metto insieme il tutto...',
        stillWorking: 'Ci sto ancora lavorando...',
        takingAMoment: 'Ci vuole un attimo...',
        thinking: 'Dovetta sta pensando...',
    },
    archived: {
        accountClosed: "Questa chat è archiviata perché l'account è stato chiuso.",
        accountMerged: "Questa chat è archiviata perché l'account è stato unito a un altro.",
        bookingEndDateHasPassed: 'Questa chat è archiviata perché il viaggio è finito.',
        default: 'Questa chat è archiviata.',
        invoiceReceiverPolicyDeleted: 'Questa chat è archiviata perché il workspace che riceveva le fatture è stato eliminato.',
        policyDeleted: 'Questa chat è archiviata perché il suo workspace è stato eliminato.',
        removedFromPolicy: 'Questa chat è archiviata perché il suo membro non fa più parte del workspace.',
    },
    collapse: 'Riduci',
    editMessage: 'Modifica messaggio',
    expand: 'Espandi',
    // Tells the position as well as the label, as in "Ada, suggerimento 2 di 5", so position
    // counts from one.
    markedSuggestion: ({label, position, total}) => `${label}, suggerimento ${position} di ${total}`,
    message: 'Messaggio',
    readOnly: 'Puoi leggere questa chat, ma non scriverci.',
    saveChanges: 'Salva modifiche',
    send: 'Invia',
    signInToWrite: 'Accedi per partecipare alla conversazione.',
    suggestions: 'Suggerimenti',
    // The link is the way out for a reader who can't get an answer in this chat.
    systemChat: ({link}) => html`Questa chat serve solo per gli avvisi. Se hai una domanda, <a href="${link}">chiedi a Dovetta</a>.`,
    typing: {isTyping: 'sta scrivendo...', several: 'Più persone stanno scrivendo...', someone: 'Qualcuno'},
    writeSomething: 'Scrivi qualcosa...',
    // The maximum arrives as formatted text, with any thousands separator already in it.
    commentExceededMaxLength: ({formattedMaxLength}) => `Un commento può avere al massimo ${formattedMaxLength} caratteri.`,
    // A separate text from the comment limit, since a task title can have a different maximum.
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `Il titolo di un'attività può avere al massimo ${formattedMaxLength} caratteri.`,
};
