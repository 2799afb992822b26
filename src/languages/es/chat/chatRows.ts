/*
 * Labels chat rows in Spanish: edited and pending marks, invitation answers, receipt errors and
 * reactions.
 */
import type {TranslationTable} from '../../types';

export const chatRows: TranslationTable['chatRows'] = {
    edited: 'editado',
    waitingToBeSent: 'pendiente de envío',
    waitingToBeDeleted: 'pendiente de eliminación',
    openProfile: (name) => `Perfil de ${name}`,
    answers: {
        invite: 'Invitar',
        inviteToChat: 'Invitar solo al chat',
        inviteToSubmit: 'Invitar a enviar gastos',
        doNothing: 'No hacer nada',
        createRoom: 'Crear la sala',
        accept: 'Aceptar',
        decline: 'Rechazar',
        nothingForNow: 'Nada por ahora',
    },
    dismissReceiptError: 'Descartar error',
    dismissReceiptErrorPrompt: 'El recibo no se ha subido. Si descartas este error, se eliminará para siempre.',
    reactions: {
        add: 'Añadir reacción',
        reactWith: (emoji) => `Reaccionar con ${emoji}`,
        whoReacted: 'Quién ha reaccionado',
        // The sentence reverses the argument order: ('Ana', 'heart') gives 'Reacción con :heart:
        // de Ana'.
        reactedWith: (names, emojiName) => `Reacción con :${emojiName}: de ${names}`,
        // Returns both plural forms for the consumer to choose from. A count of 3 gives '3
        // reacciones' under other, while one is fixed text.
        count: ({count}) => ({one: '1 reacción', other: `${count} reacciones`}),
    },
};
