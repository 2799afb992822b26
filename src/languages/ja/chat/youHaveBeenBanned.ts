/*
 * Supplies the Japanese notice telling a user they are banned from chatting in a channel.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = '注：あなたはこのチャンネルでのチャットを禁止されています。';
