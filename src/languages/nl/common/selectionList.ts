/*
 * Supplies one Dutch label naming the three ways to identify a person.
 */
import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: 'Naam, e-mailadres of telefoonnummer',
};
