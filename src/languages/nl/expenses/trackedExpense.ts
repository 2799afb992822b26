/*
 * Dutch texts for what can be done with a tracked expense: categorize it, submit it or share it
 * with an accountant.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: 'Categoriseren',
    share: 'Delen met mijn accountant',
    sharedWith: ({login}) => `${login} neemt deel aan deze werkruimtechat en ziet de uitgaven erin.`,
    submit: 'Bij iemand indienen',
    whoIsYourAccountant: 'Wie is je accountant?',
};
