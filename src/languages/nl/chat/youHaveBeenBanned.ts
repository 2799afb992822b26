/*
 * The Dutch notice that someone may no longer chat in a channel.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = 'Let op: je mag niet meer chatten in dit kanaal.';
