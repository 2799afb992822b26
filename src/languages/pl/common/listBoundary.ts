/*
 * Offers a Polish retry when loading further messages fails.
 */
import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: 'Wystąpił błąd podczas ładowania kolejnych wiadomości.',
    tryAgain: 'Spróbuj ponownie',
};
