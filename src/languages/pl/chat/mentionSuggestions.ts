/*
 * Describes in Polish the mention that notifies everyone in the conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'Powiadom wszystkich w tej rozmowie',
};
