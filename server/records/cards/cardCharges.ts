import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {filterInactiveCards, hasBrokenConnection, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {getStartState} from '@/libs/model/ReportUtils/facts/startState';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {getTaxOfNewAmount} from '@/libs/model/TransactionUtils/facts/taxes';
import {withoutViolations} from '@/libs/model/ViolationsUtils/facts/tagViolations';
import type {Card, Policy, Report, Transaction, TransactionViolation, TransactionViolations} from '@/types';
import {createID} from '../builders';
import {provideSelfChat} from '../chats/selfChat';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {linkDuplicates} from '../reports/duplicates';
import {addExpense, buildTrackAction, createExpenseReport, findFirstApprover} from '../reports/expenseReports';
import {getStoredAmount, toStoredAmount} from '../reports/moneyReports';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';
import {findExpenseChat} from '../reports/reportPlaces';
import {findPolicyOfFeed, listFeedsOf} from './companyCards';
import {refreshSpend} from './ledgerraCards';

// What is paid with a card arrives by itself: announced at first, and booked some days later, perhaps with another amount.

const {COLLECTION} = KORUNDKEYS;
const {STATUS} = CONST.TRANSACTION;
const {RECEIPT_STATE} = CONST.IOU;
const {STATUS_NUM, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {RTER} = CONST.VIOLATIONS;
const {RTER_VIOLATION_TYPES, VIOLATION_TYPES} = CONST;
const DAY_MS = 24 * 60 * 60 * 1000;
/** A receipt and a charge further apart are two purchases. */
const LONGEST_WAIT_DAYS = 7;
export const LONGEST_WAIT_MS = LONGEST_WAIT_DAYS * DAY_MS;

export type Charge = {
    merchant: string;
    /** What was spent, in hundredths. */
    amount: number;
    currency?: string;
    /** The day in the shop. */
    created: string;
};

const toBookingDay = (now: string) => now.slice(0, 10).replaceAll('-', '');

/** What an expense has of the card that paid it. */
function describeCard(store: RecordStore, {bank, cardID, cardName, fundID, lastFourPAN, nameValuePairs}: Card): Partial<Transaction> {
    const settings = store.get(memberKey(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, Number(fundID)))?.settings?.companyCards?.[bank];
    const {ALLOW, RESTRICT} = CONST.TRANSACTION.LIABILITY_TYPE;
    // What the company itself has paid stays in its books, and counts against the card's limit.
    const hasToStay = bank === CONST.LEDGERRA_CARD.BANK || settings?.liabilityType === RESTRICT;
    return {
        ...{bank, cardID, cardName: nameValuePairs?.cardTitle ?? cardName, cardNumber: `XXXXXXXXXXXX${lastFourPAN}`, managedCard: true, reimbursable: false},
        ...(hasToStay && {payingPolicyID: findPolicyOfFeed(store, Number(fundID), bank)}),
        comment: {liabilityType: hasToStay ? RESTRICT : ALLOW},
    };
}

/** The report of somebody's chat that still takes expenses, or a new one. */
function findOpenReport(records: Records, policy: Policy, ownerAccountID: number, now: string): Report | undefined {
    const chat = findExpenseChat(records.store, policy.id, ownerAccountID);
    const latest = records.store.getReport(chat?.iouReportID ?? '');
    if (!chat || (latest?.chatReportID === chat.reportID && (latest.statusNum ?? 0) === STATUS_NUM.OPEN)) {
        return chat && latest;
    }
    return createExpenseReport(records, {
        ...{chat, ownerAccountID, created: now, currency: policy.outputCurrency, state: getStartState(policy)},
        managerID: findFirstApprover(records, policy, ownerAccountID),
    });
}

/** Nobody has approved it yet, and it is no debt between two people. */
function canStillChange(store: RecordStore, {reportID = ''}: Transaction): boolean {
    const report = store.getReport(reportID);
    return reportID === UNREPORTED_REPORT_ID || (report?.type === CONST.REPORT.TYPE.EXPENSE && (report.statusNum ?? 0) <= STATUS_NUM.SUBMITTED);
}

function isSamePurchase(store: RecordStore, expense: Transaction, {amount, created, currency}: Required<Omit<Charge, 'merchant'>>): boolean {
    const report = store.getReport(expense.reportID ?? '');
    return (
        canStillChange(store, expense) &&
        toStoredAmount(report, getStoredAmount(expense)) === amount &&
        (expense.modifiedCurrency || expense.currency) === currency &&
        getDaysBetween(expense.modifiedCreated || expense.created, created) <= LONGEST_WAIT_DAYS
    );
}

const listExpensesOf = (store: RecordStore, ownerID: number) =>
    store.listTransactionsOfOwner(ownerID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);

const getDaysBetween = (one: string, other: string) => Math.abs(Date.parse(one.slice(0, 10)) - Date.parse(other.slice(0, 10))) / DAY_MS;

/** A receipt of the same purchase, which its owner was quicker to hand in. In another workspace than the card's they claim it for themselves. */
function findReceipt(store: RecordStore, ownerID: number, charge: Required<Charge>, fromCard: Partial<Transaction>): Transaction | undefined {
    const isInReach = ({reportID = ''}: Transaction) =>
        reportID === UNREPORTED_REPORT_ID || !fromCard.payingPolicyID || fromCard.payingPolicyID === store.getReport(reportID)?.policyID;
    return listExpensesOf(store, ownerID).find(
        (expense) =>
            isInReach(expense) &&
            expense.receipt?.state === RECEIPT_STATE.SCAN_COMPLETE &&
            !isManagedCardTransaction(expense) &&
            !expense.comment?.dismissedViolations?.[RTER] &&
            isSamePurchase(store, expense, charge),
    );
}

/** The charge for a receipt that has been read, where the bank was quicker than the one who handed it in. */
export function findCharge(store: RecordStore, scanned: Transaction): Transaction | undefined {
    if (scanned.receipt?.state !== RECEIPT_STATE.SCAN_COMPLETE || !canStillChange(store, scanned)) {
        return undefined;
    }
    const purchase = {
        amount: toStoredAmount(store.getReport(scanned.reportID ?? ''), getStoredAmount(scanned)),
        created: scanned.modifiedCreated || scanned.created,
        currency: scanned.modifiedCurrency || scanned.currency,
    };
    return listExpensesOf(store, store.getTransactionOwner(scanned.transactionID) ?? 0).find(
        (expense) => isManagedCardTransaction(expense) && !expense.receipt?.source && isSamePurchase(store, expense, purchase),
    );
}

/** The expense waits for its charge no longer. */
function endWaiting(records: Records, transactionID: string): void {
    const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
    const violations: TransactionViolations = records.store.get(key) ?? [];
    if (violations.length > 0) {
        records.merge(key, withoutViolations(violations, [RTER]));
    }
}

/**
 * A shop has announced a charge. It becomes an expense of the cardholder, or joins the receipt that they have handed in for it. People who have
 * left the workspace find it among their unreported expenses.
 *
 * @param records of the cardholder
 * @returns the ID of the expense
 */
export function announceCharge(records: Records, card: Card, {currency = CONST.CURRENCY.USD, ...charge}: Charge, now: string): string {
    const {store} = records;
    const ownerID = card.accountID ?? records.accountID;
    const fromCard = {...describeCard(store, card), status: STATUS.PENDING};
    const known = findReceipt(store, ownerID, {...charge, currency}, fromCard);
    if (known) {
        records.mergeExpense(known.transactionID, {...fromCard, merchant: charge.merchant, created: charge.created, modifiedCreated: null});
        endWaiting(records, known.transactionID);
        refreshExpenseReport(records, known.reportID ?? '', now);
        return known.transactionID;
    }
    const policy = store.getPolicy(findPolicyOfFeed(store, Number(card.fundID), card.bank) ?? '');
    const isMember = !!policy && !!store.getPolicyRole(policy.id, ownerID);
    const report = isMember ? findOpenReport(records, policy, ownerID, now) : undefined;
    const transaction: Omit<Transaction, 'reportID'> = {
        ...{transactionID: createID(), category: '', tag: '', billable: false, currency, inserted: now},
        ...charge,
        ...fromCard,
        amount: toStoredAmount(report, charge.amount),
    };
    if (report) {
        addExpense(records, report, ownerID, {transaction, created: now});
        linkDuplicates(records, transaction.transactionID, now);
    } else {
        store.setTransactionOwner(transaction.transactionID, ownerID);
        records.merge(memberKey(COLLECTION.TRANSACTION, transaction.transactionID), {...transaction, reportID: UNREPORTED_REPORT_ID});
        records.addAction(provideSelfChat(records, ownerID, now), buildTrackAction(now, ownerID, transaction));
    }
    return transaction.transactionID;
}

/** The bank has booked a charge. @param amount what it came to in the end */
export function bookCharge(records: Records, transactionID: string, now: string, amount?: number): void {
    const transaction = records.store.getTransaction(transactionID);
    if (transaction?.status !== STATUS.PENDING) {
        return;
    }
    const report = records.store.getReport(transaction.reportID ?? '');
    const booked = amount === undefined ? undefined : toStoredAmount(report, amount);
    records.mergeExpense(transactionID, {
        status: STATUS.POSTED,
        posted: toBookingDay(now),
        hasEReceipt: !transaction.receipt?.source,
        // That of a receipt, which its owner had handed in, no longer counts.
        ...(booked !== undefined && {amount: booked, modifiedAmount: null, ...getTaxOfNewAmount(transaction, booked)}),
    });
    refreshSpend(records, transaction.cardID ?? 0, now);
    if (report) {
        refreshExpenseReport(records, report.reportID, now);
    }
}

/** The card with which somebody pays for a workspace, while its bank tells of every charge. */
function findCardOf(store: RecordStore, policyID: string, ownerID: number): Card | undefined {
    const cards = listFeedsOf(store, policyID).flatMap(({domainID, feed}) => listCards(filterInactiveCards(store.get(getFeedListKey(domainID, feed)))));
    return cards.find(({accountID}) => accountID === ownerID);
}

/** Says of an expense that its receipt waits for the charge, and whether that can come. */
function setWaiting(records: Records, transactionID: string, isBroken: boolean): void {
    const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
    const waiting: TransactionViolation = isBroken
        ? {name: RTER, type: VIOLATION_TYPES.VIOLATION, data: {rterType: RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION, brokenBankConnection: true}}
        : {name: RTER, type: VIOLATION_TYPES.WARNING, data: {rterType: RTER_VIOLATION_TYPES.SEVEN_DAY_HOLD, pendingPattern: true}};
    records.merge(key, [...withoutViolations(records.store.get(key) ?? [], [RTER]), waiting]);
}

/** A receipt has been read whose owner has a card of the workspace: the charge for it is still to come. */
export function awaitCharge(records: Records, transactionID: string, now: string): void {
    const transaction = records.store.getTransaction(transactionID);
    const report = records.store.getReport(transaction?.reportID ?? '');
    const ownerID = records.store.getTransactionOwner(transactionID);
    const isClaimed = report?.type === CONST.REPORT.TYPE.EXPENSE && transaction?.receipt?.state === RECEIPT_STATE.SCAN_COMPLETE;
    const card = isClaimed && report.policyID && ownerID ? findCardOf(records.store, report.policyID, ownerID) : undefined;
    if (card && report && !isManagedCardTransaction(transaction)) {
        setWaiting(records, transactionID, hasBrokenConnection(card));
        refreshExpenseReport(records, report.reportID, now);
    }
}

/** After a connection has broken or works again, the receipts that wait for its charges say so. */
export function refreshWaitingReceipts(records: Records, card: Card, now: string): void {
    const {store} = records;
    for (const transactionID of store.listTransactionsOfOwner(card.accountID ?? 0)) {
        const violations = store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? [];
        const reportID = store.getTransaction(transactionID)?.reportID;
        if (reportID && violations.some(({name}) => name === RTER)) {
            setWaiting(records, transactionID, hasBrokenConnection(card));
            refreshExpenseReport(records, reportID, now);
        }
    }
}

/** Nobody waits for a charge for longer than a week. */
export function giveUpWaiting(records: Records, transactionID: string, now: string): void {
    const reportID = records.store.getTransaction(transactionID)?.reportID;
    if (reportID) {
        endWaiting(records, transactionID);
        refreshExpenseReport(records, reportID, now);
    }
}
