/*
 * Gives the Dutch label that offers the user a test drive.
 */
import type {TranslationTable} from '../../types';

export const emptySearchView: TranslationTable['emptySearchView'] = {
    takeATestDrive: 'Maak een proefrit',
};
