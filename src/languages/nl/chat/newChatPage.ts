/*
 * Two fixed labels, for adding someone to a group and for starting one.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'Aan groep toevoegen',
    startGroup: 'Groep starten',
};
