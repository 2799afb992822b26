/*
 * Holds fixed Italian texts for sharing content into the app, including two error messages.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Condividi su Ledgerra',
    messageInputLabel: 'Messaggio',
    messageTooLong: 'Questo messaggio è troppo lungo. Accorcialo.',
    lostFile: 'Il file non è più su questo dispositivo. Condividilo di nuovo.',
};
