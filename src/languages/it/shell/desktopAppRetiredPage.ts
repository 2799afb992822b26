/*
 * Tells people in Italian that the desktop app has ended and points them to the web.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: "L'app desktop non è più disponibile",
    body: 'Ledgerra non esiste più come app desktop. Usalo nel browser o sul telefono.',
    goToWeb: 'Vai al web',
};
