/*
 * Holds one Italian notice, a plain string that takes no values.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = 'Nota: non puoi più scrivere in questo canale.';
