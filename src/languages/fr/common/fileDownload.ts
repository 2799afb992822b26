/*
 * Reports in French how a download ended. The three groups separate success, a general failure and
 * missing storage permission, each with its own title and message. The success group also has a
 * longer message for a saved QR code.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: 'Téléchargé !',
        message: 'Pièce jointe téléchargée !',
        qrMessage:
            'Vous trouverez une copie de votre code QR dans vos photos ou vos téléchargements. Astuce : ajoutez-le à une présentation pour que votre public le scanne et vous contacte directement.',
    },
    generalError: {
        title: 'Problème de pièce jointe',
        message: 'La pièce jointe ne peut pas être téléchargée.',
    },
    permissionError: {
        title: 'Accès au stockage',
        message: 'Ledgerra ne peut pas enregistrer de pièces jointes sans accès à vos photos. Vous pouvez l’autoriser dans les réglages de votre téléphone.',
    },
};
