/*
 * Explains in Spanish that a mention notifies everyone in the conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'Avisar a todos en esta conversación',
};
