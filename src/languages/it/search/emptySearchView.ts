/*
 * Gives the empty search view its Italian label for the test drive.
 */
import type {TranslationTable} from '../../types';

export const emptySearchView: TranslationTable['emptySearchView'] = {
    takeATestDrive: 'Fai un giro di prova',
};
