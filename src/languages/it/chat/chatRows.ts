/*
 * Italian texts around chat messages: pending states, invitation answers, receipt errors and emoji
 * reactions.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: 'modificato',
    waitingToBeSent: "in attesa dell'invio",
    waitingToBeDeleted: "in attesa dell'eliminazione",
    // Takes a display name and makes a label for opening that profile.
    openProfile: (name) => `Profilo di ${name}`,
    answers: {
        invite: 'Invita',
        inviteToChat: 'Invita solo alla chat',
        inviteToSubmit: 'Invita a inviare spese',
        doNothing: 'Non fare nulla',
        createRoom: 'Crea la stanza',
        accept: 'Accetta',
        decline: 'Rifiuta',
        nothingForNow: 'Niente per ora',
    },
    dismissReceiptError: 'Ignora errore',
    dismissReceiptErrorPrompt: 'La ricevuta non è stata caricata. Se ignori questo errore, sarà rimossa per sempre.',
    reactions: {
        add: 'Aggiungi reazione',
        // The emoji is inserted as passed, so the label reads well only with something readable.
        reactWith: (emoji) => `Reagisci con ${emoji}`,
        whoReacted: 'Chi ha reagito',
        // The colons are added here, so the name comes without them: "Ada" and "smile" give "Ada:
        // reazione con :smile:".
        reactedWith: (names, emojiName) => `${names}: reazione con :${emojiName}:`,
        // Gives both forms at once; a count of 3 makes other "3 reazioni".
        count: ({count}) => ({one: '1 reazione', other: `${count} reazioni`}),
    },
};
