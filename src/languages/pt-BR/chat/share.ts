/*
 * Gives the Brazilian Portuguese text for sharing into the app, including its two error messages.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Compartilhar no Ledgerra',
    messageInputLabel: 'Mensagem',
    messageTooLong: 'Esta mensagem é muito longa. Encurte-a.',
    lostFile: 'O arquivo não está mais neste dispositivo. Compartilhe-o novamente.',
};
