/*
 * Welcomes users who move over from the Classic app and shows three features. The feature texts
 * contain strong tags, so they must be rendered as HTML; shown as plain text, the tags would be
 * visible.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: 'Boas-vindas ao New Ledgerra!',
    subtitle: 'Tudo o que você conhece do Classic, em um app mais rápido e mais fácil para conversar:',
    confirmText: 'Vamos lá!',
    helpText: 'Ver demonstração de 2 min',
    features: {
        search: '<strong>Pesquisa</strong> que encontra todas as despesas, relatórios e chats',
        dovetta: '<strong>Dovetta</strong>, que responde às suas perguntas a qualquer hora',
        chat: '<strong>Chat</strong> em cada despesa para esclarecer dúvidas rapidamente',
    },
};
