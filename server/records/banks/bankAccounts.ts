import {randomInt} from 'node:crypto';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {BankAccountAdditionalData, BankAccountListItem, Policy} from '@/types';
import {Refusal} from '../../commands/Refusal';
import type {Records} from '../Records';
import {deliverWaiting} from './transfers';

const {BANK_ACCOUNT, PAYMENT_METHODS} = CONST;
const {BANK_ACCOUNT_LIST, COLLECTION, USER_WALLET} = KORUNDKEYS;

/** What the server keeps of a number: enough for its owner to know it. */
export const maskNumber = (number: string): string => `XXXXXX${number.replace(/\s/g, '').slice(-4)}`;

export const createBankAccountID = (): number => randomInt(10_000_000, 99_999_999);

type NewAccount = {
    bankAccountID: number;
    accountNumber: string;
    routingNumber?: string;
    addressName?: string;
    isSavings?: boolean;
    isBusiness?: boolean;
    state?: (typeof BANK_ACCOUNT.STATE)[keyof typeof BANK_ACCOUNT.STATE];
    additionalData: BankAccountAdditionalData & {country: string; currency: string};
};

/** Puts an account into the list of its owner, or changes it there. */
export function saveBankAccount(records: Records, account: NewAccount, accountID: number = records.accountID): void {
    const {accountNumber, additionalData, bankAccountID, isBusiness = false, isSavings = false, state = BANK_ACCOUNT.STATE.OPEN, ...shown} = account;
    const accounts = records.store.getOwn(accountID, BANK_ACCOUNT_LIST) ?? {};
    const isFirst = !isBusiness && !Object.values(accounts).some(({isDefault}) => isDefault);
    const item: BankAccountListItem = {
        methodID: bankAccountID,
        accountType: isBusiness ? PAYMENT_METHODS.BUSINESS_BANK_ACCOUNT : PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT,
        title: additionalData.bankName || (isSavings ? 'Savings' : 'Checking'),
        bankCurrency: additionalData.currency,
        bankCountry: additionalData.country,
        isSavings,
        ...(isFirst && {isDefault: true}),
        accountData: {
            bankAccountID,
            accountNumber: maskNumber(accountNumber),
            ...shown,
            state,
            type: isBusiness ? BANK_ACCOUNT.TYPE.BUSINESS : BANK_ACCOUNT.TYPE.PERSONAL,
            defaultCredit: !isBusiness,
            allowDebit: isBusiness,
            additionalData,
        },
    };
    records.mergeOwn(BANK_ACCOUNT_LIST, {[bankAccountID]: item}, accountID);
    if (isFirst) {
        const link = {walletLinkedAccountID: bankAccountID, walletLinkedAccountType: PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT};
        records.mergeOwn(USER_WALLET, link, accountID);
    }
}

export function takeFromList(records: Records, bankAccountID: number, accountID: number): void {
    records.mergeOwn(BANK_ACCOUNT_LIST, {[bankAccountID]: null}, accountID);
    if (records.store.getOwn(accountID, USER_WALLET)?.walletLinkedAccountID === bankAccountID) {
        records.mergeOwn(USER_WALLET, {walletLinkedAccountID: null, walletLinkedAccountType: null}, accountID);
    }
}

/** Somebody is paid into their new account, also what has waited for it. */
export function addPersonalAccount(records: Records, account: Omit<NewAccount, 'bankAccountID'>, now: string): number {
    const bankAccountID = createBankAccountID();
    saveBankAccount(records, {...account, bankAccountID});
    deliverWaiting(records, records.accountID, now);
    return bankAccountID;
}

export function getOwnAccount({accountID, store}: Records, bankAccountID: number): BankAccountListItem {
    const accounts = store.getOwn(accountID, BANK_ACCOUNT_LIST) ?? {};
    const account = Object.hasOwn(accounts, bankAccountID) ? accounts[bankAccountID] : undefined;
    if (!account) {
        throw Refusal.notFound('bank account', bankAccountID);
    }
    return account;
}

/** What the app's own cards spend is taken from an open account of a company. */
export function requireSettlementAccount(records: Records, bankAccountID: number): void {
    const {accountData} = getOwnAccount(records, bankAccountID);
    if (accountData?.type !== CONST.BANK_ACCOUNT.TYPE.BUSINESS || accountData.state !== CONST.BANK_ACCOUNT.STATE.OPEN) {
        throw Refusal.notAllowed('Cards are settled from an open business account.');
    }
}

/** What a workspace shows of the account from which it pays. */
export function describeForWorkspace({accountData}: BankAccountListItem): NonNullable<Policy['achAccount']> {
    const {accountNumber, additionalData, addressName, bankAccountID, state} = accountData ?? {};
    return {bankAccountID, accountNumber, addressName, bankName: additionalData?.bankName, state};
}

export function listWorkspacesPayingFrom({store}: Records, bankAccountID: number): Policy[] {
    return store.listKeys(COLLECTION.POLICY).flatMap((key) => {
        const policy = store.getPolicy(key.slice(COLLECTION.POLICY.length));
        return policy?.achAccount?.bankAccountID === bankAccountID ? [policy] : [];
    });
}
