import {CONST} from '@/CONST';
import type {SearchSortOrder} from '@/types';

const {SORT_ORDER, TABLE_COLUMNS} = CONST.SEARCH;

export type LocaleCompare = (one: string, other: string) => number;

const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

function compareAscending(one: unknown, other: unknown, key: string, localeCompare: LocaleCompare, isRaw: boolean): number {
    if (one === other) {
        return 0;
    }
    if (isEmpty(one) || isEmpty(other)) {
        return Number(isEmpty(other)) - Number(isEmpty(one));
    }
    if (typeof one === 'string' && typeof other === 'string') {
        return localeCompare(one, other);
    }
    if (typeof one !== 'number' || typeof other !== 'number') {
        return 0;
    }
    const isBySize = !isRaw && (key === TABLE_COLUMNS.TOTAL_AMOUNT || key.toLowerCase() === TABLE_COLUMNS.ORIGINAL_AMOUNT);
    return isBySize ? Math.abs(one) - Math.abs(other) : one - other;
}

/**
 * The order of every column. What is empty is the smallest.
 *
 * @param isRaw amounts keep their sign; otherwise a refund stands among the expenses of its size
 */
export function compareValues(one: unknown, other: unknown, sortOrder: SearchSortOrder, key: string, localeCompare: LocaleCompare, isRaw = false): number {
    return sortOrder === SORT_ORDER.ASC ? compareAscending(one, other, key, localeCompare, isRaw) : compareAscending(other, one, key, localeCompare, isRaw);
}
