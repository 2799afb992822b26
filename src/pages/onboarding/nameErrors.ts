/*
 * Checks a first and last name and returns translated messages keyed by field, leaving the object
 * without entries when nothing is wrong. Each name passes through an ordered check that yields one
 * message at most, while the test for reserved words is made separately.
 */
import {CONST} from '@/CONST';
import {hasURL} from '@/common/hasURL';
import type {Translate} from '@/languages';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {doesContainReservedWord, isValidDisplayName} from '@/libs/text/ValidationUtils';

type Names = {firstName: string; lastName: string};

const {MAX_LENGTH, RESERVED_NAMES} = CONST.DISPLAY_NAME;

/**
 * The first failing check wins: URL, then invalid characters, then length. A name of exactly
 * MAX_LENGTH characters passes; one more fails.
 */
function findSlip(name: string, translate: Translate): string | undefined {
    if (hasURL(name)) {
        return translate('personalDetails.error.cannotContainSpecialCharacters');
    }
    if (!isValidDisplayName(name)) {
        return translate('personalDetails.error.hasInvalidCharacter');
    }
    return name.length > MAX_LENGTH ? translate('common.error.characterLimitExceedCounter', name.length, MAX_LENGTH) : undefined;
}

export function getNameErrors({firstName = '', lastName = ''}: Partial<Names>, translate: Translate): Partial<Names> {
    const errors: Partial<Names> = {};
    // Only the first name is required; a missing last name becomes an empty string and gets no
    // such message.
    if (!firstName.replace(CONST.REGEX.ANY_SPACE, '')) {
        addErrorMessage(errors, 'firstName', translate('onboarding.error.requiredFirstName'));
    }
    for (const [inputID, name] of Object.entries({firstName, lastName}) as Array<[keyof Names, string]>) {
        addErrorMessage(errors, inputID, findSlip(name, translate));
        // Tested outside findSlip, so a reserved word is reported even for a name that has already
        // failed there.
        if (doesContainReservedWord(name, RESERVED_NAMES)) {
            addErrorMessage(errors, inputID, translate('personalDetails.error.containsReservedWord'));
        }
    }
    return errors;
}
