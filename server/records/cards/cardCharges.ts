import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {filterInactiveCards, hasBrokenConnection, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {isInstantSubmitEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {isPartlyApproved} from '@/libs/model/ReportUtils/facts/approval';
import {getStartState} from '@/libs/model/ReportUtils/facts/startState';
import {getTaxOfNewAmount} from '@/libs/model/TransactionUtils/facts/taxes';
import {withoutViolations} from '@/libs/model/ViolationsUtils/facts/tagViolations';
import type {Card, Policy, Report, Transaction, TransactionViolation, TransactionViolations} from '@/types';
import {createID} from '../builders';
import {provideSelfChat} from '../chats/selfChat';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {linkDuplicates} from '../reports/duplicates';
import {canConvert} from '../reports/exchangeRates';
import {addExpense, buildTrackAction, createExpenseReport, findFirstApprover} from '../reports/expenseReports';
import {getStoredAmount, toStoredAmount} from '../reports/moneyReports';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';
import {findExpenseChat, listExpenses} from '../reports/reportPlaces';
import {findPolicyOfFeed, listFeedsOf} from './companyCards';
import {refreshSpend} from './ledgerraCards';
import {askAboutPurchase, findReceipt, isReceipt} from './samePurchase';

// What is paid with a card arrives by itself: announced at first, and booked some days later, perhaps with another amount.

const {COLLECTION} = KORUNDKEYS;
const {STATUS} = CONST.TRANSACTION;
const {STATUS_NUM, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {RTER} = CONST.VIOLATIONS;
const {RTER_VIOLATION_TYPES, VIOLATION_TYPES} = CONST;

export type Charge = {
    /** The bank's own number of it. */
    chargeID: string;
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
        bank,
        cardID,
        cardName: nameValuePairs?.cardTitle ?? cardName,
        cardNumber: `XXXXXXXXXXXX${lastFourPAN}`,
        managedCard: true,
        reimbursable: false,
        ...(hasToStay && {payingPolicyID: findPolicyOfFeed(store, Number(fundID), bank)}),
        comment: {liabilityType: hasToStay ? RESTRICT : ALLOW},
    };
}

/**
 * By the same rule as the app has for what people enter: no approver has acted on it. Where nobody approves, a report that nobody will pay either is
 * done as soon as it is made.
 */
function takesCharges(store: RecordStore, report: Report, policy: Policy): boolean {
    const {reportID, statusNum = STATUS_NUM.OPEN} = report;
    if (isInstantSubmitEnabled(policy) && isSubmitAndClose(policy)) {
        const isNeverPaid = statusNum !== STATUS_NUM.OPEN && policy.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
        const expenses = listExpenses(store, reportID);
        if (isNeverPaid || (expenses.length > 0 && expenses.every(({reimbursable}) => reimbursable === false))) {
            return false;
        }
    }
    return statusNum <= STATUS_NUM.SUBMITTED && !isPartlyApproved(report);
}

/** The report of somebody's chat that still takes expenses, or a new one. */
function findOpenReport(records: Records, policy: Policy, ownerAccountID: number, now: string): Report | undefined {
    const chat = findExpenseChat(records.store, policy.id, ownerAccountID);
    const latest = records.store.getReport(chat?.iouReportID ?? '');
    if (!chat || (latest?.chatReportID === chat.reportID && takesCharges(records.store, latest, policy))) {
        return chat && latest;
    }
    return createExpenseReport(records, {
        chat,
        ownerAccountID,
        created: now,
        currency: policy.outputCurrency,
        state: getStartState(policy),
        managerID: findFirstApprover(records, policy, ownerAccountID),
    });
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
 * left the workspace find it among their unreported expenses, and so does everybody when nobody knows what it comes to in the workspace's currency.
 *
 * @param records of the cardholder
 * @returns the ID of the expense
 */
export function announceCharge(records: Records, card: Card, {currency = CONST.CURRENCY.USD, ...charge}: Charge, now: string): string {
    const {store} = records;
    const ownerID = card.accountID ?? records.accountID;
    const fromCard = {...describeCard(store, card), ...charge, currency, amount: 0 - charge.amount, status: STATUS.PENDING, announced: now};
    const transaction: Transaction = {transactionID: createID(), category: '', tag: '', billable: false, inserted: now, ...fromCard};
    const known = findReceipt(store, ownerID, transaction);
    if (known?.isCertain) {
        const {reportID = '', transactionID} = known.receipt;
        // What somebody has typed no longer counts.
        records.mergeExpense(transactionID, {...fromCard, modifiedAmount: null, modifiedCreated: null, modifiedCurrency: null});
        endWaiting(records, transactionID);
        refreshExpenseReport(records, reportID, now);
        return transactionID;
    }
    const policy = store.getPolicy(findPolicyOfFeed(store, Number(card.fundID), card.bank) ?? '');
    const isMember = !!policy && !!store.getPolicyRole(policy.id, ownerID);
    const report = isMember && canConvert(currency, policy.outputCurrency) ? findOpenReport(records, policy, ownerID, now) : undefined;
    if (report) {
        addExpense(records, report, ownerID, {transaction, created: now});
        linkDuplicates(records, transaction.transactionID, now);
    } else {
        store.setTransactionOwner(transaction.transactionID, ownerID);
        records.merge(memberKey(COLLECTION.TRANSACTION, transaction.transactionID), {...transaction, reportID: UNREPORTED_REPORT_ID});
        records.addAction(provideSelfChat(records, ownerID, now), buildTrackAction(now, ownerID, transaction));
    }
    if (known) {
        askAboutPurchase(records, {receipt: known.receipt, charge: {...transaction, reportID: report?.reportID}}, now);
    }
    return transaction.transactionID;
}

/** The bank has booked a charge. @param amount what it came to in the end @returns whether that is something else than was announced */
export function bookCharge(records: Records, transactionID: string, now: string, amount?: number): boolean {
    const transaction = records.store.getTransaction(transactionID);
    if (transaction?.status !== STATUS.PENDING) {
        return false;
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
    return booked !== undefined && booked !== getStoredAmount(transaction);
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

/** The owner of a receipt has a card of the workspace: the charge for it is still to come. */
export function awaitCharge(records: Records, transactionID: string, now: string): void {
    const transaction = records.store.getTransaction(transactionID);
    const report = records.store.getReport(transaction?.reportID ?? '');
    const ownerID = records.store.getTransactionOwner(transactionID);
    const isClaimed = report?.type === CONST.REPORT.TYPE.EXPENSE && !!transaction && isReceipt(transaction);
    const card = isClaimed && report.policyID && ownerID ? findCardOf(records.store, report.policyID, ownerID) : undefined;
    if (card && report) {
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
