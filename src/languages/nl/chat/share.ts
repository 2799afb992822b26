/*
 * Dutch texts for sharing content into the app, including the errors for an overlong message and a
 * file that has gone from the device.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Delen met Ledgerra',
    messageInputLabel: 'Bericht',
    messageTooLong: 'Dit bericht is te lang. Maak het korter.',
    lostFile: 'Het bestand staat niet meer op dit apparaat. Deel het opnieuw.',
};
