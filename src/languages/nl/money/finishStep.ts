/*
 * Dutch wording for the time when submitted bank account details are under review, with an offer
 * to chat.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Chatten met Dovetta',
    reviewing: 'We controleren je gegevens',
    reviewingDescription: 'Dit duurt ongeveer één werkdag. We laten het je weten als de bankrekening klaar is of als er iets ontbreekt.',
};
