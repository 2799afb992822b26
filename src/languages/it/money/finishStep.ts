/*
 * Gives the Italian wording for the wait while submitted details are examined, estimated at about
 * one working day.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Chatta con Dovetta',
    reviewing: 'Stiamo esaminando le tue informazioni',
    reviewingDescription: 'Ci vuole circa un giorno lavorativo. Ti avviseremo quando il conto bancario sarà pronto, o se manca qualcosa.',
};
