/*
 * Words the choices for a tracked expense in Polish; the "go" in several of them refers to that
 * expense.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: 'Skategoryzuj go',
    share: 'Udostępnij go mojemu księgowemu',
    // The login opens the sentence exactly as it was passed in.
    sharedWith: ({login}) => `${login} dołączy do tego czatu przestrzeni roboczej i zobaczy zawarte w nim wydatki.`,
    submit: 'Prześlij go komuś',
    whoIsYourAccountant: 'Kto prowadzi Twoją księgowość?',
};
