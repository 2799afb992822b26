/*
 * Gives the festival workspace a business bank account and a connection to its accounting system,
 * and three people a wallet each. `addBanking` merges the workspace's side into the policy under
 * `FESTIVAL_ID`, then calls `addWallet` for one person at a time, which writes to that account's
 * own data.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Records} from '../records/Records';
import {FESTIVAL_ID} from './festival';

const {BANK_ACCOUNT, COUNTRY, CURRENCY, PAYMENT_METHODS, POLICY} = CONST;

function addWallet(records: Records, accountID: number, lastFour: string): void {
    // The ID is a 7 followed by the last four digits: '1107' gives 71107, and a leading zero would
    // not get lost. The digits must differ from person to person and from the business account's
    // 4821, whose ID 74821 has the same form.
    const bankAccountID = Number(`7${lastFour}`);
    // The wallet finds its bank account by `walletLinkedAccountID`, so this ID, the key in the
    // list, `methodID` and `accountData.bankAccountID` must agree.
    records.setOwn(KORUNDKEYS.USER_WALLET, {tierName: CONST.WALLET.TIER_NAME.GOLD, currentBalance: 0, walletLinkedAccountID: bankAccountID}, accountID);
    const account = {
        methodID: bankAccountID,
        accountType: PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT,
        title: 'Everyday checking',
        bankCurrency: CURRENCY.USD,
        bankCountry: COUNTRY.US,
        isDefault: true,
        accountData: {
            bankAccountID,
            accountNumber: `XXXXXX${lastFour}`,
            type: BANK_ACCOUNT.TYPE.PERSONAL,
            state: BANK_ACCOUNT.STATE.OPEN,
            defaultCredit: true,
            additionalData: {country: COUNTRY.US},
        },
    };
    records.setOwn(KORUNDKEYS.BANK_ACCOUNT_LIST, {[bankAccountID]: account}, accountID);
}

/** The festival pays from a business account and keeps its books in an accounting system. Everybody but Tomas has a wallet. */
export function addBanking(records: Records, {maya, priya, leo}: Record<'leo' | 'maya' | 'priya', number>): void {
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID), {
        reimbursementChoice: POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
        achAccount: {bankAccountID: 74_821, accountNumber: 'XXXXXX4821', addressName: 'Tidewater Festival', state: BANK_ACCOUNT.STATE.OPEN},
        areLedgerraCardsEnabled: true,
        areConnectionsEnabled: true,
        exporter: 'maya@example.com',
        connections: {
            [POLICY.CONNECTIONS.NAME.XERO]: {
                config: {autoSync: {enabled: false}, export: {exporter: 'maya@example.com'}},
                lastSync: {isConnected: true, isSuccessful: true},
            },
        },
    });
    addWallet(records, maya, '1107');
    addWallet(records, priya, '3390');
    addWallet(records, leo, '5562');
}
