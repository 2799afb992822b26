/*
 * Words the Polish error screen. The body is kept in pieces, and the one ending in "z" needs a
 * contact placed after it to complete the sentence.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: 'Ups, coś poszło nie tak!',
    body: {
        helpTextMobile: 'Zamknij i ponownie otwórz aplikację lub przełącz się na',
        helpTextWeb: 'strona internetowa.',
        helpTextBrowser: 'Odśwież stronę, aby spróbować ponownie.',
        helpTextDovetta: 'Jeśli problem będzie się powtarzał, skontaktuj się z',
    },
    refresh: 'Odśwież',
};
