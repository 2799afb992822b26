import {CONST} from '@/CONST';
import type {Maybe} from '@/types';

const {CARD_NUMBER_MASK_CHAR, FEED_BANK_NAME} = CONST.COMPANY_CARD;
const BULLET = '\u2022';
const AMEX_LENGTH = 15;
const AMEX_FEEDS: readonly Maybe<string>[] = [FEED_BANK_NAME.AMEX, FEED_BANK_NAME.AMEX_DIRECT];

const groupByFour = (number: string) => number.replace(/.{4}/gu, '$& ').trim();

/** A card's number as it is shown. Some feeds name their cards: a name keeps its words, but not the last digits behind it unless it is to stay whole. */
export function maskCardNumber(cardName: Maybe<string>, feed: Maybe<string>, shouldKeepWholeName = false): string {
    if (!cardName || /\s/.test(cardName)) {
        return shouldKeepWholeName ? (cardName ?? '') : (cardName ?? '').replace(/ - \d{4}$/, '');
    }
    const number = cardName.replaceAll('X', BULLET);
    return number.length === AMEX_LENGTH && AMEX_FEEDS.includes(feed) ? number.replace(/^(.{4})(.{6})/u, '$1 $2 ') : groupByFour(number);
}

/** The number of a virtual card before it is revealed. */
export const maskCard = (lastFour = ''): string => groupByFour(BULLET.repeat(16 - lastFour.length) + lastFour);

/** What can be read before and after the hidden part. */
export function splitMaskedCardNumber(cardNumber: Maybe<string>, maskChar: string = CARD_NUMBER_MASK_CHAR): {firstDigits?: string; lastDigits?: string} {
    const parts = (cardNumber ?? '').split(maskChar).filter(Boolean);
    const isHiddenFirst = !!cardNumber?.startsWith(maskChar);
    return {firstDigits: isHiddenFirst ? undefined : parts[0], lastDigits: isHiddenFirst ? parts[0] : parts[1]};
}

/** Whether two numbers may be of one card, as far as both can be read. */
export function isMaskedCardNumberEqual(
    one: Maybe<string>,
    other: Maybe<string>,
    maskChar: string = CARD_NUMBER_MASK_CHAR,
    shouldCompareDigits = true,
): boolean {
    if (!one || !other) {
        return false;
    }
    const [{firstDigits: first = '', lastDigits: last = ''}, {firstDigits: otherFirst = '', lastDigits: otherLast = ''}] = [one, other].map((number) =>
        splitMaskedCardNumber(number, maskChar),
    ) as [ReturnType<typeof splitMaskedCardNumber>, ReturnType<typeof splitMaskedCardNumber>];
    if (!shouldCompareDigits) {
        return first.length === otherFirst.length && last.length === otherLast.length;
    }
    const firstLength = Math.min(first.length, otherFirst.length);
    const lastLength = Math.min(last.length, otherLast.length);
    const areLastEqual = lastLength === 0 ? last === otherLast : last.slice(-lastLength) === otherLast.slice(-lastLength);
    return areLastEqual && first.slice(0, firstLength) === otherFirst.slice(0, firstLength);
}

export const lastFourNumbersFromCardName = (cardName: Maybe<string>): string => (cardName ?? '').replace(/\D/g, '').slice(-4);

/** "09/29" of "0929", "09/2029" or "2029-09". */
export function formatCardExpiration(expiration: string): string {
    const digits = expiration.replace(/\D/g, '');
    const [month, year] = /^\d{4}-/.test(expiration) ? [digits.slice(4, 6), digits.slice(2, 4)] : [digits.slice(0, 2), digits.slice(-2)];
    return `${month}/${year}`;
}
