/*
 * Tells whether a currency is on the list for direct or for global reimbursement; an undefined one
 * is on neither.
 */
import {CONST} from '@/CONST';

export function isCurrencySupportedForDirectReimbursement(currency: string | undefined): boolean {
    return CONST.DIRECT_REIMBURSEMENT_CURRENCIES.some((supported) => supported === currency);
}

export function isCurrencySupportedForGlobalReimbursement(currency: string | undefined): boolean {
    return CONST.GLOBAL_REIMBURSEMENT_CURRENCIES.some((supported) => supported === currency);
}
