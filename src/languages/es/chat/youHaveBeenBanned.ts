/*
 * Exports a single fixed Spanish notice rather than a table of entries.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = 'Nota: Se te ha prohibido chatear en este canal.';
