/** The server gives each of a group of expenses that look alike a violation that names the others. */
import {CONST} from '@/CONST';
import {isReportApproved} from '@/libs/model/ReportUtils/facts/states';
import {isSettled} from '@/libs/model/ReportUtils/relations/states';
import {getPolicy, getPolicyCategories} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Maybe, PolicyCategories, Report, ReviewDuplicates, Transaction, TransactionViolation, TransactionViolations} from '@/types';
import {getBillable, getCategory, getDescription, getReimbursable, getTag, getTaxCode} from '../facts/fields';
import {isManagedCardTransaction} from '../facts/kinds';
import {isMerchantMissing} from '../facts/states';
import {getMerchant} from './merchant';
import {isViolationDismissed, readViolations, type Viewer, type ViolationSource} from './violations';

export function isDuplicateViolation(violation: TransactionViolation): boolean {
    return violation.name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION;
}

export function isDuplicate(transaction: Maybe<Transaction>, ...rest: [...Viewer, violations?: Maybe<TransactionViolations>]): boolean {
    const [email, accountID, report, policy, violations] = rest;
    const violation = readViolations(transaction?.transactionID, violations)?.find(isDuplicateViolation);
    return !!violation && !isViolationDismissed(transaction, violation, email, accountID, report, policy);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function hasDuplicateTransactions(...rest: [...Viewer, source?: ViolationSource]): boolean {
    const [email, accountID, report, policy, source] = rest;
    return getReportTransactions(report?.reportID).some((one) => isDuplicate(one, email, accountID, report, policy, readViolations(one.transactionID, source)));
}

/** What has been approved or paid can no longer be merged away. */
export function removeSettledAndApprovedTransactions(transactions: ReadonlyArray<Maybe<Transaction>>): Transaction[] {
    return transactions.filter((transaction): transaction is Transaction => {
        const report = getReport(transaction?.reportID);
        return !!transaction && !isSettled(report) && !isReportApproved({report});
    });
}

/** The duplicates that can go, or be put on hold, when another one is kept. What a card has paid can only be the one, or it would be paid twice. */
export const listReplaceable = (duplicates: ReadonlyArray<Maybe<Transaction>>): Transaction[] =>
    duplicates.some(isManagedCardTransaction) ? [] : removeSettledAndApprovedTransactions(duplicates);

/** In the order in which the review asks about them. */
export const DUPLICATE_REVIEW_FIELDS = ['merchant', 'category', 'tag', 'description', 'taxCode', 'billable', 'reimbursable'] as const;

export type ReviewField = (typeof DUPLICATE_REVIEW_FIELDS)[number];

/** For each field in which the duplicates differ, the values to choose from. */
export type ReviewChoices = Partial<Record<ReviewField, ReadonlyArray<ReviewDuplicates[ReviewField]>>>;

/** The values on which duplicates agree, and the fields in which the user has to choose. What the workspace no longer offers is no choice. */
export function compareDuplicateTransactionFields(
    reviewed: Maybe<Transaction>,
    duplicates: ReadonlyArray<Maybe<Transaction>> | undefined,
    report: Maybe<Report>,
    transactionID?: string,
    categories: Maybe<PolicyCategories> = getPolicyCategories(report?.policyID),
): {keep: ReviewDuplicates; change: ReviewChoices} {
    const all = removeSettledAndApprovedTransactions([reviewed, ...(duplicates ?? [])]);
    const kept = all.find((one) => one.transactionID === transactionID) ?? all[0];
    const taxes = getPolicy(report?.policyID)?.taxRates?.taxes;
    const keep: ReviewDuplicates = kept?.comment ? {comment: kept.comment} : {};
    const change: ReviewChoices = {};

    function compare<Field extends ReviewField>(
        field: Field,
        read: (one: Transaction) => ReviewDuplicates[Field],
        isOffered: (value: string) => boolean = () => true,
    ) {
        const values = [...new Set(all.map(read))];
        const choices = values.length > 1 ? values.filter((value) => typeof value !== 'string' || !value || isOffered(value)) : values;
        if (choices.length > 1) {
            change[field] = choices;
        } else if (kept) {
            keep[field] = choices[0] ?? read(kept);
        }
    }

    compare('merchant', (one) => (isMerchantMissing(one) ? '' : getMerchant(one)));
    compare('category', getCategory, (name) => !categories || !!categories[name]?.enabled);
    compare('tag', (one) => getTag(one));
    compare('description', getDescription);
    compare('taxCode', getTaxCode, (code) => !taxes || (!!taxes[code] && !taxes[code].isDisabled));
    compare('billable', getBillable);
    // What a company's card has paid is not paid back because its duplicate would be.
    compare('reimbursable', (one) => getReimbursable(isManagedCardTransaction(kept) ? kept : one));
    return {keep, change};
}
