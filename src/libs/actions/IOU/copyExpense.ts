import {CONST} from '@/CONST';
import {getDistanceInMeters, getTripTax, priceTrip} from '@/libs/model/DistanceRequestUtils';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {findSelfDMReportID, getTransactionDetails, isIOUReport} from '@/libs/model/ReportUtils';
import {getAmount, getIncludedTax, getStoredMerchant, getTaxAmount, getTaxValue, hasDistanceCustomUnit} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Policy, PolicyCategories, QuickAction, Report, Transaction} from '@/types';
import {getMoneyRequestParticipantsFromReport} from './draftFields';
import type {EnteredExpense} from './enteredExpense';
import {createRequest} from './requestMoney';
import {getToday} from './today';
import {createTrackedExpense} from './trackExpense';

/** A saved expense as somebody would enter it again. Its receipt and its link to a split stay behind. */
function toEnteredExpense(transaction: Transaction): EnteredExpense {
    const isStoredNegated = !isIOUReport(getReport(transaction.reportID));
    const {
        attendees,
        billable,
        category,
        comment = '',
        created = '',
        currency = '',
        reimbursable,
        tag,
        taxCode,
        waypoints,
    } = getTransactionDetails(transaction) ?? {};
    const unit = hasDistanceCustomUnit(transaction) ? transaction.comment?.customUnit : undefined;
    return {
        attendees,
        billable,
        category,
        created,
        currency,
        reimbursable,
        tag,
        taxCode,
        waypoints,
        amount: getAmount(transaction, isStoredNegated),
        taxAmount: getTaxAmount(transaction, isStoredNegated),
        merchant: getStoredMerchant(transaction),
        comment: Parser.htmlToMarkdown(comment),
        customUnitRateID: unit?.customUnitRateID,
        distance: unit?.quantity ?? undefined,
    };
}

/** The same way at the present rate, which may count in another unit by now. */
function withPresentPrice(entered: EnteredExpense, transaction: Transaction, policy: Maybe<Policy>): EnteredExpense {
    const {customUnitRateID} = entered;
    const meters = getDistanceInMeters(transaction, transaction.comment?.customUnit?.distanceUnit);
    const {amount, currency, customUnit} = priceTrip(policy, {customUnitRateID, currency: entered.currency, meters});
    const trip = {...transaction, modifiedAmount: amount, modifiedCurrency: currency, comment: {...transaction.comment, customUnit}};
    const tax = getTripTax(policy, trip, customUnit.customUnitRateID === customUnitRateID ? entered.taxCode : undefined);
    return {...entered, distance: customUnit.quantity ?? undefined, taxCode: tax?.taxCode ?? '', taxAmount: tax?.taxAmount ?? 0};
}

/** A copy names the rate as it is now. If the workspace has changed it since, the old tax would not fit. */
function withPresentTax(entered: EnteredExpense, transaction: Transaction, policy: Maybe<Policy>): EnteredExpense {
    if (hasDistanceCustomUnit(transaction)) {
        return withPresentPrice(entered, transaction, policy);
    }
    const percentage = getTaxValue(policy, transaction, entered.taxCode);
    const isChanged = !!percentage && !!transaction.taxValue && percentage !== transaction.taxValue;
    return isChanged ? {...entered, taxAmount: getIncludedTax(percentage, entered.amount, entered.currency)} : entered;
}

/** Makes the same expense again, dated today: in the workspace when there is one, else in the personal space. */
export function duplicateExpenseTransaction(
    transaction: Maybe<Transaction>,
    optimisticChatReportID: string,
    optimisticIOUReportID: string,
    _isASAPSubmitBetaEnabled: boolean,
    _quickAction: Maybe<QuickAction>,
    policy: Maybe<Policy>,
    policyCategories: Maybe<PolicyCategories>,
    report: Maybe<Report>,
): {iouReport?: Report} | undefined {
    if (!transaction) {
        return undefined;
    }
    const transactionParams = {
        ...withPresentTax(toEnteredExpense(transaction), transaction, policy),
        created: getToday(),
        isTestDrive: transaction.receipt?.isTestDriveReceipt,
    };
    if (!policy) {
        return createTrackedExpense({participantParams: {participant: {}}, transactionParams, shouldHandleNavigation: false});
    }
    const [participant = {}] = getMoneyRequestParticipantsFromReport(report, getCurrentUserAccountID());
    return createRequest(
        {
            report,
            optimisticChatReportID,
            optimisticIOUReportID,
            transactionParams,
            // The copies of one press lie together.
            existingIOUReport: getReport(optimisticIOUReportID),
            participantParams: {participant},
            policyParams: {policy, policyCategories},
            action: CONST.IOU.ACTION.CREATE,
            shouldHandleNavigation: false,
        },
        transaction.routes,
    );
}

/** Asks the other person of a debt for tracked expenses. */
export function convertBulkTrackedExpensesToIOU(transactionIDs: readonly string[], iouReportID: string): void {
    const report = getReport(iouReportID);
    const [participant] = getMoneyRequestParticipantsFromReport(report, getCurrentUserAccountID());
    if (!isIOUReport(report) || !participant) {
        return;
    }
    for (const transaction of transactionIDs.flatMap((transactionID) => getTransaction(transactionID) ?? [])) {
        const linkedTrackedExpenseReportAction = getIOUActionForReportID(findSelfDMReportID(), transaction.transactionID);
        createRequest({
            report,
            participantParams: {participant},
            // The distance is known. Typed in again, it would be one in the unit of the rate between people.
            transactionParams: {...toEnteredExpense(transaction), distance: undefined, linkedTrackedExpenseReportAction},
            action: CONST.IOU.ACTION.SUBMIT,
            shouldHandleNavigation: false,
            shouldPlaySound: false,
        });
    }
}
