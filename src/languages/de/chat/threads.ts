/*
 * Holds the German texts for threads and their replies.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: 'Aus',
    in: 'in',
    lastReply: (time) => `Letzte Antwort ${time}`,
    replies: 'Antworten',
    // The singular is fixed text, so the count is printed only in the plural form.
    replyCount: ({count}) => ({one: '1 Antwort', other: `${count} Antworten`}),
    thread: 'Thread',
};
