/*
 * Supplies the French notice that the desktop app has ended, pointing users to the browser or
 * phone.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: 'L’application de bureau n’existe plus',
    body: 'Ledgerra n’est plus proposé comme application de bureau. Utilisez-le dans votre navigateur ou sur votre téléphone.',
    goToWeb: 'Ouvrir la version Web',
};
