/*
 * Small texts attached to rows in a chat: message state, invitation answers, receipt errors and
 * emoji reactions. Some functions here take positional arguments and others an object, so callers
 * must follow each signature.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: 'bewerkt',
    waitingToBeSent: 'wacht op verzending',
    waitingToBeDeleted: 'wacht op verwijdering',
    openProfile: (name) => `Profiel van ${name}`,
    answers: {
        invite: 'Uitnodigen',
        inviteToChat: 'Alleen uitnodigen voor chat',
        inviteToSubmit: 'Uitnodigen om uitgaven in te dienen',
        doNothing: 'Niets doen',
        createRoom: 'De ruimte maken',
        accept: 'Accepteren',
        decline: 'Weigeren',
        nothingForNow: 'Voorlopig niets',
    },
    dismissReceiptError: 'Fout sluiten',
    dismissReceiptErrorPrompt: 'De bon is niet geüpload. Als je deze fout sluit, wordt de bon definitief verwijderd.',
    reactions: {
        add: 'Reactie toevoegen',
        reactWith: (emoji) => `Reageren met ${emoji}`,
        whoReacted: 'Wie heeft gereageerd',
        // Expects `names` as one string already joined, and puts the colons around `emojiName`
        // itself: "Anna, Bram" and "smile" give "Anna, Bram: gereageerd met :smile:".
        reactedWith: (names, emojiName) => `${names}: gereageerd met :${emojiName}:`,
        // Returns both plural forms instead of choosing one. For a count of 3, `other` is "3
        // reacties"; `one` has its number written out.
        count: ({count}) => ({one: '1 reactie', other: `${count} reacties`}),
    },
};
