/*
 * Supplies the Spanish text for viewing attachments, including PDFs with a password and files that
 * cannot be shown.
 */
import type {TranslationTable} from '../../types';

/**
 * The three link pieces form one sentence but hold no outer spaces, so whoever joins them must add
 * the spaces.
 */
export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'PDF protegido con contraseña',
        infoText: 'Este PDF está protegido con contraseña.',
        beforeLinkText: 'Por favor,',
        linkText: 'introduce la contraseña',
        afterLinkText: 'para verlo.',
    },
    failedToLoad: 'No se puede mostrar este archivo.',
    notFound: 'Puede que se haya eliminado o que no tengas acceso.',
    notFoundTitle: 'No está aquí',
    passwordIncorrect: 'Contraseña incorrecta. Inténtalo de nuevo.',
    position: ({page, total}) => `${page} de ${total}`,
    tryAgain: 'Reintentar',
    unknownFilename: 'Nombre de archivo desconocido',
};
