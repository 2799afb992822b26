import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import type {BankAccountListItem, Fund} from '@/types';
import type {RowPlace} from './buildFieldUpdates';
import {withRowErrors} from './marks';

export function inBankAccount(bankAccountID: number): RowPlace<BankAccountListItem> {
    return (change, marks) => [mergeUpdate(KORUNDKEYS.BANK_ACCOUNT_LIST, {[bankAccountID]: change && {...change, ...withRowErrors(marks)}})];
}

/** A card from which money is taken, not one that a workspace has given. */
export function inPaymentCard(fundID: number): RowPlace<Fund> {
    return (change, marks) => [mergeUpdate(KORUNDKEYS.FUND_LIST, {[fundID]: change && {...change, ...withRowErrors(marks)}})];
}
