/*
 * Provides the German labels for the preferences page, covering sounds, product news,
 * notifications and design.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: 'App-Einstellungen',
    appSectionSubtitle: 'Stell ein, wie die App aussieht und welche Sprache sie spricht.',
    muteSounds: 'Töne stummschalten',
    newsletter: 'Produktneuigkeiten per E-Mail',
    notifications: 'Benachrichtigungen',
    theme: 'Design',
};
