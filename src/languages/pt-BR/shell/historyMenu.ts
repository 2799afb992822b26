/*
 * Holds the two Brazilian Portuguese labels of the history menu.
 */
import type {TranslationTable} from '../../types';

export const historyMenu: TranslationTable['historyMenu'] = {
    forward: 'Encaminhar',
    back: 'Voltar',
};
