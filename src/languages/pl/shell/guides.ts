/*
 * Supplies the Polish text for a request to share the screen.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: 'Udostępnianie ekranu',
    screenShareRequest: 'Ledgerra zaprasza Cię do udostępnienia ekranu',
};
