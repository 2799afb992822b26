/*
 * Labels a screen share and the invitation to one in German.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: 'Bildschirmfreigabe',
    screenShareRequest: 'Ledgerra lädt dich zu einer Bildschirmfreigabe ein',
};
