/*
 * Informs desktop users in German that the app has ended and points them to browser or phone.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: 'Die Desktop-App wurde eingestellt',
    body: 'Ledgerra gibt es nicht mehr als Desktop-App. Bitte nutze es im Browser oder auf deinem Telefon.',
    goToWeb: 'Zur Web-App',
};
