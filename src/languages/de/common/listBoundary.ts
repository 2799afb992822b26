/*
 * German texts for when loading further messages in a list fails.
 */
import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: 'Beim Laden weiterer Nachrichten ist ein Fehler aufgetreten.',
    tryAgain: 'Erneut versuchen',
};
