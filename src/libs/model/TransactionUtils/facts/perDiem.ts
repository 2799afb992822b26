import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import type {Maybe, TransactionCustomUnit, TransactionSubRate} from '@/types';

/** What the lines of a per-diem expense come to, in amounts that the currency can pay. */
export function getPerDiemAmount(subRates: readonly Pick<TransactionSubRate, 'quantity' | 'rate'>[] | undefined, currency: string): number {
    const step = getSmallestStoredAmount(currency);
    return (subRates ?? []).reduce((total, {quantity, rate}) => total + roundQuotient([quantity, rate], [step]) * step, 0);
}

/** Whether the lines come to an amount that could also be typed in. */
export function isValidPerDiemExpenseAmount(customUnit: Maybe<TransactionCustomUnit>, currency: string): boolean {
    const amount = getPerDiemAmount(customUnit?.subRates, currency);
    return amount >= 0 && String(Math.trunc(amount / 100)).length <= CONST.IOU.AMOUNT_MAX_LENGTH;
}
