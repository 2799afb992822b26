/*
 * Holds the German explanation for the mention that notifies a whole conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'Alle in dieser Unterhaltung benachrichtigen',
};
