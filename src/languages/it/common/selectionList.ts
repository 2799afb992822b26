/*
 * Gives the Italian prompt for finding a person in a list.
 */
import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: 'Nome, email o numero di telefono',
};
