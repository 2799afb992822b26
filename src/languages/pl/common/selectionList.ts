/*
 * Names in Polish what a people search accepts.
 */
import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: 'Imię i nazwisko, e-mail lub numer telefonu',
};
