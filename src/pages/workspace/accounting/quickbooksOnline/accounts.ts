/*
 * Turns an export destination into the accounts that can be chosen for it, by way of a key into
 * the QuickBooks Online data, and finds one of them by ID.
 */
import {CONST} from '@/CONST';
import {QBO_OUT_OF_POCKET_LISTS} from '@/libs/model/PolicyUtils';
import type {AccountingEntry, QBOData} from '@/types';

const CARDS = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** Where the accounts of each kind of export stand. */
const COMPANY_CARDS = {[CARDS.CREDIT_CARD]: 'creditCards', [CARDS.DEBIT_CARD]: 'bankAccounts', [CARDS.VENDOR_BILL]: 'accountPayable'} as const;

export type OutOfPocketDestination = keyof typeof QBO_OUT_OF_POCKET_LISTS;
export type CompanyCardDestination = keyof typeof COMPANY_CARDS;

/**
 * No destination, no data or a missing list gives an empty array, so callers can take the first
 * entry or map the result without a check.
 */
export const listOutOfPocketAccounts = (data: QBOData | undefined, destination: OutOfPocketDestination | undefined): AccountingEntry[] =>
    (destination && data?.[QBO_OUT_OF_POCKET_LISTS[destination]]) ?? [];

/**
 * DEBIT_CARD, for example, reads data.bankAccounts.
 */
export const listCompanyCardAccounts = (data: QBOData | undefined, destination: CompanyCardDestination | undefined): AccountingEntry[] =>
    (destination && data?.[COMPANY_CARDS[destination]]) ?? [];

/**
 * Gives the whole entry, or undefined when no account has this ID.
 */
export const findAccount = (accounts: readonly AccountingEntry[], id: string) => accounts.find((account) => account.id === id);
