/*
 * Holds the Dutch title and message for three outcomes of downloading an attachment: success, a
 * general failure and missing storage permission. Success has a second message, used for a saved
 * QR code.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: 'Gedownload!',
        message: 'Bijlage gedownload!',
        qrMessage:
            "Je vindt een kopie van je QR-code bij je foto's of downloads. Tip: zet de code in een presentatie, dan kan je publiek hem scannen en direct contact met je leggen.",
    },
    generalError: {
        title: 'Fout met bijlage',
        message: 'Bijlage kan niet worden gedownload',
    },
    permissionError: {
        title: 'Toegang tot opslag',
        message: 'Ledgerra kan bijlagen niet opslaan zonder toegang tot opslag. Tik op Instellingen om de machtigingen bij te werken.',
    },
};
