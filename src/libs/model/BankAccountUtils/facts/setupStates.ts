/*
 * Tells which bank accounts are still being set up and which business accounts can pay in a given
 * currency. A state counts as unfinished when it is in one shared list, and both functions over an
 * account list ask that same check.
 */
import {CONST} from '@/CONST';
import type {BankAccountList, BankAccountListItem, Maybe} from '@/types';

const {STATE, TYPE} = CONST.BANK_ACCOUNT;
/**
 * Typed as unknown so that includes accepts any string, or undefined, without a cast.
 */
const UNFINISHED: readonly unknown[] = [STATE.SETUP, STATE.VERIFYING, STATE.PENDING];

export function isBankAccountPartiallySetup(state: string | undefined): boolean {
    return UNFINISHED.includes(state);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function hasPartiallySetupBankAccount(bankAccountList: Maybe<BankAccountList>): boolean {
    return Object.values(bankAccountList ?? {}).some(({accountData}) => isBankAccountPartiallySetup(accountData?.state));
}

/** The business accounts from which a workspace of this currency could pay. */
export function getEligibleExistingBusinessBankAccounts(
    bankAccountList: Maybe<BankAccountList>,
    currency: string | undefined,
    shouldIncludePartiallySetup = false,
): BankAccountListItem[] {
    // Without a currency nothing may match, or accounts lacking a bankCurrency would equal
    // undefined and slip through.
    return Object.values(currency === undefined ? {} : (bankAccountList ?? {})).filter(
        ({accountData: {state, type} = {}, bankCurrency}) =>
            bankCurrency === currency &&
            type === TYPE.BUSINESS &&
            (state === STATE.OPEN || (shouldIncludePartiallySetup && isBankAccountPartiallySetup(state))),
    );
}
