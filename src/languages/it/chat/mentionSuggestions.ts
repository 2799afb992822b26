/*
 * Italian description of a mention that notifies everyone in the conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'Avvisa tutti in questa conversazione',
};
