/*
 * Supplies the Simplified Chinese texts for sharing QR codes.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: '分享二维码',
    copy: '复制链接',
    codeOf: ({name}) => `${name} 的二维码`,
};
