/*
 * Names the forward and back entries of the history menu in Italian.
 */
import type {TranslationTable} from '../../types';

export const historyMenu: TranslationTable['historyMenu'] = {
    forward: 'Avanti',
    back: 'Indietro',
};
