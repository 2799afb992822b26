/*
 * Simplified Chinese labels for moving back and forward through history.
 */
import type {TranslationTable} from '../../types';

export const historyMenu: TranslationTable['historyMenu'] = {
    forward: '转发',
    back: '返回',
};
