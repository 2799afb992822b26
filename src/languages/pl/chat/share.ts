/*
 * Provides the Polish texts for sharing into the app, including the errors for an overlong message
 * and a lost file.
 */
import type {TranslationTable} from '../../types';

export const share: TranslationTable['share'] = {
    shareToLedgerra: 'Udostępnij w Ledgerra',
    messageInputLabel: 'Wiadomość',
    messageTooLong: 'Ta wiadomość jest za długa. Skróć ją.',
    lostFile: 'Tego pliku nie ma już na tym urządzeniu. Udostępnij go ponownie.',
};
