/*
 * Supplies the Polish labels for moving back and forward through history.
 */
import type {TranslationTable} from '../../types';

export const historyMenu: TranslationTable['historyMenu'] = {
    forward: 'Przekaż dalej',
    back: 'Wstecz',
};
