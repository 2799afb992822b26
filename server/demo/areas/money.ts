/*
 * Gives the festival a business account for reimbursements and three people a wallet with a
 * personal bank account behind it. The workspace and the wallets are written independently of each
 * other, so their order doesn't matter.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Records} from '../../records/Records';
import type {DemoArea} from '../stage';

const {BANK_ACCOUNT, COUNTRY, CURRENCY, PAYMENT_METHODS, POLICY} = CONST;

function addWallet(records: Records, accountID: number, lastFour: string): void {
    // The ID is the four digits with a 7 in front: '1107' gives 71107. The 7 also keeps leading
    // zeros from being lost in the number. Two people with the same last digits would get the same
    // ID.
    const bankAccountID = Number(`7${lastFour}`);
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
    // The list is keyed by the same ID that the wallet above names as its linked account, so the
    // two have to be derived together.
    records.setOwn(KORUNDKEYS.BANK_ACCOUNT_LIST, {[bankAccountID]: account}, accountID);
}

/** The festival pays from a business account. Everybody but Tomas has a wallet. */
export const addMoney: DemoArea = ({records, people: {maya, priya, leo}, festival}) => {
    // The account with this ID is saved in full by ledgerraCards.ts, which comes later in
    // DEMO_AREAS; here the workspace only carries a summary of it.
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, festival.id), {
        reimbursementChoice: POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
        achAccount: {
            bankAccountID: 74_821,
            accountNumber: 'XXXXXX4821',
            addressName: 'Tidewater Festival',
            bankName: 'Harbour Bank',
            state: BANK_ACCOUNT.STATE.OPEN,
        },
        areLedgerraCardsEnabled: true,
    });
    addWallet(records, maya.accountID, '1107');
    addWallet(records, priya.accountID, '3390');
    addWallet(records, leo.accountID, '5562');
};
