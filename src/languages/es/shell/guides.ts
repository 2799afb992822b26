/*
 * Spanish texts for starting screen sharing and for being invited to it.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: 'Compartir pantalla',
    screenShareRequest: 'Ledgerra te invita a compartir la pantalla',
};
