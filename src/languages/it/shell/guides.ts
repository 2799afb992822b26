/*
 * Holds the Italian label and invitation for sharing a screen.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: 'Condivisione dello schermo',
    screenShareRequest: 'Ledgerra ti invita a una condivisione dello schermo',
};
