/*
 * Supplies the French explanation beside the mention that alerts everyone in a conversation.
 */
import type {TranslationTable} from '../../types';

export const mentionSuggestions: TranslationTable['mentionSuggestions'] = {
    hereAlternateText: 'Prévenir tout le monde dans cette conversation',
};
