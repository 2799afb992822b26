/*
 * Supplies the French wording for rows in a chat: their state, the answers offered, receipt errors
 * and reactions.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: 'modifié',
    waitingToBeSent: 'en attente d’envoi',
    waitingToBeDeleted: 'en attente de suppression',
    // Takes the name as a plain argument, not inside an object.
    openProfile: (name) => `Profil de ${name}`,
    answers: {
        invite: 'Inviter',
        inviteToChat: 'Inviter seulement à discuter',
        inviteToSubmit: 'Inviter à soumettre des dépenses',
        doNothing: 'Ne rien faire',
        createRoom: 'Créer le salon',
        accept: 'Accepter',
        decline: 'Refuser',
        nothingForNow: 'Rien pour l’instant',
    },
    dismissReceiptError: 'Ignorer l’erreur',
    dismissReceiptErrorPrompt: 'Le reçu n’a pas été envoyé. Si vous ignorez cette erreur, il sera supprimé définitivement.',
    reactions: {
        add: 'Ajouter une réaction',
        // Whatever is passed lands in the text unchanged.
        reactWith: (emoji) => `Réagir avec ${emoji}`,
        whoReacted: 'Qui a réagi',
        // The arguments come in the opposite order to the text. names is one ready-made string, so
        // 'A, B' and 'smile' give "Réaction :smile: par A, B".
        reactedWith: (names, emojiName) => `Réaction :${emojiName}: par ${names}`,
        // Returns both plural forms and leaves the choice to the caller.
        count: ({count}) => ({one: `${count} réaction`, other: `${count} réactions`}),
    },
};
