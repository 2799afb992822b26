/*
 * Texts for viewing attachments, including a PDF that needs a password. The password prompt is one
 * sentence cut into `beforeLinkText`, `linkText` and `afterLinkText`; the pieces hold no outer
 * spaces, so whoever joins them must add these.
 */
import type {TranslationTable} from '../../types';

export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'Pdf met wachtwoord',
        infoText: 'Deze pdf is beveiligd met een wachtwoord.',
        beforeLinkText: 'Voer',
        linkText: 'het wachtwoord in',
        afterLinkText: 'om de pdf te bekijken.',
    },
    failedToLoad: 'Dit bestand kan niet worden getoond.',
    notFound: 'Misschien is het verwijderd, of heb je er geen toegang toe.',
    notFoundTitle: 'Het staat hier niet',
    passwordIncorrect: 'Onjuist wachtwoord. Probeer het opnieuw.',
    // Prints `page` unchanged, so it must count from one: 2 and 5 give "2 van 5".
    position: ({page, total}) => `${page} van ${total}`,
    tryAgain: 'Opnieuw proberen',
    unknownFilename: 'Onbekende bestandsnaam',
};
