/*
 * Checks the values of an address form and returns a message for each field that fails, or an
 * empty object. Required fields come first, then lengths, then the postcode, which getZipError
 * judges by the country's own pattern or by a general one.
 */
import {CONST} from '@/CONST';
import type {FormInputErrors} from '@/components/kit/forms/Form';
import type {Translate} from '@/languages';
import {hasStates} from '@/libs/text/addresses';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import {ADDRESS_FORM_INPUT_IDS, type HomeAddressForm} from '@/types/form';

const {ADDRESS_LINE_1, ADDRESS_LINE_2, CITY, COUNTRY, STATE, ZIP_POST_CODE} = ADDRESS_FORM_INPUT_IDS;

type ZipRule = {regex: RegExp; samples: string};

/**
 * Typed as partial, since a country may have no rule of its own.
 */
const ZIP_RULES: Readonly<Partial<Record<string, ZipRule>>> = CONST.COUNTRY_ZIP_REGEX_DATA;

function getZipError(zip: string, country: string, translate: Translate): string | undefined {
    // Looks at own keys only, so a code that happens to equal an inherited name such as "toString"
    // finds no rule.
    const rule = Object.hasOwn(ZIP_RULES, country) ? ZIP_RULES[country] : undefined;
    if ((rule?.regex ?? CONST.GENERIC_ZIP_CODE_REGEX).test(zip)) {
        return undefined;
    }
    if (!rule) {
        return translate('privatePersonalDetails.error.incorrectZipFormat');
    }
    // With a rule, an empty postcode that fails the pattern is reported as missing and a filled
    // one gets the samples.
    return zip ? translate('privatePersonalDetails.error.incorrectZipFormat', {zipFormat: rule.samples}) : translate('common.error.fieldRequired');
}

/** What is wrong with an address, by the rules of its country. */
export function validateAddressForm(values: Partial<HomeAddressForm>, translate: Translate): FormInputErrors<HomeAddressForm> {
    const errors: FormInputErrors<HomeAddressForm> = {};
    for (const inputID of [ADDRESS_LINE_1, CITY, COUNTRY, ...(hasStates(values.country ?? '') ? [STATE] : [])]) {
        if (!isRequiredFulfilled(values[inputID])) {
            errors[inputID] = translate('common.error.fieldRequired');
        }
    }
    const limits = [
        [ADDRESS_LINE_1, CONST.FORM_CHARACTER_LIMIT],
        [ADDRESS_LINE_2, CONST.FORM_CHARACTER_LIMIT],
        [CITY, CONST.FORM_CHARACTER_LIMIT],
        ...(values.country === CONST.COUNTRY.US ? [] : [[STATE, CONST.STATE_CHARACTER_LIMIT] as const]),
    ] as const;
    // A text exactly as long as its limit passes; one character more is an error that names both
    // numbers.
    for (const [inputID, limit] of limits) {
        const {length} = values[inputID] ?? '';
        if (length > limit) {
            errors[inputID] = translate('common.error.characterLimitExceedCounter', length, limit);
        }
    }
    // Spaces around it and small letters are forgiven: " sw1a 1aa " is tested as "SW1A 1AA". The
    // values themselves stay unchanged.
    const zipError = getZipError((values[ZIP_POST_CODE] ?? '').trim().toUpperCase(), values.country ?? '', translate);
    return zipError ? {...errors, [ZIP_POST_CODE]: zipError} : errors;
}
