/*
 * Labels in Spanish the actions for adding to a group and creating one.
 */
import type {TranslationTable} from '../../types';

export const newChatPage: TranslationTable['newChatPage'] = {
    addToGroup: 'Añadir al grupo',
    startGroup: 'Crear grupo',
};
