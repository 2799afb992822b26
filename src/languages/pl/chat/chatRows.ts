/*
 * Supplies the Polish labels around a single chat message: its sending state, quick answers,
 * receipt errors and reactions.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: 'edytowano',
    waitingToBeSent: 'czeka na wysłanie',
    waitingToBeDeleted: 'czeka na usunięcie',
    openProfile: (name) => `Profil: ${name}`,
    answers: {
        invite: 'Zaproś',
        inviteToChat: 'Zaproś tylko do czatu',
        inviteToSubmit: 'Zaproś do przesyłania wydatków',
        doNothing: 'Nic nie rób',
        createRoom: 'Utwórz pokój',
        accept: 'Akceptuj',
        decline: 'Odrzuć',
        nothingForNow: 'Na razie nic',
    },
    dismissReceiptError: 'Zamknij komunikat',
    dismissReceiptErrorPrompt: 'Paragon nie został przesłany. Jeśli zamkniesz ten komunikat, paragon zostanie trwale usunięty.',
    reactions: {
        add: 'Dodaj reakcję',
        reactWith: (emoji) => `Zareaguj: ${emoji}`,
        whoReacted: 'Kto zareagował',
        // The names come first in the arguments but last in the text: ("Ola", "smile") gives
        // "Reakcja :smile: od: Ola".
        reactedWith: (names, emojiName) => `Reakcja :${emojiName}: od: ${names}`,
        // Polish needs "reakcje" after 2 and "reakcji" after 5, so the plural forms differ and
        // cannot be merged into one.
        count: ({count}) => ({one: '1 reakcja', other: `${count} reakcje`, many: `${count} reakcji`}),
    },
};
