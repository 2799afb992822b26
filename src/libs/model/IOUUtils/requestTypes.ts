import {CONST} from '@/CONST';

const REQUEST_TYPES: readonly string[] = Object.values(CONST.IOU.TYPE);

/** Whether a word from an address names a way to make an expense. */
export function isValidMoneyRequestType(iouType: string | undefined): boolean {
    return !!iouType && REQUEST_TYPES.includes(iouType);
}
