import {getRateOptions, STORED_UNITS} from '@/common/currency';
import {getStoredMerchant} from '@/libs/model/TransactionUtils/facts/fields';
import {isMerchantMissing} from '@/libs/model/TransactionUtils/facts/states';
import type {Locale, Transaction} from '@/types';

/** As files name it. What was driven at which rate has the reader's own numbers, every other merchant is a name. Nothing while nobody knows it. */
export function describeMerchant(expense: Transaction, locale: Locale): string {
    const {comment, currency, modifiedCurrency} = expense;
    const {distanceUnit, quantity, rate} = comment?.customUnit ?? {};
    // Rates are in the currency that the expense had at first.
    if (!distanceUnit || !quantity || !rate || (modifiedCurrency && modifiedCurrency !== currency)) {
        return isMerchantMissing(expense) ? '' : getStoredMerchant(expense);
    }
    const distance = new Intl.NumberFormat(locale, {maximumFractionDigits: 2}).format(quantity);
    return `${distance} ${distanceUnit} @ ${new Intl.NumberFormat(locale, getRateOptions(currency)).format(rate / STORED_UNITS)} / ${distanceUnit}`;
}
