/*
 * Supplies the Japanese messages for rejected names, split by cause: special characters, reserved
 * words, or commas and semicolons.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: '名前に特殊文字は使用できません。',
        containsReservedWord: '名前に Ledgerra や Dovetta という語は使用できません。',
        hasInvalidCharacter: '名前にコンマやセミコロンは使用できません。',
    },
};
