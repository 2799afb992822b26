import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund/types';
import {isCardActive, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey, getFundIdFromSettingsKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import type {Transaction} from '@/types';
import {getSettlementKey, type Withdrawal} from '../../search/withdrawals';
import {createID} from '../builders';
import type {RecordStore} from '../RecordStore';
import {convert} from '../reports/exchangeRates';
import {getStoredAmount, toStoredAmount} from '../reports/moneyReports';
import {findPolicyOfFeed} from './companyCards';

// What the app's own cards have paid is taken from the account of their workspace or domain, daily or monthly.

const {PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;
const {BANK} = CONST.LEDGERRA_CARD;
const {SETTLEMENT_STATUS, WITHDRAWAL_TYPE} = CONST.SEARCH;
/** No month is shorter. */
const LAST_DAY = 28;

const getLastDayKey = (fundID: number) => `lastSettlementOfFund_${fundID}` as KorundKey<string>;

/** When the cards of a fund were last to be settled: today, or on the day of a month from which on that is done monthly. */
function getDueDay(monthlySettlementDate: string | null | undefined, today: string): string {
    if (!monthlySettlementDate) {
        return today;
    }
    const [year = 0, month = 0, day = 0] = today.split('-').map(Number);
    const dayOfMonth = Math.min(LAST_DAY, Number(monthlySettlementDate.slice(8, 10)));
    return new Date(Date.UTC(year, day < dayOfMonth ? month - 2 : month - 1, dayOfMonth)).toISOString().slice(0, 10);
}

/** Charges that nobody has paid the bank for. */
function listUnsettled(store: RecordStore, fundID: number): Transaction[] {
    return listCards(store.get(getFeedListKey(fundID, BANK)))
        .flatMap(({accountID = 0, cardID}) => store.listTransactionsOfOwnerNaming(accountID, `"cardID":${cardID}`))
        .flatMap((transactionID) => store.getTransaction(transactionID) ?? [])
        .filter(({bank, chargeID, reportID}) => {
            const isCharge = bank === BANK && reportID !== CONST.REPORT.SPLIT_REPORT_ID;
            return isCharge && !!chargeID && !store.get(getSettlementKey(chargeID));
        });
}

const canStillPay = (store: RecordStore, fundID: number): boolean => listCards(store.get(getFeedListKey(fundID, BANK))).some(isCardActive);

/** Cards that can still pay, or what others have paid, whether or not the bank has booked it yet. */
export const needsSettlement = (store: RecordStore, fundID: number): boolean => canStillPay(store, fundID) || listUnsettled(store, fundID).length > 0;

function describeAccount(store: RecordStore, fundID: number, bankAccountID: number): Pick<Withdrawal, 'accountNumber' | 'bankName'> {
    const people = store.listPolicyMembers(findPolicyOfFeed(store, fundID, BANK) ?? '');
    const account = people.flatMap((accountID) => store.getOwn(accountID, KORUNDKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID] ?? [])[0];
    return {accountNumber: account?.accountData?.accountNumber ?? '', bankName: account?.title ?? ''};
}

/** Where more has come back than was paid, that is left for the next time. After the last card there is none, so the company gets it back. */
function settle(store: RecordStore, fundID: number, expenses: readonly Transaction[], now: string): void {
    const {paymentBankAccountID} = store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID)) ?? {};
    const getSpent = (expense: Transaction) => toStoredAmount(store.getReport(expense.reportID ?? ''), getStoredAmount(expense));
    const total = expenses.reduce((sum, expense) => sum + convert(getSpent(expense), getCurrency(expense), CONST.CURRENCY.USD), 0);
    const isDue = total > 0 || !canStillPay(store, fundID);
    if (paymentBankAccountID && expenses.length > 0 && isDue) {
        const withdrawal: Withdrawal = {
            entryID: createID(),
            debitPosted: now,
            type: WITHDRAWAL_TYPE.LEDGERRA_CARD,
            state: SETTLEMENT_STATUS.CLEARED,
            ...describeAccount(store, fundID, paymentBankAccountID),
        };
        for (const {chargeID = ''} of expenses) {
            store.set(getSettlementKey(chargeID), withdrawal);
        }
        store.set(getLastDayKey(fundID), now.slice(0, 10));
    }
}

export function settleCards(store: RecordStore, now: string): void {
    for (const key of store.listKeys(PRIVATE_LEDGERRA_CARD_SETTINGS)) {
        const fundID = getFundIdFromSettingsKey(key);
        const {monthlySettlementDate} = store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID)) ?? {};
        const lastDay = store.get(getLastDayKey(fundID)) ?? monthlySettlementDate ?? '';
        if (lastDay.slice(0, 10) < getDueDay(monthlySettlementDate, now.slice(0, 10))) {
            const booked = listUnsettled(store, fundID).filter(({status}) => status === CONST.TRANSACTION.STATUS.POSTED);
            settle(store, fundID, booked, now);
        }
    }
}

/** For a workspace that ends, also where its domain pays for cards. Nobody would settle later what the bank has not booked yet, so that is due as well. */
export function settleAllCharges(store: RecordStore, policyID: string, now: string): void {
    for (const fundID of store.listKeys(PRIVATE_LEDGERRA_CARD_SETTINGS).map(getFundIdFromSettingsKey)) {
        if (findPolicyOfFeed(store, fundID, BANK) === policyID) {
            settle(store, fundID, listUnsettled(store, fundID), now);
        }
    }
}
