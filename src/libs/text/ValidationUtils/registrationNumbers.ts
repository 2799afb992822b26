import {COMPANY_NUMBER_CHECKS} from '@/platform/taxNumbers';
import {addWeighted, hasLuhnCheckDigit} from './checkDigits';
import {hasBulgarianCheckDigit, isValidEUVATNumber} from './vatNumbers';

const {canadianBusiness, czech, estonian, polish, romanian} = COMPANY_NUMBER_CHECKS;

type Check = (number: string) => boolean;

const matches =
    (pattern: RegExp): Check =>
    (number) =>
        pattern.test(number);

const hasAustrianCheckLetter: Check = (number) => {
    const [, digits = '', letter] = /^(?:FN)?(\d{1,6})([A-Z])$/.exec(number) ?? [];
    return 'ABDFGHIKMPSTVWXYZ'[addWeighted(digits.padStart(6, '0'), [6, 4, 14, 15, 10, 1]) % 17] === letter;
};

const hasLithuanianCheckDigit: Check = (number) => {
    const first = addWeighted(number, [1, 2, 3, 4, 5, 6, 7, 8]) % 11;
    const checkDigit = first === 10 ? addWeighted(number, [3, 4, 5, 6, 7, 8, 9, 1]) % 11 : first;
    return checkDigit % 10 === Number(number[8]);
};

const hasSlovenianCheckDigit: Check = (number) => (11 - (addWeighted(number, [7, 6, 5, 4, 3, 2]) % 11)) % 11 === Number(number[6]);

/** Numbers of the companies' registers, without blanks and marks between the characters. Where they have a check digit it must be right. */
const EU_REGISTRATION_NUMBERS: Readonly<Record<string, Check>> = {
    AT: hasAustrianCheckLetter,
    BE: (number) => isValidEUVATNumber(number, 'BE'),
    BG: (number) => /^\d{9}(?:\d{4})?$/.test(number) && hasBulgarianCheckDigit(number),
    CY: matches(/^(?:HE|C)?\d{1,6}$/),
    CZ: czech,
    DE: matches(/^(?:GSR|HRA|HRB|GNR|VR|PR)\d{1,6}[A-Z]{0,3}$/),
    DK: (number) => isValidEUVATNumber(number.replace(/^CVR/, ''), 'DK'),
    EE: estonian,
    ES: (number) => /^[A-Z]/.test(number) && isValidEUVATNumber(number, 'ES'),
    FI: (number) => isValidEUVATNumber(number, 'FI'),
    FR: (number) => /^\d{9}(?:\d{5})?$/.test(number) && hasLuhnCheckDigit(number.slice(0, 9)),
    GR: matches(/^\d{9,12}$/),
    HR: (number) => /^\d{8,9}$/.test(number) || isValidEUVATNumber(number, 'HR'),
    HU: matches(/^\d{10}$/),
    IE: matches(/^\d{5,6}$/),
    IT: (number) => /^[A-Z]{2}\d{5,7}$/.test(number) || isValidEUVATNumber(number, 'IT'),
    LT: (number) => /^\d{7}$/.test(number) || (/^\d{9}$/.test(number) && hasLithuanianCheckDigit(number)),
    LU: matches(/^[A-Z]\d{1,6}$/),
    LV: (number) => isValidEUVATNumber(number, 'LV'),
    MT: matches(/^C\d{1,6}$/),
    NL: matches(/^\d{8}$/),
    PL: (number) => /^\d{10}$/.test(number) || polish(number),
    PT: (number) => isValidEUVATNumber(number, 'PT'),
    RO: (number) => /^[JFC]\d{7,14}$/.test(number) || romanian(number),
    SE: (number) => /^(?:16)?\d{10}$/.test(number) && hasLuhnCheckDigit(number.slice(-10)),
    SI: (number) => /^\d{7}(?:\d{3})?$/.test(number) && hasSlovenianCheckDigit(number),
    SK: czech,
};

/** Nothing for a country outside the European Union. */
export const findEURegistrationCheck = (country: string): Check | undefined => EU_REGISTRATION_NUMBERS[country];

/** Eight digits, or letters for the part of the kingdom or the kind of company. */
export const isValidGBRegistrationNumber = matches(/^(?:\d{8}|[A-Z]{2}\d{6}|[A-Z]{2}\d{5}[A-Z]|R\d{7})$/);

/** Of the country, of a province, which may begin with its letters, or the number that the tax office has given. */
export const isValidCARegistrationNumber: Check = (number) => /^(?:\d{6,8}|\d{10}|[A-Z]{1,3}\d{6,8})$/.test(number) || canadianBusiness(number);
