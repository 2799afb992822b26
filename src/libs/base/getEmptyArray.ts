import {CONST} from '@/CONST';

/** The one empty list, for results that components compare. */
export function getEmptyArray<Item>(): readonly Item[] {
    return CONST.EMPTY_ARRAY;
}
