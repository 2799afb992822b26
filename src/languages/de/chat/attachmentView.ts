/*
 * Holds the German texts for viewing an attachment, including the password form for a PDF.
 */
import type {TranslationTable} from '../../types';

export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'Passwortgeschütztes PDF',
        infoText: 'Dieses PDF ist mit einem Passwort geschützt.',
        beforeLinkText: 'Bitte',
        linkText: 'gib das Passwort ein',
        afterLinkText: 'und bestätige es.',
    },
    failedToLoad: 'Diese Datei kann nicht angezeigt werden.',
    notFound: 'Vielleicht wurde sie gelöscht, oder du hast keinen Zugriff darauf.',
    notFoundTitle: 'Hier ist nichts',
    passwordIncorrect: 'Falsches Passwort. Bitte versuche es erneut.',
    // Both numbers are printed as given, so page must count from 1: page 2 of 7 reads "2 von 7".
    position: ({page, total}) => `${page} von ${total}`,
    tryAgain: 'Erneut versuchen',
    unknownFilename: 'Unbekannter Dateiname',
};
