/*
 * Supplies the Polish notice shown to someone barred from writing in a channel.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = 'Uwaga: masz zakaz pisania na tym kanale.';
