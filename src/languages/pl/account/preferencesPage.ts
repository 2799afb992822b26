/*
 * Labels the app preferences page in Polish: appearance, sounds, product news by e-mail and
 * notifications.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: 'Preferencje aplikacji',
    appSectionSubtitle: 'Dostosuj wygląd i język aplikacji do siebie.',
    muteSounds: 'Wycisz dźwięki',
    newsletter: 'Nowości o produkcie przez e-mail',
    notifications: 'Powiadomienia',
    theme: 'Motyw',
};
