import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages/types';
import type {BankAccountList, BankAccountListItem, Maybe} from '@/types';

const {FIXED, MONTHLY, SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;
const {OPEN} = CONST.BANK_ACCOUNT.STATE;
const {BUSINESS} = CONST.BANK_ACCOUNT.TYPE;
const {EUR, GBP, USD} = CONST.CURRENCY;

const isBusiness = ({accountData}: BankAccountListItem) => accountData?.type === BUSINESS;

/** Accounts that can settle the app's own cards in the United States. */
export function getEligibleBankAccountsForCard(accounts: Maybe<BankAccountList>): BankAccountListItem[] {
    return Object.values(accounts ?? {}).filter(
        (account) => isBusiness(account) && account.accountData?.state === OPEN && account.bankCurrency === USD && account.bankCountry === CONST.COUNTRY.US,
    );
}

/** Bank accounts that can pay for cards in the United Kingdom and the European Union. */
export function getEligibleBankAccountsForUkEuCard(accounts: Maybe<BankAccountList>, outputCurrency: Maybe<string>): BankAccountListItem[] {
    const countries: readonly string[] = CONST.LEDGERRA_UK_EU_SUPPORTED_COUNTRIES;
    return Object.values(accounts ?? {}).filter(
        (account) =>
            isBusiness(account) && account.accountData?.allowDebit && account.bankCurrency === outputCurrency && countries.includes(account.bankCountry),
    );
}

/** Whether workspaces in this currency can have the cards of the United Kingdom and the European Union. */
export const isCurrencySupportedForECards = (currency: Maybe<string>): boolean => currency === EUR || currency === GBP;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getTranslationKeyForLimitType(limitType: Maybe<string>): PlainTranslationKey | '' {
    switch (limitType) {
        case SMART:
            return 'workspace.card.issueNewCard.smartLimit';
        case FIXED:
            return 'workspace.card.issueNewCard.fixedAmount';
        case MONTHLY:
            return 'workspace.card.issueNewCard.monthly';
        default:
            return '';
    }
}
