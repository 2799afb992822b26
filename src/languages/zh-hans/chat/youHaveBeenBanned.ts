/*
 * Holds the fixed notice shown to someone who is banned from chatting in a channel.
 */
import type {TranslationTable} from '../../types';

export const youHaveBeenBanned: TranslationTable['youHaveBeenBanned'] = '注意：您已被禁止在此频道聊天。';
