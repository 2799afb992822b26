import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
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

/** A debt between two people is no claim on a company. */
const isOnExpenseReport = (store: RecordStore, {reportID = ''}: Transaction) => store.getReport(reportID)?.type === CONST.REPORT.TYPE.EXPENSE;

const isApproved = (store: RecordStore, {reportID = ''}: Transaction) => (store.getReport(reportID)?.statusNum ?? 0) > STATUS_NUM.SUBMITTED;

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

/** The parts of what has been split have days of their own. */
const lacksReceipt = ({comment, managedCard, receipt}: Transaction) => !!managedCard && !receipt?.source && !comment?.originalTransactionID;

/** What has been split lies aside, and is there by its parts. */
const listPlaced = (store: RecordStore, expense: Transaction): Transaction[] =>
    expense.reportID === SPLIT_REPORT_ID ? store.listPartsOf(expense.transactionID) : [expense];

const getPolicyID = (store: RecordStore, {reportID = ''}: Transaction) => store.getReport(reportID)?.policyID;

const getDaysBetween = (one: Transaction, other: Transaction) => Math.abs(Date.parse(getCreatedDay(one)) - Date.parse(getCreatedDay(other))) / DAY_MS;

/** The same sum at about the same time. In another workspace than the card's its owner claims it for themselves. */
function isSamePurchase(store: RecordStore, receipt: Transaction, charge: Transaction): boolean {
    const getSpent = (expense: Transaction) => toStoredAmount(store.getReport(expense.reportID ?? ''), getStoredAmount(expense));
    return (
        getSpent(receipt) === getSpent(charge) &&
        getCurrency(receipt) === getCurrency(charge) &&
        getDaysBetween(receipt, charge) <= LONGEST_WAIT_DAYS &&
        listPlaced(store, receipt).some(
            (claim) => isUnreported(claim) || (isOnExpenseReport(store, claim) && canGoToWorkspace(charge, getPolicyID(store, claim))),
        )
    );
}

const isMarkedAsCash = ({comment}: Transaction) => !!comment?.dismissedViolations?.[CONST.VIOLATIONS.RTER];

/** Whether a receipt and its charge can still become one. */
const canJoin = (store: RecordStore, receipt: Transaction, charge: Transaction) =>
    !isApproved(store, receipt) && !isMarkedAsCash(receipt) && [receipt, charge].every(({reportID}) => reportID !== SPLIT_REPORT_ID);

/** Where the shops have other names, or one of the two was approved or split before the other came, only a person can see to it. */
export type Purchase = {receipt: Transaction; charge: Transaction; isCertain: boolean};

/** What can be joined, else that of the same shop, and among several the one of the nearest day. */
function pickBest(store: RecordStore, purchases: ReadonlyArray<Omit<Purchase, 'isCertain'>>): Purchase | undefined {
    const sorted = purchases.toSorted((one, other) => getDaysBetween(one.receipt, one.charge) - getDaysBetween(other.receipt, other.charge));
    const ofSameShop = sorted.filter(({receipt, charge}) => isSameShop(receipt, charge));
    const joinable = ofSameShop.find(({receipt, charge}) => canJoin(store, receipt, charge));
    const best = joinable ?? ofSameShop[0] ?? sorted.find(({receipt, charge}) => canJoin(store, receipt, charge) && !isApproved(store, charge));
    return best && {...best, isCertain: best === joinable};
}

const listExpensesOf = (store: RecordStore, ownerID: number) =>
    store.listTransactionsOfOwner(ownerID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);

/** A receipt that its owner was quicker to hand in. */
export function findReceipt(store: RecordStore, ownerID: number, charge: Transaction): Purchase | undefined {
    const receipts = listExpensesOf(store, ownerID).filter((expense) => isReceipt(expense) && isSamePurchase(store, expense, charge));
    return pickBest(
        store,
        receipts.map((receipt) => ({receipt, charge})),
    );
}

/** The charge for a receipt, where the bank was quicker. */
export function findCharge(store: RecordStore, ownerID: number, receipt: Transaction): Purchase | undefined {
    const charges = isReceipt(receipt) ? listExpensesOf(store, ownerID).filter(lacksReceipt) : [];
    return pickBest(
        store,
        charges.filter((charge) => isSamePurchase(store, receipt, charge)).map((charge) => ({receipt, charge})),
    );
}

/** Asks people whether a receipt and a charge are one purchase, wherever somebody can still see to it. */
export function askAboutPurchase(records: Records, {receipt, charge}: Omit<Purchase, 'isCertain'>, now: string): void {
    const {store} = records;
    const [claims, charges] = [listPlaced(store, receipt), listPlaced(store, charge)];
    const mark = (expense: Transaction, others: readonly Transaction[]) => {
        const policyID = getPolicyID(store, expense);
        const otherIDs = others.filter((other) => policyID && getPolicyID(store, other) === policyID).map(({transactionID}) => transactionID);
        if (otherIDs.length > 0 && !isPaid(store.getReport(expense.reportID ?? ''))) {
            const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, expense.transactionID);
            records.merge(key, withDuplicates(store.get(key) ?? [], otherIDs));
            refreshExpenseReport(records, expense.reportID ?? '', now);
        }
    };
    for (const claim of claims) {
        mark(claim, charges);
    }
    for (const part of charges) {
        mark(part, claims);
    }
}
