import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import type {TransactionSubRate} from '@/types';

/** What the lines of a per-diem expense come to, in amounts that the currency can pay. */
export function getPerDiemAmount(subRates: readonly Pick<TransactionSubRate, 'quantity' | 'rate'>[] | undefined, currency: string): number {
    const step = getSmallestStoredAmount(currency);
    return (subRates ?? []).reduce((total, {quantity, rate}) => total + roundQuotient([quantity, rate], [step]) * step, 0);
}
