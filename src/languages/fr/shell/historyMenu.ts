/*
 * Supplies the French labels for going forward and back.
 */
import type {TranslationTable} from '../../types';

export const historyMenu: TranslationTable['historyMenu'] = {
    forward: 'Suivant',
    back: 'Précédent',
};
