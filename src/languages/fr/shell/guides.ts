/*
 * Supplies the French texts of a screen sharing invitation.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: 'Partage d’écran',
    screenShareRequest: 'Ledgerra vous invite à un partage d’écran',
};
