/*
 * Supplies the Brazilian Portuguese hint for notifying everyone in a conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'Notificar todos nesta conversa',
};
