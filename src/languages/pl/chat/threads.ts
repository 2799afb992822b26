/*
 * Labels message threads and their replies in Polish.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: 'Z',
    in: 'w',
    lastReply: (time) => `Ostatnia odpowiedź ${time}`,
    replies: 'Odpowiedzi',
    // Two forms suffice, since "odpowiedzi" is correct after both 2 and 5.
    replyCount: ({count}) => ({one: '1 odpowiedź', other: `${count} odpowiedzi`}),
    thread: 'Wątek',
};
