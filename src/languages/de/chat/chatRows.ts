/*
 * Holds the German texts for rows of a chat: their pending states, the answers offered in them,
 * receipt errors and reactions. Fixed strings stand beside small functions that place a name or
 * emoji where German word order needs it.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: 'bearbeitet',
    waitingToBeSent: 'wird noch gesendet',
    waitingToBeDeleted: 'wird noch gelöscht',
    openProfile: (name) => `Profil von ${name}`,
    answers: {
        invite: 'Einladen',
        inviteToChat: 'Nur zum Chat einladen',
        inviteToSubmit: 'Zum Einreichen von Ausgaben einladen',
        doNothing: 'Nichts tun',
        createRoom: 'Raum erstellen',
        accept: 'Annehmen',
        decline: 'Ablehnen',
        nothingForNow: 'Vorerst nichts',
    },
    dismissReceiptError: 'Fehler ausblenden',
    dismissReceiptErrorPrompt: 'Der Beleg wurde nicht hochgeladen. Wenn du diesen Fehler ausblendest, wird er endgültig entfernt.',
    reactions: {
        add: 'Reaktion hinzufügen',
        reactWith: (emoji) => `Mit ${emoji} reagieren`,
        whoReacted: 'Wer reagiert hat',
        // The names arrive already joined, and the colons around the emoji name are added here:
        // "A, B: mit :tada: reagiert".
        reactedWith: (names, emojiName) => `${names}: mit :${emojiName}: reagiert`,
        count: ({count}) => ({one: '1 Reaktion', other: `${count} Reaktionen`}),
    },
};
