import type {BankAccountList, Maybe} from '@/types';

/** Whether the user has an account into which money is paid. */
export function hasCreditBankAccount(bankAccountList: Maybe<BankAccountList>): boolean {
    return Object.values(bankAccountList ?? {}).some((account) => account.accountData?.defaultCredit);
}

/** What may be shown of a number. */
export const getLastFourDigits = (number: Maybe<string>): string => number?.slice(-4) ?? '';
