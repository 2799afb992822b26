/*
 * Holds the German button labels for building a group chat.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'Zur Gruppe hinzufügen',
    startGroup: 'Gruppe starten',
};
