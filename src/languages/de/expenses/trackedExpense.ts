/*
 * German wording for categorising, sharing or submitting an expense; only the sharing notice is a
 * function, since it names the login that joins the chat.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: 'Kategorisieren',
    share: 'Mit meiner Buchhaltung teilen',
    sharedWith: ({login}) => `${login} tritt diesem Workspace-Chat bei und sieht die Ausgaben darin.`,
    submit: 'Bei jemandem einreichen',
    whoIsYourAccountant: 'Wer macht deine Buchhaltung?',
};
