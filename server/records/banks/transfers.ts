import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {hasCreditBankAccount} from '@/libs/model/BankAccountUtils/facts/accounts';
import {hasLedgerraPaymentMethod, isWalletActivated} from '@/libs/model/PaymentUtils/facts/paymentTypes';
import type {Report} from '@/types';
import {Refusal} from '../../commands/Refusal';
import {getWithdrawalKey, type Withdrawal} from '../../search/withdrawals';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {convert} from '../reports/exchangeRates';
import {getAmountDue, policyOf} from '../reports/moneyReports';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';
import {addBankDays} from './bankDays';
import {refreshInvoiceBalance} from './invoicePayments';

// Money moves here. Each transfer has two ends, so that none is made and none is lost: a bank account, of which only the owner's bank
// knows what is on it, or a wallet, whose balance is the sum of its transfers.

const {LEDGERRA, ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
const {STATE_NUM} = CONST.REPORT;
const {SETTLEMENT_STATUS, WITHDRAWAL_TYPE} = CONST.SEARCH;

/** So long a transfer between banks takes. */
export const TRANSFER_BANK_DAYS = 3;
/** So long money waits for somebody who has nowhere to receive it. */
const LONGEST_WAIT_MS = 30 * 24 * 60 * 60 * 1000;

export const TRANSFER_STATE = {
    ON_ITS_WAY: 'onItsWay',
    /** The money has come, and whom it is for has nowhere to receive it yet. */
    WAITING: 'waiting',
    ARRIVED: 'arrived',
    /** The payer's bank has refused it. */
    RETURNED: 'returned',
    CANCELED: 'canceled',
} as const;

export type Transfer = {
    transferID: number;
    reportID: string | null;
    payerID: number;
    payeeID: number;
    amount: number;
    fee: number;
    currency: string;
    isFromWallet: 0 | 1;
    isToWallet: 0 | 1;
    state: (typeof TRANSFER_STATE)[keyof typeof TRANSFER_STATE];
    sent: string;
    /** When banks are done with it, in milliseconds. */
    due: number;
    ended: string | null;
};

const {ARRIVED, CANCELED, ON_ITS_WAY, RETURNED, WAITING} = TRANSFER_STATE;

const toTime = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`);

/** In cents: wallets hold dollars. */
export function getWalletBalance({database}: RecordStore, accountID: number): number {
    const row = database.get<{balance: number | null}>(
        `SELECT SUM(
            CASE WHEN isToWallet = 1 AND payeeID = ?1 AND state = '${ARRIVED}' THEN amount ELSE 0 END
            - CASE WHEN isFromWallet = 1 AND payerID = ?1 AND state NOT IN ('${RETURNED}', '${CANCELED}') THEN amount + fee ELSE 0 END
        ) AS balance FROM transfers WHERE payerID = ?1 OR payeeID = ?1`,
        accountID,
    );
    return row?.balance ?? 0;
}

/** The wallet's page shows what its transfers come to. */
function refreshBalance(records: Records, accountID: number): void {
    const currentBalance = getWalletBalance(records.store, accountID);
    if (currentBalance !== (records.store.getOwn(accountID, KORUNDKEYS.USER_WALLET)?.currentBalance ?? 0)) {
        records.mergeOwn(KORUNDKEYS.USER_WALLET, {currentBalance}, accountID);
    }
}

function canReceive(store: RecordStore, {isToWallet, payeeID, reportID}: Pick<Transfer, 'isToWallet' | 'payeeID' | 'reportID'>): boolean {
    if (isToWallet) {
        return isWalletActivated(store.getOwn(payeeID, KORUNDKEYS.USER_WALLET));
    }
    const report = reportID ? store.getReport(reportID) : undefined;
    if (report?.type === CONST.REPORT.TYPE.INVOICE) {
        return !!policyOf({store}, report)?.invoice?.bankAccount?.transferBankAccountID;
    }
    return !reportID || hasCreditBankAccount(store.getOwn(payeeID, KORUNDKEYS.BANK_ACCOUNT_LIST));
}

function setState(records: Records, {transferID, payerID, payeeID, reportID}: Transfer, state: Transfer['state'], now: string): void {
    records.store.database.run('UPDATE transfers SET state = ?, ended = ? WHERE transferID = ?', state, state === WAITING ? null : now, transferID);
    refreshBalance(records, payerID);
    refreshBalance(records, payeeID);
    refreshInvoiceBalance(records, reportID);
}

/** Hands over what has come, or keeps it for somebody who has no account yet. */
function deliver(records: Records, transfer: Transfer, now: string): boolean {
    const hasArrived = canReceive(records.store, transfer);
    setState(records, transfer, hasArrived ? ARRIVED : WAITING, now);
    return hasArrived;
}

type NewTransfer = Omit<Transfer, 'due' | 'ended' | 'sent' | 'state' | 'transferID'> & {isInstant: boolean};

function save({store}: Records, transfer: Omit<Transfer, 'ended' | 'transferID'>): Transfer {
    const {reportID, payerID, payeeID, amount, fee, currency, isFromWallet, isToWallet, state, sent, due} = transfer;
    const transferID = store.database.insert(
        `INSERT INTO transfers (reportID, payerID, payeeID, amount, fee, currency, isFromWallet, isToWallet, state, sent, due)
        VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
        ...[reportID, payerID, payeeID, amount, fee, currency, isFromWallet, isToWallet, state, sent, due],
    );
    return {...transfer, transferID, ended: null};
}

function send(records: Records, {isInstant, ...transfer}: NewTransfer, now: string): void {
    const due = isInstant ? toTime(now) : addBankDays(toTime(now), TRANSFER_BANK_DAYS);
    const started = save(records, {...transfer, state: ON_ITS_WAY, sent: now, due});
    if (isInstant) {
        deliver(records, started, now);
    } else {
        refreshBalance(records, started.payerID);
        refreshInvoiceBalance(records, started.reportID);
    }
}

/** One between banks that has come, for somebody who has nowhere to receive it. */
export function addWaitingPayment(records: Records, payment: Pick<Transfer, 'amount' | 'currency' | 'payeeID' | 'payerID' | 'reportID'>, sent: string): void {
    save(records, {...payment, fee: 0, isFromWallet: 0, isToWallet: 0, state: WAITING, sent, due: toTime(sent)});
    refreshInvoiceBalance(records, payment.reportID);
}

/** What left the workspace's account, for its reconciliation. */
function noteWithdrawal({store}: Records, report: Report, now: string): void {
    const {accountNumber = '', addressName = '', bankName: bank} = policyOf({store}, report)?.achAccount ?? {};
    const {PENDING: state} = SETTLEMENT_STATUS;
    const bankName = bank || addressName;
    const withdrawal: Withdrawal = {entryID: report.reportID, accountNumber, bankName, debitPosted: now, type: WITHDRAWAL_TYPE.REIMBURSEMENT, state};
    store.set(getWithdrawalKey(report.reportID), withdrawal);
}

/** Friends are paid from an enabled wallet that a bank account fills, and reports from the workspace's open account. */
function hasSource(records: Records, {type, ...report}: Report, payerID: number): boolean {
    const {store} = records;
    const accounts = store.getOwn(payerID, KORUNDKEYS.BANK_ACCOUNT_LIST);
    const funds = store.getOwn(payerID, KORUNDKEYS.FUND_LIST);
    if (type === CONST.REPORT.TYPE.IOU) {
        return isWalletActivated(store.getOwn(payerID, KORUNDKEYS.USER_WALLET)) && hasLedgerraPaymentMethod(funds, accounts);
    }
    // The customer of an invoice has named theirs.
    if (type === CONST.REPORT.TYPE.INVOICE) {
        return true;
    }
    return policyOf(records, {type, ...report})?.achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN;
}

/**
 * Moves the money of a payment. Debts are paid wallet to wallet: at once when the payer's balance will do, otherwise out of their bank.
 * Everything else goes from bank to bank. What was paid elsewhere moves no money here.
 */
export function sendPayment(records: Records, report: Report, payerID: number, paymentMethod: string, now: string, due = getAmountDue(report)): void {
    const {store} = records;
    const {currency = CONST.CURRENCY.USD, ownerAccountID, reportID, type} = report;
    const payeeID = type === CONST.REPORT.TYPE.INVOICE ? policyOf(records, report)?.ownerAccountID : ownerAccountID;
    if (paymentMethod === ELSEWHERE || !payeeID || due <= 0) {
        return;
    }
    const isDebt = type === CONST.REPORT.TYPE.IOU;
    const isToWallet = Number(isDebt && paymentMethod === LEDGERRA) as 0 | 1;
    if (store.accounts.get(payeeID).isClosed && (isToWallet || !canReceive(store, {isToWallet, payeeID, reportID}))) {
        throw Refusal.notAllowed(`Who is paid by report "${reportID}" has closed their account.`, CONST.REFUSAL_REASON.ACCOUNT_CLOSED);
    }
    if (!hasSource(records, report, payerID)) {
        throw Refusal.notAllowed(`There is no account yet from which report "${reportID}" could be paid.`, CONST.REFUSAL_REASON.NO_ACCOUNT);
    }
    const amount = isToWallet ? convert(due, currency, CONST.CURRENCY.USD) : due;
    const isFromWallet = Number(isToWallet && getWalletBalance(store, payerID) >= amount) as 0 | 1;
    const transfer = {reportID, payerID, payeeID, amount, fee: 0, currency: isToWallet ? CONST.CURRENCY.USD : currency, isFromWallet, isToWallet};
    send(records, {...transfer, isInstant: !!isFromWallet}, now);
    if (type === CONST.REPORT.TYPE.EXPENSE) {
        noteWithdrawal(records, report, now);
    }
}

/** Moves a whole balance out of the wallet, less the fee. */
export function withdrawBalance(records: Records, balance: number, fee: number, isInstant: boolean, now: string): void {
    const {accountID} = records;
    const ends = {reportID: null, payerID: accountID, payeeID: accountID, isFromWallet: 1, isToWallet: 0} as const;
    send(records, {...ends, amount: balance - fee, fee, currency: CONST.CURRENCY.USD, isInstant}, now);
}

function listTransfers({database}: RecordStore, where: string, ...values: Array<number | string>): Transfer[] {
    return database.all<Transfer>(`SELECT * FROM transfers WHERE ${where} ORDER BY transferID`, ...values);
}

/** Whether money is still to come into somebody's wallet, out of it into their bank, or waits until they can receive it. Invoices are the workspace's. */
export const hasMoneyOnItsWay = (store: RecordStore, accountID: number): boolean =>
    listTransfers(store, 'payeeID = ? AND ended IS NULL', accountID).some(({isToWallet, reportID, state}) => {
        const isInvoice = store.getReport(reportID ?? '')?.type === CONST.REPORT.TYPE.INVOICE;
        return isToWallet || !reportID || (state === WAITING && !isInvoice);
    });

/** Takes the money back before it has gone. */
export function cancelPaymentOf(records: Records, reportID: string, now: string): void {
    for (const transfer of listTransfers(records.store, 'reportID = ? AND ended IS NULL', reportID)) {
        setState(records, transfer, CANCELED, now);
    }
    records.store.set(getWithdrawalKey(reportID), undefined);
}

/** Whether a payment is on its way to somebody who has nowhere to receive it. */
export const waitsForPayee = (store: RecordStore, reportID: string): boolean =>
    listTransfers(store, 'reportID = ? AND ended IS NULL', reportID).some((transfer) => !canReceive(store, transfer));

/** Somebody has a wallet or an account now, so what waited for that is theirs. */
export function deliverWaiting(records: Records, accountID: number, now: string): void {
    deliverAll(records, listTransfers(records.store, 'payeeID = ? AND ended IS NULL', accountID), now);
}

/** The workspace has an account for its invoices now, whoever owned it when they were paid. */
export function deliverInvoices(records: Records, policyID: string, now: string): void {
    const isOfWorkspace = ({reportID}: Transfer) => {
        const report = reportID ? records.store.getReport(reportID) : undefined;
        return report?.type === CONST.REPORT.TYPE.INVOICE && report.policyID === policyID;
    };
    deliverAll(records, listTransfers(records.store, 'ended IS NULL').filter(isOfWorkspace), now);
}

function deliverAll(records: Records, transfers: Transfer[], now: string): void {
    for (const transfer of transfers) {
        const hasArrived = transfer.state === WAITING && deliver(records, transfer, now);
        const report = transfer.reportID ? records.store.getReport(transfer.reportID) : undefined;
        const isDone = hasArrived && report?.stateNum === STATE_NUM.BILLING;
        if (report && (isDone || (report.isWaitingOnBankAccount && (hasArrived || canReceive(records.store, transfer))))) {
            const move = {isWaitingOnBankAccount: false, ...(isDone && {stateNum: STATE_NUM.AUTOREIMBURSED})};
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID), move);
            refreshExpenseReport(records, report.reportID, now);
        }
    }
}

/** Two accounts have become one, and so have their wallets. */
export function moveTransfers(records: Records, fromID: number, now: string): void {
    const {accountID, store} = records;
    store.database.run('UPDATE transfers SET payerID = ? WHERE payerID = ?', accountID, fromID);
    store.database.run('UPDATE transfers SET payeeID = ? WHERE payeeID = ?', accountID, fromID);
    deliverWaiting(records, accountID, now);
    refreshBalance(records, accountID);
}

/** Between banks, and done by this time. */
export function listDueTransfers(store: RecordStore, time: number): Transfer[] {
    return listTransfers(store, `state = '${ON_ITS_WAY}' AND due <= ?`, time);
}

/** Whoever has closed their account has no wallet any more, and may have removed their bank account before. */
const canReturn = (store: RecordStore, {isFromWallet, payerID}: Transfer): boolean =>
    !isFromWallet || !store.accounts.get(payerID).isClosed || hasCreditBankAccount(store.getOwn(payerID, KORUNDKEYS.BANK_ACCOUNT_LIST));

/** What has waited for too long. An invoice waits for its workspace, which can't be deleted before. */
export const listUnreceived = (store: RecordStore, time: number): Transfer[] =>
    listTransfers(store, `state = '${WAITING}' AND due <= ?`, time - LONGEST_WAIT_MS).filter(
        (transfer) => store.getReport(transfer.reportID ?? '')?.type !== CONST.REPORT.TYPE.INVOICE && canReturn(store, transfer),
    );

/** Nobody has received it, taken it back or returned it since it was listed. */
export const isUnchanged = ({database}: RecordStore, {state, transferID}: Transfer): boolean =>
    !!database.get('SELECT 1 FROM transfers WHERE transferID = ? AND state = ?', transferID, state);

/** @returns whether it has arrived. Otherwise it waits. */
export function completeTransfer(records: Records, transfer: Transfer, now: string): boolean {
    const {reportID} = transfer;
    const withdrawal = reportID ? records.store.get(getWithdrawalKey(reportID)) : undefined;
    if (reportID && withdrawal) {
        records.store.set(getWithdrawalKey(reportID), {...withdrawal, state: SETTLEMENT_STATUS.CLEARED});
    }
    return deliver(records, transfer, now);
}

/** The payer has their money again, and in their bank where they have closed the wallet that it came from. */
export function returnTransfer(records: Records, transfer: Transfer, now: string): void {
    const {reportID} = transfer;
    const withdrawal = reportID ? records.store.get(getWithdrawalKey(reportID)) : undefined;
    if (reportID && withdrawal) {
        records.store.set(getWithdrawalKey(reportID), {...withdrawal, state: SETTLEMENT_STATUS.FAILED});
    }
    setState(records, transfer, RETURNED, now);
    if (transfer.isFromWallet && records.store.accounts.get(transfer.payerID).isClosed) {
        withdrawBalance(records, transfer.amount + transfer.fee, 0, false, now);
    }
}

/** Whoever has ever paid from a wallet, or was paid into one. */
export function listWalletUsers({database}: RecordStore): number[] {
    return database
        .all<{accountID: number}>('SELECT payerID AS accountID FROM transfers WHERE isFromWallet = 1 UNION SELECT payeeID FROM transfers WHERE isToWallet = 1')
        .map(({accountID}) => accountID);
}

export type WalletMovement = {day: string; amount: number; kind: 'fee' | 'payment' | 'return' | 'transfer'; reportID: string | null; otherID: number};

/** What went into a wallet and out of it, in order. Together the amounts are its balance. */
export function listWalletMovements(store: RecordStore, accountID: number): WalletMovement[] {
    const movements = listTransfers(store, '(isFromWallet = 1 AND payerID = ?1) OR (isToWallet = 1 AND payeeID = ?1)', accountID).flatMap((transfer) => {
        const {amount, ended, fee, isFromWallet, isToWallet, payeeID, payerID, reportID, sent, state} = transfer;
        const kind = reportID ? 'payment' : 'transfer';
        const isBack = state === RETURNED || state === CANCELED;
        const list: WalletMovement[] = [];
        if (isFromWallet && payerID === accountID) {
            list.push({day: sent, amount: -amount, kind, reportID, otherID: payeeID});
            list.push(...(fee ? [{day: sent, amount: -fee, kind: 'fee', reportID, otherID: payeeID} as const] : []));
            list.push(...(isBack && ended ? [{day: ended, amount: amount + fee, kind: 'return', reportID, otherID: payeeID} as const] : []));
        }
        if (isToWallet && payeeID === accountID && state === ARRIVED && ended) {
            list.push({day: ended, amount, kind, reportID, otherID: payerID});
        }
        return list;
    });
    return movements.sort((one, other) => one.day.localeCompare(other.day));
}
