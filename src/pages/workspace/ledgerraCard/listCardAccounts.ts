import {getEligibleBankAccountsForCard, getEligibleBankAccountsForUkEuCard} from '@/libs/model/CardUtils';
import type {BankAccountList, BankAccountListItem, Maybe, Policy} from '@/types';

/** The bank accounts that can pay for the cards of a workspace. */
export const listCardAccounts = (accounts: Maybe<BankAccountList>, {outputCurrency}: Policy, isUkEuSupported: boolean): BankAccountListItem[] =>
    isUkEuSupported ? getEligibleBankAccountsForUkEuCard(accounts, outputCurrency) : getEligibleBankAccountsForCard(accounts);

export const getAccountID = ({accountData, methodID}: BankAccountListItem): number | undefined => accountData?.bankAccountID ?? methodID;
