/*
 * Gives the German label for trying the app from an empty search.
 */
import type {TranslationTable} from '../../types';

export const emptySearchView: TranslationTable['emptySearchView'] = {
    takeATestDrive: 'Ausprobieren',
};
