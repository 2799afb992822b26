/*
 * German notice shown to someone banned from chatting in a channel.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = 'Hinweis: Du wurdest vom Chatten in diesem Kanal ausgeschlossen.';
