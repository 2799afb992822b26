import {CONST} from '@/CONST';
import {
    getAmount,
    getBillable,
    getCardID,
    getCardName,
    getCategory,
    getCurrency,
    getDescription,
    getMCCGroup,
    getOriginalAmount,
    getOriginalCurrency,
    getRateID,
    getReimbursable,
    getTag,
    getTaxAmount,
    getTaxCode,
} from '@/libs/model/TransactionUtils/facts/fields';
import {isManualDistanceRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils/facts/states';
import {getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import {getWaypoints} from '@/libs/model/TransactionUtils/facts/waypoints';
import {getAttendees} from '@/libs/model/TransactionUtils/relations/attendees';
import {getFormattedCreated, getFormattedPostedDate} from '@/libs/model/TransactionUtils/relations/dates';
import {getMerchant} from '@/libs/model/TransactionUtils/relations/merchant';
import type {Maybe, OriginalMessageModifiedExpense, PersonalDetails, Policy, Report, Transaction, TransactionChanges} from '@/types';
import {isExpenseReport} from '../facts/kinds';
import {getReportOrDraftReport} from './lookups';

export type TransactionDetails = NonNullable<ReturnType<typeof getTransactionDetails>>;

/** The values of an expense as editors and screens show them. One from a search brings its report along. */
export function getTransactionDetails(
    transaction: Maybe<Transaction & {report?: Report}>,
    createdDateFormat: string = CONST.DATE.FNS_FORMAT_STRING,
    policy?: Maybe<Policy>,
    allowNegativeAmount = false,
    disableOppositeConversion = false,
    currentUser?: Maybe<PersonalDetails>,
) {
    if (!transaction) {
        return undefined;
    }
    const isFromExpenseReport = isExpenseReport(transaction.report ?? getReportOrDraftReport(transaction.reportID));
    const distance = isManualDistanceRequest(transaction) ? (transaction.comment?.customUnit?.quantity ?? undefined) : undefined;
    return {
        created: getFormattedCreated(transaction, createdDateFormat),
        amount: getAmount(transaction, isFromExpenseReport, isExpenseUnreported(transaction), allowNegativeAmount, disableOppositeConversion),
        attendees: getAttendees(transaction, currentUser),
        taxAmount: getTaxAmount(transaction, isFromExpenseReport),
        taxCode: getTaxCode(transaction),
        currency: getCurrency(transaction),
        comment: getDescription(transaction),
        merchant: getMerchant(transaction, policy),
        waypoints: getWaypoints(transaction),
        customUnitRateID: getRateID(transaction),
        category: getCategory(transaction),
        reimbursable: getReimbursable(transaction),
        billable: getBillable(transaction),
        tag: getTag(transaction),
        mccGroup: getMCCGroup(transaction),
        cardID: getCardID(transaction),
        cardName: getCardName(transaction),
        originalAmount: getOriginalAmount(transaction),
        originalCurrency: getOriginalCurrency(transaction),
        postedDate: getFormattedPostedDate(transaction),
        transactionID: transaction.transactionID,
        ...(distance !== undefined && {distance}),
    };
}

const toWord = (flag: boolean | undefined, word: string) => (flag ? word : `non-${word}`);

/** The old and the new value of all that an edit changes, from which the message about it is written. */
export function getModifiedExpenseOriginalMessage(
    before: Maybe<Transaction>,
    changes: TransactionChanges,
    isFromExpenseReport: boolean,
    policy: Maybe<Policy>,
    after?: Maybe<Transaction>,
    allowNegative = false,
): OriginalMessageModifiedExpense {
    const has = (field: keyof TransactionChanges) => field in changes;
    const oldAmount = getAmount(before, isFromExpenseReport, false, allowNegative);
    const oldCurrency = getCurrency(before);
    // Tax follows the amount, and its amount follows its rate: only what the user changed is told.
    const isAmountChanged = has('amount') || has('currency');
    const isTaxRateChanged = has('taxCode') && !isAmountChanged;
    const isTaxAmountChanged = has('taxAmount') && !isAmountChanged && !has('taxCode');
    const unit = after?.comment?.customUnit;
    const isPricedAnew = (has('customUnitRateID') && !!unit?.customUnitRateID) || (has('distance') && !!unit?.quantity);
    return {
        ...(has('comment') && {oldComment: getDescription(before), newComment: changes.comment}),
        ...(has('created') && {oldCreated: getFormattedCreated(before), created: changes.created}),
        ...(has('merchant') && {oldMerchant: getMerchant(before), merchant: changes.merchant}),
        ...(has('attendees') && {oldAttendees: getAttendees(before), newAttendees: changes.attendees}),
        ...(isAmountChanged && {oldAmount, amount: changes.amount ?? oldAmount, oldCurrency, currency: changes.currency ?? oldCurrency}),
        ...(has('category') && {oldCategory: getCategory(before), category: changes.category}),
        ...(has('tag') && {oldTag: getTag(before), tag: changes.tag}),
        ...(isTaxRateChanged && {
            oldTaxRate: before?.taxValue ?? getTaxValue(policy, before, getTaxCode(before)),
            taxRate: changes.taxCode && getTaxValue(policy, before, changes.taxCode),
        }),
        ...(isTaxAmountChanged && {oldTaxAmount: getTaxAmount(before, isFromExpenseReport), taxAmount: changes.taxAmount, currency: oldCurrency}),
        ...(has('reimbursable') && {
            oldReimbursable: toWord(getReimbursable(before), 'reimbursable'),
            reimbursable: toWord(changes.reimbursable, 'reimbursable'),
        }),
        ...(has('billable') && {oldBillable: toWord(getBillable(before), 'billable'), billable: toWord(changes.billable, 'billable')}),
        ...(isPricedAnew && {
            // The new amount has no sign, so the old one must not get one on a report between people.
            oldAmount: getAmount(before, isFromExpenseReport, isExpenseUnreported(before)),
            oldCurrency,
            oldMerchant: getMerchant(before),
            amount: Math.abs(Number(after?.modifiedAmount ?? 0)),
            currency: after?.modifiedCurrency ?? CONST.CURRENCY.USD,
            merchant: after?.modifiedMerchant,
        }),
    };
}
