/*
 * Supplies the Dutch labels for the app preferences, such as sounds, notifications, product news
 * and theme.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: 'App-voorkeuren',
    appSectionSubtitle: 'Laat de app eruitzien en praten zoals jij dat wilt.',
    muteSounds: 'Geluiden dempen',
    newsletter: 'Productnieuws per e-mail',
    notifications: 'Meldingen',
    theme: 'Thema',
};
