/*
 * Brazilian Portuguese errors for a rejected name, each stating the rule broken: special
 * characters, reserved words or separators.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: 'Um nome não pode conter caracteres especiais.',
        containsReservedWord: 'Um nome não pode conter as palavras Ledgerra ou Dovetta.',
        hasInvalidCharacter: 'Um nome não pode conter vírgula nem ponto e vírgula.',
    },
};
