import {hashCode} from '@/common/hashCode';

const ACCOUNT_ID_RANGE = 2 ** 32;

/** A whole number from 0 up to, but without, the range. Capitals make no difference. */
export function hashText(text: string, range: number): number {
    return Math.abs(hashCode(text.toLowerCase())) % range;
}

/** Stands for somebody who is known only by login, until the server tells their ID. */
export function generateAccountID(login: string): number {
    return hashText(login, ACCOUNT_ID_RANGE);
}
