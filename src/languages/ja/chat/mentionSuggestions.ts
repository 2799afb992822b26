/*
 * Supplies the Japanese hint for notifying everyone in a conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'この会話の全員に通知',
};
