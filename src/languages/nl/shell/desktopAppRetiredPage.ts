/*
 * Dutch notice that the desktop app has ended, pointing users to the browser or their phone.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: 'De desktop-app is gestopt',
    body: 'Ledgerra is er niet meer als desktop-app. Gebruik Ledgerra in je browser of op je telefoon.',
    goToWeb: 'Naar de webversie',
};
