import type {BankAccountList, BankAccountListItem, Maybe} from '@/types';

/** Whether the user has an account into which money is paid. */
export function hasCreditBankAccount(bankAccountList: Maybe<BankAccountList>): boolean {
    return Object.values(bankAccountList ?? {}).some((account) => account.accountData?.defaultCredit);
}

/** Whoever was only let use an account pays nothing of their own from it. */
export const isSharedWith = (account: Pick<BankAccountListItem, 'accountData'>, login: string): boolean => !!account.accountData?.sharees?.includes(login);

/** Somebody's accounts, without those that others have shared with them. */
export const listOwnBankAccountIDs = (bankAccountList: Maybe<BankAccountList>, login: string): string[] =>
    Object.entries(bankAccountList ?? {}).flatMap(([bankAccountID, account]) => (isSharedWith(account, login) ? [] : bankAccountID));

/** What may be shown of a number. */
export const getLastFourDigits = (number: Maybe<string>): string => number?.slice(-4) ?? '';
