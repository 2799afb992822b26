/*
 * Supplies the Brazilian Portuguese labels for starting a group chat.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'Adicionar ao grupo',
    startGroup: 'Criar grupo',
};
