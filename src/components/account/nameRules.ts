import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {doesContainReservedWord, isValidDisplayName, isValidLegalName} from '@/libs/text/ValidationUtils';

const checkLength = (name: string, limit: number, translate: Translate) =>
    name.length > limit ? translate('common.error.characterLimitExceedCounter', name.length, limit) : undefined;

/** What is wrong with a part of the name by which everybody knows somebody. */
export function getDisplayNameError(name: string, translate: Translate): string | undefined {
    if (!isValidDisplayName(name)) {
        return translate('personalDetails.error.hasInvalidCharacter');
    }
    if (doesContainReservedWord(name, CONST.DISPLAY_NAME.RESERVED_NAMES)) {
        return translate('personalDetails.error.containsReservedWord');
    }
    return checkLength(name, CONST.DISPLAY_NAME.MAX_LENGTH, translate);
}

/** What is wrong with a part of the name in somebody's papers. */
export function getLegalNameError(name: string, translate: Translate): string | undefined {
    if (!name) {
        return translate('common.error.fieldRequired');
    }
    return isValidLegalName(name) ? checkLength(name, CONST.LEGAL_NAME.MAX_LENGTH, translate) : translate('privatePersonalDetails.error.hasInvalidCharacter');
}
