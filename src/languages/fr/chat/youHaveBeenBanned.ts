/*
 * Holds the French notice telling someone they can no longer write in the channel.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = 'Remarque : vous n’avez plus le droit d’écrire dans ce canal.';
