/*
 * Holds the German texts for sharing a QR code or its link.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'Code teilen',
    copy: 'Link kopieren',
    codeOf: ({name}) => `QR-Code von ${name}`,
};
