/*
 * Spanish labels for sharing a QR code; codeOf alone builds its text from an argument.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'Compartir código',
    copy: 'Copiar enlace',
    codeOf: ({name}) => `Código QR de ${name}`,
};
