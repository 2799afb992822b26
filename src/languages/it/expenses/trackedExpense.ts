/*
 * Italian options for what to do with a tracked expense, including sharing it with an accountant.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: 'Assegna una categoria',
    share: 'Condividi con il mio commercialista',
    // States the effect of sharing before it happens, with login opening the sentence.
    sharedWith: ({login}) => `${login} entrerà in questa chat del workspace e ne vedrà le spese.`,
    submit: 'Invia a qualcuno',
    whoIsYourAccountant: 'Chi è il tuo commercialista?',
};
