/*
 * Holds the two Polish button texts for building a group chat.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'Dodaj do grupy',
    startGroup: 'Utwórz grupę',
};
