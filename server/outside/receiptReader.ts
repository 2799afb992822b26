import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getTaxOfNewAmount} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Transaction} from '@/types';
import {awaitCharge, giveUpWaiting} from '../records/cards/cardCharges';
import {LONGEST_WAIT_MS} from '../records/cards/samePurchase';
import type {RecordStore} from '../records/RecordStore';
import {linkDuplicates} from '../records/reports/duplicates';
import {toStoredAmount} from '../records/reports/moneyReports';
import {refreshExpenseReport} from '../records/reports/refreshExpenseReport';
import type {Services} from '../Services';
import {joinCharge} from './joinCharge';
import {meets, type OutsideSystem} from './system';

const {COLLECTION} = KORUNDKEYS;
const {RECEIPT_STATE} = CONST.IOU;

export const SCAN_DURATION_MS = 2500;
const MADE_UP_SCAN = {amount: 1280, merchant: 'Corner Coffee'};

/** Each time they ask for a little more. Otherwise two receipts would be taken for one. */
const PRICE_RISE = 115;

/** What a receipt says, in coins that its currency has. @param earlier how many of the same person have been read */
export function makeUpScan(currency: string, earlier = 0): typeof MADE_UP_SCAN {
    const coin = getSmallestStoredAmount(currency);
    return {...MADE_UP_SCAN, amount: Math.ceil((MADE_UP_SCAN.amount + earlier * PRICE_RISE) / coin) * coin};
}

const countScans = (store: RecordStore, ownerID: number) =>
    store
        .listTransactionsOfOwnerNaming(ownerID, MADE_UP_SCAN.merchant)
        .filter((transactionID) => store.getTransaction(transactionID)?.receipt?.state === RECEIPT_STATE.SCAN_COMPLETE).length;

/** This server cannot read pictures. It makes up what a receipt says, so that the way there can be tried. */
export const receiptReader: OutsideSystem<'unreadable'> = {
    name: 'receiptReader',
    troubles: ['unreadable'],
    resume: (services) => {
        for (const transaction of services.store.listTransactionsIn(RECEIPT_STATE.SCANNING)) {
            scanLater(services, transaction);
        }
    },
};

/** Reads a receipt, unless somebody has typed what stands on it, and looks for its charge. */
export function scanLater(services: Services, {transactionID, receipt}: Omit<Transaction, 'reportID'>): void {
    const {later, store} = services;
    if (receipt?.state !== RECEIPT_STATE.SCANNING) {
        if (receipt?.source) {
            findChargeLater(services, transactionID);
        }
        return;
    }
    later(SCAN_DURATION_MS, (recordsOf, now) => {
        const records = recordsOf(store.getTransactionOwner(transactionID) ?? 0);
        const transaction = records.store.getTransaction(transactionID);
        if (transaction?.receipt?.state !== RECEIPT_STATE.SCANNING) {
            return;
        }
        const report = transaction.reportID ? records.store.getReport(transaction.reportID) : undefined;
        // A bill that has been read is shared out by now. This one is left to its payer.
        const isBill = transaction.reportID === CONST.REPORT.SPLIT_REPORT_ID;
        const {merchant, ...scan} = makeUpScan(transaction.currency, countScans(store, records.accountID));
        const amount = toStoredAmount(report, scan.amount);
        // A tax that its owner has typed beforehand stays.
        const tax = transaction.taxAmount ? {} : getTaxOfNewAmount(transaction, amount);
        const change =
            isBill || meets(services, receiptReader, 'unreadable')
                ? {receipt: {state: RECEIPT_STATE.SCAN_FAILED}}
                : {...tax, amount, merchant, receipt: {state: RECEIPT_STATE.SCAN_COMPLETE}};
        records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), change);
        if (!isBill && joinCharge({accountID: records.accountID, now, records, store}, transactionID)) {
            return;
        }
        if (report && !isBill) {
            refreshExpenseReport(records, report.reportID, now);
            linkDuplicates(records, transactionID, now);
            awaitCharge(records, transactionID, now);
            later(LONGEST_WAIT_MS, (recordsOfAll, then) => giveUpWaiting(recordsOfAll(records.accountID), transactionID, then));
        }
    });
}

/** Somebody has typed what stands on a receipt, and its charge may have been there before it. */
function findChargeLater({later, store}: Services, transactionID: string): void {
    later(SCAN_DURATION_MS, (recordsOf, now) => {
        const records = recordsOf(store.getTransactionOwner(transactionID) ?? 0);
        if (!joinCharge({accountID: records.accountID, now, records, store}, transactionID)) {
            later(LONGEST_WAIT_MS, (recordsOfAll, then) => giveUpWaiting(recordsOfAll(records.accountID), transactionID, then));
        }
    });
}
