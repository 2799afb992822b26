/*
 * Supplies the French wording for viewing attachments, including locked PDFs and files that can't
 * be shown.
 */
import type {TranslationTable} from '../../types';

/**
 * The three link texts form one sentence, "Veuillez saisir le mot de passe pour l’afficher.", and
 * have no spaces at their edges.
 */
export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'PDF protégé par un mot de passe',
        infoText: 'Ce PDF est protégé par un mot de passe.',
        beforeLinkText: 'Veuillez',
        linkText: 'saisir le mot de passe',
        afterLinkText: 'pour l’afficher.',
    },
    failedToLoad: 'Ce fichier ne peut pas être affiché.',
    notFound: 'Il a peut-être été supprimé, ou vous n’y avez pas accès.',
    notFoundTitle: 'Il n’est pas là',
    passwordIncorrect: 'Mot de passe incorrect. Veuillez réessayer.',
    // Page 2 of 7 gives "2 sur 7"; page must count from 1.
    position: ({page, total}) => `${page} sur ${total}`,
    tryAgain: 'Réessayer',
    unknownFilename: 'Nom de fichier inconnu',
};
