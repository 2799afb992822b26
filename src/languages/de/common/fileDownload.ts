/*
 * German texts for the outcomes of a download: success, general failure and missing storage
 * permission. Success has two bodies, because a saved QR code needs to say where the copy went and
 * how to use it.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: 'Heruntergeladen!',
        message: 'Anhang erfolgreich heruntergeladen!',
        qrMessage:
            'Eine Kopie deines QR-Codes findest du in deinen Fotos oder im Download-Ordner. Profi-Tipp: Füge ihn in eine Präsentation ein, damit dein Publikum ihn scannen und sich direkt mit dir vernetzen kann.',
    },
    generalError: {
        title: 'Fehler beim Anhang',
        message: 'Der Anhang kann nicht heruntergeladen werden.',
    },
    permissionError: {
        title: 'Speicherzugriff',
        message: 'Ohne Zugriff auf deine Fotos kann Ledgerra keine Anhänge speichern. Du kannst ihn in den Einstellungen deines Telefons erlauben.',
    },
};
