/*
 * Gives the Polish texts for viewing a file attachment, including a PDF password prompt written as
 * one sentence in three pieces, so that its middle piece can be a link.
 */
import type {TranslationTable} from '../../types';

export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'PDF chroniony hasłem',
        infoText: 'Ten plik PDF jest chroniony hasłem.',
        beforeLinkText: 'Aby zobaczyć plik,',
        linkText: 'wprowadź hasło',
        afterLinkText: 'do niego.',
    },
    failedToLoad: 'Nie można wyświetlić tego pliku.',
    notFound: 'Plik mógł zostać usunięty albo nie masz do niego dostępu.',
    notFoundTitle: 'Nie ma go tutaj',
    passwordIncorrect: 'Nieprawidłowe hasło. Spróbuj ponownie.',
    // Page 2 of 5 reads "2 z 5".
    position: ({page, total}) => `${page} z ${total}`,
    tryAgain: 'Spróbuj ponownie',
    unknownFilename: 'Nieznana nazwa pliku',
};
