import {CONST} from '@/CONST';

/** Numbers of the companies' registers, without blanks and marks between the characters. */
const EU_REGISTRATION_NUMBERS: Readonly<Record<string, RegExp>> = {
    AT: /^(?:FN)?\d{1,6}[A-Z]$/,
    BE: /^(?:BE)?[01]\d{9}$/,
    BG: /^\d{9}(?:\d{4})?$/,
    CY: /^(?:HE|C)?\d{1,6}$/,
    CZ: /^\d{8}$/,
    DE: /^(?:HRA|HRB|GNR|VR|PR)\d{1,6}[A-Z]{0,3}$/,
    DK: /^(?:CVR)?\d{8}$/,
    EE: /^\d{8}$/,
    ES: /^[A-Z]\d{7}[A-Z\d]$/,
    FI: /^\d{8}$/,
    FR: /^\d{9}(?:\d{5})?$/,
    GR: /^\d{9,12}$/,
    HR: /^\d{8,11}$/,
    HU: /^\d{10}$/,
    IE: /^\d{5,6}$/,
    IT: /^(?:\d{11}|[A-Z]{2}\d{5,7})$/,
    LT: /^\d{7}(?:\d{2})?$/,
    LU: /^[A-Z]\d{1,6}$/,
    LV: /^\d{11}$/,
    MT: /^C\d{1,6}$/,
    NL: /^\d{8}$/,
    PL: /^\d{9,10}(?:\d{4})?$/,
    PT: /^\d{9}$/,
    RO: /^[JFC]\d{7,14}$/,
    SE: /^(?:16)?\d{10}$/,
    SI: /^\d{7}(?:\d{3})?$/,
    SK: /^\d{8}$/,
};

const GB_REGISTRATION_NUMBER = /^(?:\d{8}|[A-Z]{2}\d{6})$/;
const CA_REGISTRATION_NUMBER = /^\d{6,9}(?:[A-Z]{2}\d{4})?$/;
const US_TAX_ID = /^\d{9}$/;

const ABN_WEIGHTS = [10, 1, 3, 5, 7, 9, 11, 13, 15, 17, 19];
const ACN_WEIGHTS = [8, 7, 6, 5, 4, 3, 2, 1];

const addWeighted = (digits: readonly number[], weights: readonly number[]): number =>
    weights.reduce((sum, weight, index) => sum + weight * (digits[index] ?? Number.NaN), 0);

/** An Australian business number. */
export function isValidABN(abn: string): boolean {
    const characters = [...abn.replace(/[ _]/g, '')];
    if (characters.length !== ABN_WEIGHTS.length || characters.some((character) => !/\d/.test(character))) {
        return false;
    }
    const [first = 0, ...others] = characters.map(Number);
    return addWeighted([first - 1, ...others], ABN_WEIGHTS) % 89 === 0;
}

/** An Australian company number. */
export function isValidACN(acn: string): boolean {
    const text = acn.replace(/[\s-]/g, '');
    if (!/^\d{9}$/.test(text)) {
        return false;
    }
    const digits = [...text].map(Number);
    return (10 - (addWeighted(digits, ACN_WEIGHTS) % 10)) % 10 === digits[8];
}

/** Whether a company's register of this country could have given such a number. Countries that the app does not know accept all. */
export function isValidRegistrationNumber(registrationNumber: string, country: string): boolean {
    const text = registrationNumber.replace(/[\s.\-/_]/g, '').toUpperCase();
    const euNumber = EU_REGISTRATION_NUMBERS[country];
    if (euNumber) {
        return euNumber.test(text);
    }
    switch (country) {
        case CONST.COUNTRY.AU:
            return isValidABN(text) || isValidACN(text);
        case CONST.COUNTRY.GB:
            return GB_REGISTRATION_NUMBER.test(text);
        case CONST.COUNTRY.CA:
            return CA_REGISTRATION_NUMBER.test(text);
        case CONST.COUNTRY.US:
            return US_TAX_ID.test(text);
        default:
            return true;
    }
}
