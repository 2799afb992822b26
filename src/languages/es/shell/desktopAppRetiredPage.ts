/*
 * Spanish texts for the page that says the desktop app is retired and sends people to the web or
 * phone.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: 'La aplicación de escritorio se ha retirado',
    body: 'Ledgerra ya no se ofrece como aplicación de escritorio. Úsala en tu navegador o en tu teléfono.',
    goToWeb: 'Ir a la web',
};
