/*
 * Brazilian Portuguese labels for the preferences page, covering sounds, product emails,
 * notifications and theme as fixed strings.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: 'Preferências do app',
    appSectionSubtitle: 'Deixe o app com a aparência e o idioma de que você gosta.',
    muteSounds: 'Silenciar sons',
    newsletter: 'Novidades do produto por e-mail',
    notifications: 'Notificações',
    theme: 'Tema',
};
