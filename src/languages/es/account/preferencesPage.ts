/*
 * Labels the app preferences in Spanish: sounds, product news by email, notifications and theme.
 * The strings take no values.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: 'Preferencias de la aplicación',
    appSectionSubtitle: 'Haz que la aplicación se vea y hable como a ti te gusta.',
    muteSounds: 'Silenciar sonidos',
    newsletter: 'Novedades del producto por correo',
    notifications: 'Notificaciones',
    theme: 'Tema',
};
