import {CONST} from '@/CONST';
import {COMPANY_NUMBER_CHECKS} from '@/platform/taxNumbers';
import {addWeighted} from './checkDigits';
import {findEURegistrationCheck, isValidCARegistrationNumber, isValidGBRegistrationNumber} from './registrationNumbers';
import {isValidEUVATNumber} from './vatNumbers';

const {britishVAT, canadianBusiness, employer} = COMPANY_NUMBER_CHECKS;

const ABN_WEIGHTS = [10, 1, 3, 5, 7, 9, 11, 13, 15, 17, 19];
/** What one gets by taking 1 from the first digit. */
const ABN_REMAINDER = ABN_WEIGHTS[0];
const ACN_WEIGHTS = [8, 7, 6, 5, 4, 3, 2, 1];

/** Whoever works for themselves has no other number than their own. */
const US_PERSONAL_TAX_ID = /^(?!000|666)\d{3}(?!00)\d{2}(?!0000)\d{4}$/;

const WITH_OWN_NUMBER: readonly string[] = [CONST.COUNTRY.AU, CONST.COUNTRY.CA, CONST.COUNTRY.GB, CONST.COUNTRY.US];

/** People copy these numbers with all that makes them easier to read. */
const removeMarks = (number: string): string => number.replace(/[\s.,\-/_]/g, '').toUpperCase();

/** On Australian letters their name stands before them. */
const removeAustralianName = (number: string): string => number.trim().replace(/^A[BC]N:?/i, '');

/** An Australian business number. */
export function isValidABN(abn: string): boolean {
    const digits = abn.replace(/[ _]/g, '');
    return /^\d{11}$/.test(digits) && addWeighted(digits, ABN_WEIGHTS) % 89 === ABN_REMAINDER;
}

/** An Australian company number. */
export function isValidACN(acn: string): boolean {
    const digits = acn.replace(/[\s-]/g, '');
    return /^\d{9}$/.test(digits) && (10 - (addWeighted(digits, ACN_WEIGHTS) % 10)) % 10 === Number(digits[8]);
}

/** Whether a company's register of this country could have given such a number. Countries that the app does not know accept all. */
export function isValidRegistrationNumber(registrationNumber: string, country: string): boolean {
    const number = removeMarks(registrationNumber);
    const isValidInEU = findEURegistrationCheck(country);
    if (isValidInEU) {
        return isValidInEU(number);
    }
    switch (country) {
        case CONST.COUNTRY.AU:
            return isValidABN(removeAustralianName(number)) || isValidACN(removeAustralianName(number));
        case CONST.COUNTRY.GB:
            return isValidGBRegistrationNumber(number);
        case CONST.COUNTRY.CA:
            return isValidCARegistrationNumber(number);
        case CONST.COUNTRY.US:
            return employer(number) || US_PERSONAL_TAX_ID.test(number);
        default:
            return true;
    }
}

/** Countries whose tax numbers the app knows. Nobody outside the European Union has to have a number of it. */
export const hasKnownTaxNumber = (country: string): boolean => country === '' || WITH_OWN_NUMBER.includes(country) || !!findEURegistrationCheck(country);

/** Whether the tax office of this country could have given a company such a number. Countries that the app does not know accept all. */
export function isValidTaxIDEINNumber(taxID: string, country: string): boolean {
    const number = removeMarks(taxID);
    switch (country) {
        case CONST.COUNTRY.AU:
            return isValidABN(removeAustralianName(taxID));
        case CONST.COUNTRY.GB:
            return britishVAT(number);
        case CONST.COUNTRY.CA:
            return canadianBusiness(number);
        case CONST.COUNTRY.US:
            return employer(number);
        default:
            return hasKnownTaxNumber(country) ? isValidEUVATNumber(number, country) : number !== '';
    }
}
