/*
 * Spanish thread labels; replyCount returns both plural forms and leaves the choice to the caller.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: 'De',
    in: 'en',
    lastReply: (time) => `Última respuesta ${time}`,
    replies: 'Respuestas',
    replyCount: ({count}) => ({one: '1 respuesta', other: `${count} respuestas`}),
    thread: 'Hilo',
};
