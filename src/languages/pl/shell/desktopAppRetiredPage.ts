/*
 * Supplies the Polish text saying the desktop app is retired and pointing to the browser or phone
 * instead.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: 'Aplikacja na komputer została wycofana',
    body: 'Ledgerra nie jest już dostępna jako aplikacja na komputer. Używaj jej w przeglądarce lub na telefonie.',
    goToWeb: 'Przejdź do wersji internetowej',
};
