/*
 * Supplies the Italian texts for threads and their reply counts.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: 'Da',
    in: 'in',
    lastReply: (time) => `Ultima risposta ${time}`,
    replies: 'Risposte',
    // The singular has its number written in, so it fits a count of 1 only; a count of 4 uses
    // other and gives "4 risposte".
    replyCount: ({count}) => ({one: '1 risposta', other: `${count} risposte`}),
    thread: 'Thread',
};
