/*
 * Holds the French wording for message threads, including the reply count and last reply time.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: 'De',
    in: 'dans',
    // The time is inserted as received, so it must already be worded in French.
    lastReply: (time) => `Dernière réponse ${time}`,
    replies: 'Réponses',
    // Both forms carry the count: 1 gives "1 réponse" and 3 gives "3 réponses".
    replyCount: ({count}) => ({one: `${count} réponse`, other: `${count} réponses`}),
    thread: 'Fil',
};
