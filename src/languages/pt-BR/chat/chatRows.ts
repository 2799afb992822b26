/*
 * Supplies the Brazilian Portuguese wording for messages in a chat: their state, the answers
 * offered below them, failed receipts and reactions.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: 'editado',
    waitingToBeSent: 'aguardando envio',
    waitingToBeDeleted: 'aguardando exclusão',
    openProfile: (name) => `Perfil de ${name}`,
    answers: {
        invite: 'Convidar',
        inviteToChat: 'Convidar só para o chat',
        inviteToSubmit: 'Convidar para enviar despesas',
        doNothing: 'Não fazer nada',
        createRoom: 'Criar a sala',
        accept: 'Aceitar',
        decline: 'Recusar',
        nothingForNow: 'Nada por enquanto',
    },
    dismissReceiptError: 'Dispensar erro',
    dismissReceiptErrorPrompt: 'O recibo não foi enviado. Se você dispensar este erro, ele será removido de vez.',
    reactions: {
        add: 'Adicionar reação',
        reactWith: (emoji) => `Reagir com ${emoji}`,
        whoReacted: 'Quem reagiu',
        // The colons are added here, so pass the emoji's name without them: "Ana" and "tada" give
        // "Reação :tada: de Ana".
        reactedWith: (names, emojiName) => `Reação :${emojiName}: de ${names}`,
        // Both plural forms are returned, and the caller picks one by the count.
        count: ({count}) => ({one: `${count} reação`, other: `${count} reações`}),
    },
};
