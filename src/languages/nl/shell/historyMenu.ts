/*
 * Holds the two short Dutch labels of a history menu.
 */
import type {TranslationTable} from '../../types';

export const historyMenu: TranslationTable['historyMenu'] = {
    forward: 'Doorsturen',
    back: 'Terug',
};
