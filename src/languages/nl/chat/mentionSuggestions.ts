/*
 * Explains a mention that notifies everybody in the conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'Iedereen in dit gesprek een melding sturen',
};
