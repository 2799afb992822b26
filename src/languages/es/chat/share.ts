/*
 * Fixed Spanish texts for sharing into the app, including an overlong message and a lost file.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Compartir en Ledgerra',
    messageInputLabel: 'Mensaje',
    messageTooLong: 'Este mensaje es demasiado largo. Acórtalo.',
    lostFile: 'El archivo ya no está en este dispositivo. Vuelve a compartirlo.',
};
