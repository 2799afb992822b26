/*
 * Labels the sharing of a QR code in Polish.
 */
import type {TranslationTable} from '../../types';

export const qrCodes: TranslationTable['qrCodes'] = {
    shareCode: 'Udostępnij kod',
    copy: 'Kopiuj link',
    codeOf: ({name}) => `Kod QR: ${name}`,
};
