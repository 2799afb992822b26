import {CONST} from '@/CONST';

const DIGITS = /^\d+$/;
const TWO_FACTOR_CODE = /^\d{6}$/;
const RECOVERY_CODE = /^[a-z\d]{8}$/i;

/** Digits only. */
export function isNumeric(text: string): boolean {
    return DIGITS.test(text);
}

/** Whether a text has the form of a magic code. Whether it is the right one, only the server knows. */
export function isValidValidateCode(code: string): boolean {
    return code.length === CONST.MAGIC_CODE_LENGTH && isNumeric(code);
}

export function isValidTwoFactorCode(code: string): boolean {
    return TWO_FACTOR_CODE.test(code);
}

export function isValidRecoveryCode(code: string): boolean {
    return RECOVERY_CODE.test(code.trim());
}

export function isValidSSNLastFour(digits: string): boolean {
    return /^\d{4}$/.test(digits);
}

/** No number begins with these, and none of its parts is all zeros. */
export function isValidSSNFullNine(digits: string): boolean {
    return /^(?!000|666|9)\d{3}(?!00)\d{2}(?!0000)\d{4}$/.test(digits);
}
