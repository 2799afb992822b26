/*
 * French texts for the preferences of the app: sounds, product news by email, notifications and
 * theme.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: 'Préférences de l’application',
    appSectionSubtitle: 'Réglez l’apparence et la langue de l’application à votre goût.',
    muteSounds: 'Couper les sons',
    newsletter: 'Nouveautés du produit par e-mail',
    notifications: 'Notifications',
    theme: 'Thème',
};
