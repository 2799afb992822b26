/*
 * Italian button texts for starting a group or adding to one.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'Aggiungi al gruppo',
    startGroup: 'Crea gruppo',
};
