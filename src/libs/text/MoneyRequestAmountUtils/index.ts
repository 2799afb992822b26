import {CONST} from '@/CONST';

export const stripSpacesFromAmount = (amount: string): string => amount.replace(/\s+/g, '');

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const stripCommaFromAmount = (amount: string): string => amount.replaceAll(',', '');

/** Half of the world writes its decimals after a comma. */
export const replaceCommasWithPeriod = (amount: string): string => amount.replace(/,+/g, '.');

export const stripDecimalsFromAmount = (amount: string): string => amount.replace(/\.\d*$/, '');

export function addLeadingZero(amount: string, shouldAllowNegative = false): string {
    if (shouldAllowNegative && amount.startsWith('-.')) {
        return `-0${amount.slice(1)}`;
    }
    return amount.startsWith('.') ? `0${amount}` : amount;
}

/** A typed minus turns the sign over, which is kept beside the digits. */
export function handleNegativeAmountFlipping(amount: string, allowFlippingAmount: boolean, toggleNegative?: () => void): string {
    if (!allowFlippingAmount || !amount.startsWith('-')) {
        return amount;
    }
    toggleNegative?.();
    return amount.slice(1);
}

/** Turns the digits into those of another script. What the converter does not know stays. */
export function replaceAllDigits(text: string, convert: (character: string) => string): string {
    return [...text]
        .map((character) => {
            try {
                return convert(character);
            } catch {
                return character;
            }
        })
        .join('');
}

/** Whether a text can stand in an amount field, also half typed. */
export function validateAmount(amount: string, decimals: number, amountMaxLength: number = CONST.IOU.AMOUNT_MAX_LENGTH, shouldAllowNegative = false): boolean {
    if (amount === '' || (shouldAllowNegative && amount === '-')) {
        return true;
    }
    const sign = shouldAllowNegative ? '-?' : '';
    const fraction = decimals > 0 ? `(?:\\.\\d{0,${decimals}})?` : '';
    return new RegExp(`^${sign}\\d{1,${amountMaxLength}}${fraction}$`).test(amount);
}

/** Whether a text may stand in a field for a percentage. */
export function validatePercentage(percentage: string, allowExceedingHundred = false, allowDecimal = false): boolean {
    if (percentage === '') {
        return true;
    }
    if (allowExceedingHundred) {
        return (allowDecimal ? /^\d*(?:\.\d?)?$/ : /^\d+$/).test(percentage);
    }
    return (allowDecimal ? /^(?:\d{1,2}(?:\.\d?)?|100(?:\.0?)?)$/ : /^(?:\d{1,2}|100)$/).test(percentage);
}
