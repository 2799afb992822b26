/*
 * Prompt naming three ways to identify a person: name, email or phone.
 */
import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: 'Nome, e-mail ou telefone',
};
