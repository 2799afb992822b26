/*
 * Supplies the Simplified Chinese errors for names that hold characters or words not allowed.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: '姓名不能包含特殊字符。',
        containsReservedWord: '姓名不能包含 Ledgerra 或 Dovetta。',
        hasInvalidCharacter: '姓名不能包含逗号或分号。',
    },
};
