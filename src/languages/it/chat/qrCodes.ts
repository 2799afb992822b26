/*
 * Italian labels for sharing a QR code or link.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'Condividi codice',
    copy: 'Copia link',
    // Names whose code it is.
    codeOf: ({name}) => `Codice QR di ${name}`,
};
