/*
 * Texts for sharing a QR code, one of which names its owner.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'Code delen',
    copy: 'Link kopiëren',
    codeOf: ({name}) => `QR-code van ${name}`,
};
