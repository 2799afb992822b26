/*
 * Spanish texts shown while submitted bank account details are under review, with an offer to
 * chat.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Chatear con Dovetta',
    reviewing: 'Estamos revisando tu información',
    reviewingDescription: 'Tardaremos alrededor de un día hábil. Te avisaremos cuando la cuenta bancaria esté lista o si falta algo.',
};
