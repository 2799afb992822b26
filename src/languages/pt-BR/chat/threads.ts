/*
 * Labels threads in Brazilian Portuguese and returns reply counts in both plural forms.
 */
import type {TranslationTable} from '../../types';

export const threads: TranslationTable['threads'] = {
    from: 'De',
    in: 'em',
    lastReply: (time) => `Última resposta ${time}`,
    replies: 'Respostas',
    replyCount: ({count}) => ({one: `${count} resposta`, other: `${count} respostas`}),
    thread: 'Conversa',
};
