/*
 * Italian texts for viewing attachments, including password-protected PDFs and files that can't be
 * shown. The password prompt is split in three, so that its middle part can be a link.
 */
import type {TranslationTable} from '../../types';

export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'PDF protetto da password',
        infoText: 'Questo PDF è protetto da password.',
        beforeLinkText: 'Per favore,',
        linkText: 'inserisci la password',
        afterLinkText: 'per vederlo.',
    },
    failedToLoad: 'Non è possibile mostrare questo file.',
    notFound: 'Forse è stato eliminato, o non hai accesso.',
    notFoundTitle: "Qui non c'è",
    passwordIncorrect: 'Password errata. Riprova.',
    // Reads "2 di 5" for page 2 of 5, so page counts from one.
    position: ({page, total}) => `${page} di ${total}`,
    tryAgain: 'Riprova',
    unknownFilename: 'Nome del file sconosciuto',
};
