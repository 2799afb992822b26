/*
 * Tells the user in Polish that a page is missing and offers the inbox instead.
 */
import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: 'Przejdź do skrzynki odbiorczej',
    subtitle: 'Strona mogła zostać przeniesiona lub usunięta albo nie masz już do niej dostępu.',
    title: 'Nie możemy znaleźć tej strony',
};
