/*
 * Dutch labels for message threads and their reply counts.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: 'Uit',
    in: 'in',
    lastReply: (time) => `Laatste antwoord ${time}`,
    replies: 'Antwoorden',
    // The singular has its number written out, so count is only used in the other form: 3 gives "3
    // antwoorden".
    replyCount: ({count}) => ({one: '1 antwoord', other: `${count} antwoorden`}),
    thread: 'Thread',
};
