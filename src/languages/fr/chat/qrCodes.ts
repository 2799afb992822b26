/*
 * Supplies the French wording for sharing a QR code.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'Partager le code',
    copy: 'Copier le lien',
    // The name is inserted unchanged.
    codeOf: ({name}) => `Code QR de ${name}`,
};
