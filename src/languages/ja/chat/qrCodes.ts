/*
 * Supplies the Japanese texts for sharing a QR code.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'コードを共有',
    copy: 'リンクをコピー',
    // Builds the code's title from the owner's name.
    codeOf: ({name}) => `${name} の QR コード`,
};
