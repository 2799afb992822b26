import {CONST} from '@/CONST';
import {getCreatedDay, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {canGoToWorkspace, isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import type {Report, Transaction} from '@/types';
import {getStoredAmount, toStoredAmount} from '../../records/reports/moneyReports';
import {Refusal} from '../Refusal';

// What a card has paid is over: neither the amount nor the day can change, and a company's money stays with the company.

type Entry = Partial<Pick<Transaction, 'amount' | 'created' | 'currency' | 'reimbursable'>>;

/** @param entry what somebody says of the expense, with the amount as it was spent */
export function requireAsPaid(old: Transaction, report: Report | undefined, {amount, created, currency, reimbursable}: Entry): void {
    const isOtherAmount = amount !== undefined && amount !== toStoredAmount(report, getStoredAmount(old));
    const isOtherCurrency = currency !== undefined && currency !== getCurrency(old);
    const isOtherDay = created !== undefined && created !== getCreatedDay(old);
    // What the company has paid already is not paid to anybody once more.
    const isClaimed = !!reimbursable && !old.reimbursable;
    if (isManagedCardTransaction(old) && (isOtherAmount || isOtherCurrency || isOtherDay || isClaimed)) {
        throw Refusal.notAllowed(`What a card has paid for expense "${old.transactionID}" cannot be changed.`);
    }
}

/** What a company has paid is in its books or in nobody's. Elsewhere it could be claimed once more, and the company would not know what it paid for. */
export function requireHomeOf(expenses: readonly Transaction[], {type, policyID}: Pick<Report, 'policyID' | 'type'>): void {
    const stray = expenses.find((expense) => !canGoToWorkspace(expense, type === CONST.REPORT.TYPE.EXPENSE ? policyID : undefined));
    if (stray) {
        throw Refusal.notAllowed(
            `Expense "${stray.transactionID}" was paid with a card of workspace "${stray.payingPolicyID}", and belongs there.`,
            CONST.REFUSAL_REASON.PAID_BY_COMPANY,
        );
    }
}
