/*
 * Contains the fixed French strings for sharing into the app, including the messages for overlong
 * text and a missing file.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Partager dans Ledgerra',
    messageInputLabel: 'Message',
    messageTooLong: 'Ce message est trop long. Veuillez le raccourcir.',
    lostFile: 'Le fichier n’est plus sur cet appareil. Veuillez le partager de nouveau.',
};
