import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';

/** What one dollar buys, roughly. Good enough to try expenses from abroad; nobody is paid by it. */
const PER_DOLLAR: Readonly<Record<string, number>> = {
    AED: 3.67,
    ARS: 1450,
    AUD: 1.52,
    BGN: 1.68,
    BRL: 5.4,
    CAD: 1.38,
    CHF: 0.8,
    CLP: 940,
    CNY: 7.1,
    COP: 3900,
    CZK: 21,
    DKK: 6.4,
    EGP: 48,
    EUR: 0.86,
    GBP: 0.75,
    HKD: 7.8,
    HUF: 335,
    IDR: 16_600,
    ILS: 3.3,
    INR: 88,
    ISK: 124,
    JPY: 150,
    KES: 129,
    KRW: 1420,
    MAD: 9.1,
    MXN: 18.5,
    MYR: 4.2,
    NGN: 1460,
    NOK: 10,
    NZD: 1.73,
    PEN: 3.4,
    PHP: 58,
    PLN: 3.65,
    RON: 4.4,
    SAR: 3.75,
    SEK: 9.4,
    SGD: 1.3,
    THB: 32.5,
    TRY: 42,
    TWD: 30.6,
    UAH: 41.5,
    USD: 1,
    VND: 26_300,
    ZAR: 17.3,
};

export function canConvert(from: string, to: string): boolean {
    return from === to || (from in PER_DOLLAR && to in PER_DOLLAR);
}

/** An amount in hundredths in another currency, as it can be paid there: in whole yen, for one. A refund comes to as much as its expense. */
export function convert(amount: number, from: string, to: string): number {
    const step = getSmallestStoredAmount(to);
    return from === to ? amount : roundQuotient([amount, PER_DOLLAR[to] ?? 1], [PER_DOLLAR[from] ?? 1, step]) * step;
}
