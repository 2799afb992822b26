import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getLastFourDigits} from '@/libs/model/BankAccountUtils/facts/accounts';
import {isOpenBankAccount} from '@/libs/model/PaymentUtils/facts/paymentTypes';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {convert} from '../reports/exchangeRates';
import {mayServe} from './accountShares';

/**
 * The end of the number from which an invoice is paid. Nothing when the payer has no such account.
 *
 * @param customerID the workspace that owes it, or none when the payer does
 * @param methodID the account or card that was picked. Without one, any will do.
 */
export function findInvoiceSource(store: RecordStore, payerID: number, customerID: string | undefined, methodID?: number): string | undefined {
    const accounts = Object.entries(store.getOwn(payerID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {}).flatMap(([id, account]) =>
        isOpenBankAccount(account) && mayServe(store, Number(id), payerID, customerID) ? [{id, number: account.accountData?.accountNumber}] : [],
    );
    const cards = Object.entries(store.getOwn(payerID, KORUNDKEYS.FUND_LIST) ?? {}).map(([id, card]) => ({id, number: card.accountData?.cardNumber}));
    const source = [...accounts, ...cards].find(({id}) => !methodID || id === String(methodID));
    return source && getLastFourDigits(source.number);
}

/** What customers have paid and what hasn't gone to the workspace's bank account yet. */
export function refreshInvoiceBalance(records: Records, reportID: string | null): void {
    const {store} = records;
    const report = reportID ? store.getReport(reportID) : undefined;
    if (report?.type === CONST.REPORT.TYPE.INVOICE && report.policyID) {
        refreshBalanceOf(records, report.policyID);
    }
}

export function refreshBalanceOf(records: Records, policyID: string): void {
    const {store} = records;
    const policy = store.getPolicy(policyID);
    if (!policy) {
        return;
    }
    const payments = store.database.all<{amount: number; currency: string}>(
        `SELECT transfers.amount, transfers.currency FROM transfers JOIN records ON records.key = ? || transfers.reportID
        WHERE transfers.ended IS NULL AND json_extract(records.value, '$.type') = ? AND json_extract(records.value, '$.policyID') = ?`,
        ...[KORUNDKEYS.COLLECTION.REPORT, CONST.REPORT.TYPE.INVOICE, policy.id],
    );
    const stripeConnectAccountBalance = payments.reduce((sum, {amount, currency}) => sum + convert(amount, currency, policy.outputCurrency ?? currency), 0);
    if (stripeConnectAccountBalance !== (policy.invoice?.bankAccount?.stripeConnectAccountBalance ?? 0)) {
        records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id), {invoice: {bankAccount: {stripeConnectAccountBalance}}});
    }
}
