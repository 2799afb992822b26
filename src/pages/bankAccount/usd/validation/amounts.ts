import {Str} from '@/common/Str';
import {getCurrencyDecimals} from '@/libs/text/CurrencyUtils';
import type {ReimbursementAccountForm} from '@/types/form';

type Amounts = Record<'amount1' | 'amount2' | 'amount3', string>;

export const getAmountValues = ({amount1 = '', amount2 = '', amount3 = ''}: Partial<ReimbursementAccountForm>): Amounts => ({amount1, amount2, amount3});

/** Up to eight digits, and what the currency has behind the separator. */
export const buildAmountPattern = (currency: string, separators: string): RegExp =>
    new RegExp(`^-?\\d{0,8}([${separators}]\\d{0,${getCurrencyDecimals(currency)}})?$`, 'i');

/**
 * An amount as the bank compares it: "0,50" is ".5". Empty if it is none.
 *
 * @param separators what may stand before the cents, ready for the brackets of a pattern
 */
export function filterInput(amount: string | undefined, pattern: RegExp | undefined, separators: string): string {
    const cleaned = (amount ?? '').trim().replace(new RegExp(`^0+|([${separators}]\\d*?)0+$`, 'g'), '$1');
    const number = cleaned.replace(new RegExp(`[${separators}]`), '.');
    const isAmount = cleaned !== '' && !Number.isNaN(Number(number)) && Str.fromUSDToNumber(number, false) !== 0;
    return isAmount && (!pattern || pattern.test(cleaned)) ? number : '';
}
