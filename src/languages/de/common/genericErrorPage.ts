/*
 * German texts for the crash page. Some body entries are sentence pieces: the mobile text runs on
 * into the web text, and the last one stops before the contact it refers to.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: 'Etwas ist schiefgelaufen!',
    body: {
        helpTextMobile: 'Bitte schließen Sie die App und öffnen Sie sie erneut, oder wechseln Sie zu',
        helpTextWeb: 'Web.',
        helpTextBrowser: 'Bitte lade die Seite neu, um es erneut zu versuchen.',
        helpTextDovetta: 'Wenn das Problem weiterhin besteht, wende dich an',
    },
    refresh: 'Neu laden',
};
