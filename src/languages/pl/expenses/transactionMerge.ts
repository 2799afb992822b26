/*
 * Supplies the Polish texts for merging two expenses, grouped by page: choosing the other expense,
 * the receipt, the differing details, and confirming. The last page warns that the merge cannot be
 * undone.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: 'Scal wydatki',
        // An empty merchant evaluates to an empty string, so the sentence closes after the amount;
        // "Kino" adds " (Kino)" before the full stop.
        intro: ({amount, merchant}) => `Wybierz wydatek, który chcesz scalić z ${amount}${merchant && ` (${merchant})`}.`,
        chooseOne: 'Wybierz wydatek.',
        emptyTitle: 'Nie ma z czym scalić',
        emptySubtitle: 'Żadnego innego wydatku nie można scalić z tym.',
    },
    receiptPage: {
        header: 'Wybierz paragon',
        intro: 'Wybierz paragon, który chcesz zachować.',
        chooseOne: 'Wybierz paragon.',
    },
    detailsPage: {
        header: 'Wybierz szczegóły',
        intro: 'Tu te dwa wydatki się różnią. Wybierz, co chcesz zachować.',
        chooseOne: 'Wybierz jedną z opcji.',
        chooseAll: 'Dokonaj wyboru w każdym polu.',
    },
    confirmationPage: {
        header: 'Potwierdź szczegóły',
        intro: 'Dwa wydatki połączą się w ten jeden. Tego nie można cofnąć.',
    },
};
