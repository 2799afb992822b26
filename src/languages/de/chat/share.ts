/*
 * Holds the German texts for sharing content into the app, including errors for an overlong
 * message and a vanished file.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Mit Ledgerra teilen',
    messageInputLabel: 'Nachricht',
    messageTooLong: 'Diese Nachricht ist zu lang. Bitte kürze sie.',
    lostFile: 'Die Datei ist nicht mehr auf diesem Gerät. Bitte teile sie erneut.',
};
