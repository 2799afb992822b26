/*
 * Tells the user in Italian how a download ended. Success has a second message for a saved QR
 * code, and failure is split in two, because a refused permission can be put right in the phone's
 * settings.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: 'Scaricato!',
        message: 'Allegato scaricato correttamente!',
        qrMessage:
            'Trovi una copia del tuo codice QR nelle foto o nella cartella dei download. Un consiglio: aggiungila a una presentazione, così il pubblico può scansionarla e mettersi subito in contatto con te.',
    },
    generalError: {
        title: "Errore con l'allegato",
        message: "Non è possibile scaricare l'allegato.",
    },
    permissionError: {
        title: 'Accesso alla memoria',
        message: 'Ledgerra non può salvare allegati senza accedere alle tue foto. Puoi consentirlo nelle impostazioni del telefono.',
    },
};
