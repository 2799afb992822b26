/*
 * Supplies the Brazilian Portuguese wording for sharing a QR code.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'Compartilhar código',
    copy: 'Copiar link',
    codeOf: ({name}) => `Código QR de ${name}`,
};
