/*
 * Spanish texts that welcome a member who comes from the Classic application. The feature lines
 * contain `<strong>` tags, so they must be rendered as markup; shown as plain text, the tags would
 * be visible.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: '¡Te damos la bienvenida a New Ledgerra!',
    subtitle: 'Todo lo que conoces de Classic, en una aplicación más rápida y en la que es más fácil hablar:',
    confirmText: '¡Vamos!',
    helpText: 'Ver una demo de 2 minutos',
    features: {
        search: '<strong>Búsqueda</strong> que encuentra todos los gastos, informes y chats',
        dovetta: '<strong>Dovetta</strong>, que responde a tus preguntas a cualquier hora',
        chat: '<strong>Chat</strong> en cada gasto para aclarar dudas rápidamente',
    },
};
