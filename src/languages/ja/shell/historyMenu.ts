/*
 * Labels the forward and back steps through the history.
 */
import type {TranslationTable} from '../../types';

export const historyMenu: TranslationTable['historyMenu'] = {
    forward: '進む',
    back: '戻る',
};
