import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getCreatedDay, getCurrency, getStoredMerchant} from '@/libs/model/TransactionUtils/facts/fields';
import {canGoToWorkspace, isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {withDuplicates} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Transaction} from '@/types';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {getStoredAmount, toStoredAmount} from '../reports/moneyReports';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';

// Which receipt is for which charge of a card. Whoever claims what the company has paid would be paid for it.

const {SPLIT_REPORT_ID, STATUS_NUM, UNREPORTED_REPORT_ID} = CONST.REPORT;
const DAY_MS = 24 * 60 * 60 * 1000;
/** A receipt and a charge further apart are two purchases. */
const LONGEST_WAIT_DAYS = 7;
export const LONGEST_WAIT_MS = LONGEST_WAIT_DAYS * DAY_MS;

/** Words that tell no shop from another. */
const COMMON_WORDS = ['and', 'gmbh', 'inc', 'llc', 'ltd', 'the'];

const listWords = (merchant: string) =>
    merchant
        .normalize('NFD')
        .replace(/\p{M}/gu, '')
        .toLowerCase()
        .split(/[^\p{L}]+/u)
        .filter((word) => word.length > 1 && !COMMON_WORDS.includes(word));

/** Banks shorten names and add to them, as in "CORNER COFFEE 0231 PORTLAND". */
function isSameShop(one: Transaction, other: Transaction): boolean {
    const words = listWords(getStoredMerchant(other));
    return listWords(getStoredMerchant(one)).some((word) => words.includes(word));
}

const isUnreported = ({reportID}: Transaction) => reportID === UNREPORTED_REPORT_ID;

/** Nobody has approved it yet, and it is no debt between two people. */
function canStillChange(store: RecordStore, expense: Transaction): boolean {
    const report = store.getReport(expense.reportID ?? '');
    return isUnreported(expense) || (report?.type === CONST.REPORT.TYPE.EXPENSE && (report.statusNum ?? 0) <= STATUS_NUM.SUBMITTED);
}

/** A claim with a picture whose amount is known. No card pays for a way or a day abroad, and the parts of a claim share the receipt of the whole. */
export function isReceipt(expense: Transaction): boolean {
    const {comment, receipt} = expense;
    return (
        !!receipt?.source &&
        receipt.state !== CONST.IOU.RECEIPT_STATE.SCANNING &&
        getStoredAmount(expense) !== 0 &&
        !isManagedCardTransaction(expense) &&
        !(comment?.customUnit || comment?.originalTransactionID)
    );
}

/** What has been split lies aside, and its parts have days of their own. */
const lacksReceipt = ({comment, managedCard, receipt, reportID}: Transaction) =>
    !!managedCard && !receipt?.source && reportID !== SPLIT_REPORT_ID && !comment?.originalTransactionID;

const getDaysBetween = (one: Transaction, other: Transaction) => Math.abs(Date.parse(getCreatedDay(one)) - Date.parse(getCreatedDay(other))) / DAY_MS;

/** The same sum at about the same time. In another workspace than the card's its owner claims it for themselves, and some have said that it was cash. */
function isSamePurchase(store: RecordStore, receipt: Transaction, charge: Transaction): boolean {
    const getSpent = (expense: Transaction) => toStoredAmount(store.getReport(expense.reportID ?? ''), getStoredAmount(expense));
    return (
        getSpent(receipt) === getSpent(charge) &&
        getCurrency(receipt) === getCurrency(charge) &&
        getDaysBetween(receipt, charge) <= LONGEST_WAIT_DAYS &&
        canStillChange(store, receipt) &&
        (isUnreported(receipt) || canGoToWorkspace(charge, store.getReport(receipt.reportID ?? '')?.policyID)) &&
        !receipt.comment?.dismissedViolations?.[CONST.VIOLATIONS.RTER]
    );
}

/** Where the shops have other names, only a person can tell whether it was one purchase. */
export type Purchase = {receipt: Transaction; charge: Transaction; isCertain: boolean};

/** That of the same shop, and among several the one of the nearest day. */
function pickBest(purchases: ReadonlyArray<Omit<Purchase, 'isCertain'>>): Purchase | undefined {
    const sorted = purchases
        .map(({receipt, charge}) => ({receipt, charge, isCertain: isSameShop(receipt, charge)}))
        .toSorted((one, other) => getDaysBetween(one.receipt, one.charge) - getDaysBetween(other.receipt, other.charge));
    return sorted.find(({isCertain}) => isCertain) ?? sorted[0];
}

const listExpensesOf = (store: RecordStore, ownerID: number) =>
    store.listTransactionsOfOwner(ownerID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);

/** A receipt that its owner was quicker to hand in. */
export function findReceipt(store: RecordStore, ownerID: number, charge: Transaction): Purchase | undefined {
    const receipts = listExpensesOf(store, ownerID).filter((expense) => isReceipt(expense) && isSamePurchase(store, expense, charge));
    return pickBest(receipts.map((receipt) => ({receipt, charge})));
}

/** The charge for a receipt, where the bank was quicker. */
export function findCharge(store: RecordStore, ownerID: number, receipt: Transaction): Purchase | undefined {
    const charges = isReceipt(receipt) ? listExpensesOf(store, ownerID).filter(lacksReceipt) : [];
    return pickBest(charges.filter((charge) => isSamePurchase(store, receipt, charge)).map((charge) => ({receipt, charge})));
}

/** Asks people whether a receipt and a charge are one purchase. Nobody is asked about what has been approved. */
export function askAboutPurchase(records: Records, {receipt, charge}: Omit<Purchase, 'isCertain'>, now: string): void {
    const {store} = records;
    const pair = [receipt, charge];
    const workspaces = pair.map(({reportID = ''}) => store.getReport(reportID)?.policyID);
    if (!workspaces[0] || workspaces[0] !== workspaces[1] || !pair.every((expense) => canStillChange(store, expense))) {
        return;
    }
    for (const {transactionID} of pair) {
        const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
        const others = pair.map((expense) => expense.transactionID).filter((otherID) => otherID !== transactionID);
        records.merge(key, withDuplicates(store.get(key) ?? [], others));
    }
    for (const reportID of new Set(pair.map((expense) => expense.reportID ?? ''))) {
        refreshExpenseReport(records, reportID, now);
    }
}
