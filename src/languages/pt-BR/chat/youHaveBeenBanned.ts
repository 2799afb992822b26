/*
 * Holds a single Brazilian Portuguese notice, as a plain string.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = 'Nota: você foi banido do chat neste canal.';
