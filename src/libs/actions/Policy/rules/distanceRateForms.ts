import {CONST} from '@/CONST';
import {parseFloatAnyLocale} from '@/common/NumberUtils';
import type {Translate} from '@/languages';
import {getPermittedDecimalSeparator} from '@/libs/text/CurrencyUtils';
import {replaceAllDigits} from '@/libs/text/MoneyRequestAmountUtils';
import type {CustomUnitRate, Maybe} from '@/types';
import {PolicyDistanceRateFormInputIDs, PolicyDistanceRateTaxReclaimableOnEditFormInputIDs} from '@/types/form';

const {RATE} = PolicyDistanceRateFormInputIDs;
const {TAX_CLAIMABLE_VALUE} = PolicyDistanceRateTaxReclaimableOnEditFormInputIDs;

/** @param toLocaleDigit gives a digit or sign as the user's language writes it */
export function validateRateValue(
    {rate = ''}: {rate?: string},
    toLocaleDigit: (digit: string) => string,
    translate: Translate,
): Partial<Record<typeof RATE, string>> {
    const text = replaceAllDigits(rate, toLocaleDigit);
    const separator = `[${getPermittedDecimalSeparator(toLocaleDigit('.'))}]`;
    const pattern = new RegExp(`^-?\\d{0,8}(?:${separator}\\d{0,${CONST.MAX_TAX_RATE_DECIMAL_PLACES}})?$`, 'i');
    const amount = parseFloatAnyLocale(text);
    if (!pattern.test(text) || Number.isNaN(amount)) {
        return {[RATE]: translate('common.error.invalidRateError')};
    }
    return amount > 0 ? {} : {[RATE]: translate('common.error.lowRateError')};
}

/** The tax that one gets back is only a part of the rate. */
export function validateTaxClaimableValue(
    {taxClaimableValue = ''}: {taxClaimableValue?: string},
    rate: Maybe<CustomUnitRate>,
    translate: Translate,
): Partial<Record<typeof TAX_CLAIMABLE_VALUE, string>> {
    const isTooHigh = !!rate?.rate && parseFloatAnyLocale(taxClaimableValue) >= rate.rate / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;
    return isTooHigh ? {[TAX_CLAIMABLE_VALUE]: translate('workspace.taxes.error.updateTaxClaimableFailureMessage')} : {};
}
