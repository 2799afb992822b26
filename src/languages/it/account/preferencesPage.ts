/*
 * Holds the Italian labels for the app preferences: sounds, notifications, product news by email,
 * theme and language.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: "Preferenze dell'app",
    appSectionSubtitle: "Scegli l'aspetto e la lingua che preferisci.",
    muteSounds: 'Disattiva suoni',
    newsletter: 'Novità sul prodotto via email',
    notifications: 'Notifiche',
    theme: 'Tema',
};
