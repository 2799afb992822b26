/*
 * Holds the validation of the reusable steps as functions from form values to errors keyed by
 * input ID. Each validator starts with the required-field errors and then adds format errors for
 * its own inputs. The address, date and registration rules skip empty text, so a missing answer
 * keeps its required message. The texts come from the translate function that is passed in, which
 * keeps the rules free of hooks.
 */
import {CONST} from '@/CONST';
import type {FormInputErrors} from '@/components/kit/forms/Form';
import type {Translate} from '@/languages';
import {hasStates} from '@/libs/text/addresses';
import {
    doesContainReservedWord,
    getAgeRequirementError,
    getFieldRequiredErrors,
    isRequiredFulfilled,
    isValidAddress,
    isValidDate,
    isValidLegalName,
    isValidZipCode,
    isValidZipCodeInternational,
    MAXIMUM_AGE,
    MINIMUM_AGE,
} from '@/libs/text/ValidationUtils';
import {isValidRegistrationNumber} from '@/libs/text/ValidationUtils/businessNumbers';

type Values = Readonly<Record<string, unknown>>;

/** Whatever else the form holds, the inputs of these steps are texts. */
const getText = (values: Values, inputID: string): string => {
    // Anything that is not a string, including an absent value, counts as empty here.
    const value = values[inputID];
    return typeof value === 'string' ? value : '';
};

const {MAX_LENGTH} = CONST.LEGAL_NAME;

/**
 * Returns the first broken rule, so the order decides which message is seen. Am4ra gets as far as
 * the character rule and stops there; its length is not looked at.
 */
function getNameError(name: string, translate: Translate): string | undefined {
    if (doesContainReservedWord(name, CONST.DISPLAY_NAME.RESERVED_NAMES)) {
        return translate('personalDetails.error.containsReservedWord');
    }
    if (!isRequiredFulfilled(name)) {
        return translate('common.error.fieldRequired');
    }
    if (!isValidLegalName(name)) {
        return translate('privatePersonalDetails.error.hasInvalidCharacter');
    }
    // The limit itself is allowed. The message gets both numbers, the actual length and the
    // maximum.
    return name.length > MAX_LENGTH ? translate('common.error.characterLimitExceedCounter', name.length, MAX_LENGTH) : undefined;
}

/**
 * Names are required even if stepFields does not list them, because getNameError reports an empty
 * name by itself.
 */
export function validateFullName(values: Values, stepFields: readonly string[], nameInputIDs: readonly string[], translate: Translate): FormInputErrors {
    const errors: FormInputErrors = getFieldRequiredErrors(values, stepFields);
    for (const inputID of nameInputIDs) {
        const error = getNameError(getText(values, inputID), translate);
        if (error) {
            // Replaces the general required error, if the field has one already.
            errors[inputID] = error;
        }
    }
    return errors;
}

/**
 * The first four are input IDs, not answers; the answers are looked up with them in the values.
 */
type AddressRules = {
    street: string;
    state: string;
    zipCode: string;
    country?: string;
    shouldValidateZipCodeFormat: boolean;
    /** The address may lie in any country. */
    isInternational: boolean;
};

export function validateAddress(
    values: Values,
    stepFields: readonly string[],
    {street, state, zipCode, country = '', shouldValidateZipCodeFormat, isInternational}: AddressRules,
    translate: Translate,
): FormInputErrors {
    // A domestic address needs a state in any case. For an international one the chosen country
    // decides.
    const needsState = !isInternational || hasStates(getText(values, country));
    // For Singapore, the fields street, state and zip shrink to street and zip, so the empty state
    // is no error.
    const errors: FormInputErrors = getFieldRequiredErrors(values, needsState ? stepFields : stepFields.filter((inputID) => inputID !== state));
    const streetText = getText(values, street);
    if (streetText && !isValidAddress(streetText)) {
        errors[street] = translate('bankAccount.error.addressStreet');
    }
    const zipText = getText(values, zipCode);
    // The international rule takes codes such as SW1A 1AA, which the domestic one refuses.
    const isValidZip = isInternational ? isValidZipCodeInternational : isValidZipCode;
    if (shouldValidateZipCodeFormat && zipText && !isValidZip(zipText)) {
        errors[zipCode] = translate('bankAccount.error.zipCode');
    }
    return errors;
}

export function validateDateOfBirth(values: Values, stepFields: readonly string[], inputID: string, translate: Translate): FormInputErrors {
    const errors: FormInputErrors = getFieldRequiredErrors(values, stepFields);
    const day = getText(values, inputID);
    // Stops here so that an empty date keeps its required message and isn't called invalid.
    if (!day) {
        return errors;
    }
    // The format comes first, since an age can be worked out from a real date alone. Both ages are
    // passed as limits, and a day within them gives no error.
    const error = isValidDate(day) ? getAgeRequirementError(day, MINIMUM_AGE, MAXIMUM_AGE) : translate('common.error.dateInvalid');
    return error ? {...errors, [inputID]: error} : errors;
}

/**
 * Requires its one input by itself, so it takes no stepFields. The country selects the format the
 * number has to have.
 */
export function validateRegistrationNumber(values: Values, inputID: string, country: string, translate: Translate): FormInputErrors {
    const errors: FormInputErrors = getFieldRequiredErrors(values, [inputID]);
    const registrationNumber = getText(values, inputID);
    if (registrationNumber && !isValidRegistrationNumber(registrationNumber, country)) {
        errors[inputID] = translate('businessInfoStep.error.registrationNumber');
    }
    return errors;
}
