/*
 * Holds the Polish texts for deciding which of several possibly identical expenses to keep. The
 * questions are nested by the field they ask about. The two confirmations promise different
 * outcomes and must not be swapped: confirmMerge says the duplicates are deleted, confirmResolve
 * that they are put on hold for the submitter to delete.
 */
import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: 'To może być ten sam zakup. Zachowaj jeden z wydatków lub wszystkie, jeśli się różnią.',
    someAreSettled: 'To może być ten sam zakup. Wydatków już zatwierdzonych lub opłaconych nie można zmienić.',
    keepAll: 'Zachowaj wszystkie',
    questions: {
        merchant: 'Którego sprzedawcę chcesz zachować?',
        category: 'Którą kategorię chcesz zachować?',
        tag: 'Który tag chcesz zachować?',
        description: 'Który opis chcesz zachować?',
        taxCode: 'Którą stawkę podatku chcesz zachować?',
        billable: 'Czy ten wydatek jest do refakturowania?',
        reimbursable: 'Czy ten wydatek podlega zwrotowi?',
    },
    confirmMerge: 'Ten wydatek zostanie zachowany, a jego duplikaty usunięte.',
    confirmResolve: 'Ten wydatek zostanie zachowany. Jego duplikaty zostaną wstrzymane, aby osoba przesyłająca mogła je usunąć.',
};
