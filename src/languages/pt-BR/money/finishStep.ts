/*
 * Tells the user that the details are under review and how long that takes.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Conversar com Dovetta',
    reviewing: 'Estamos analisando suas informações',
    reviewingDescription: 'Isso leva cerca de um dia útil. Avisaremos quando a conta bancária estiver pronta ou se faltar algo.',
};
