/*
 * Supplies two French button texts for starting a group chat.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'Ajouter au groupe',
    startGroup: 'Créer le groupe',
};
