/*
 * German prompt naming what a person can be searched by.
 */
import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: 'Name, E-Mail oder Telefonnummer',
};
