/*
 * Supplies the Simplified Chinese hint for mentioning everyone in a conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: '通知此对话中的所有人',
};
