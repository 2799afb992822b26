import {WRITE_COMMANDS} from '@/COMMANDS';
import {isEqual} from '@/korund';
import {editExpense} from '@/libs/actions/IOU/editExpense/buildEdit';
import {Ledger} from '@/libs/actions/IOU/editExpense/Ledger';
import {moveExpense, removeExpense} from '@/libs/actions/IOU/editExpense/steps';
import {type MergeField, readMergeField} from '@/libs/model/MergeTransactionUtils';
import {getCurrency, getRateID, getWaypoints, isDistanceRequest, isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Maybe, MergeTransaction, Policy, PolicyCategories, PolicyTagLists, Transaction, TransactionCustomUnit} from '@/types';

type Merge = {
    mergeTransaction: MergeTransaction;
    targetTransaction: Transaction;
    sourceTransaction: Transaction;
    policy?: Maybe<Policy>;
    policyTags?: Maybe<PolicyTagLists>;
    policyCategories?: Maybe<PolicyCategories>;
};

/** The chosen values that the target doesn't have yet. */
function findChanges(target: Transaction, state: MergeTransaction) {
    const changed = <Field extends MergeField>(field: Field) => (isEqual(state[field], readMergeField(target, field)) ? undefined : state[field]);
    return {
        amount: changed('amount'),
        currency: state.currency === getCurrency(target) ? undefined : state.currency,
        merchant: changed('merchant') || undefined,
        created: changed('created'),
        category: changed('category'),
        tag: changed('tag'),
        comment: changed('description'),
        attendees: changed('attendees'),
        reimbursable: changed('reimbursable'),
        billable: changed('billable'),
    };
}

/** How far, and at which rate. */
const describeUnit = (unit: TransactionCustomUnit | undefined) => unit && [unit.quantity, unit.distanceUnit, unit.customUnitRateID].join(' ');

/** The target takes the source's receipt, and its way, where those were chosen. Otherwise it keeps its own. */
function takeBelongings(ledger: Ledger, target: Transaction, source: Transaction, state: MergeTransaction) {
    const isSourceChosen = (chosen: unknown, read: (one: Transaction) => unknown) =>
        !!chosen && isEqual(chosen, read(source)) && !isEqual(chosen, read(target));
    const takesReceipt = isSourceChosen(state.receipt?.source, ({receipt}) => receipt?.source);
    const takesWay =
        isDistanceRequest(target) &&
        (isSourceChosen(state.waypoints, getWaypoints) || isSourceChosen(describeUnit(state.customUnit), ({comment}) => describeUnit(comment?.customUnit)));
    const {comment, filename, iouRequestType, receipt, routes, transactionID} = source;
    const way = {
        routes,
        // An expense that says its kind with an empty word has none.
        ...(iouRequestType && {iouRequestType}),
        comment: {...target.comment, customUnit: comment?.customUnit, waypoints: getWaypoints(source)},
        // Each rate may have a tax of its own.
        taxCode: getRateID(source) === getRateID(target) ? target.taxCode : undefined,
    };
    ledger.putPendingExpense({...target, ...(takesReceipt && {receipt, filename}), ...(takesWay && way)});
    return {receiptTransactionID: takesReceipt ? transactionID : undefined, routeTransactionID: takesWay ? transactionID : undefined};
}

/** Two expenses become one: the target takes the chosen values and goes to the chosen report, and the source is deleted. */
export function mergeTransactionRequest(merge: Merge): void {
    const {mergeTransaction: state, policy, policyTags: policyTagList, policyCategories} = merge;
    const {transactionID} = merge.targetTransaction;
    const sourceID = merge.sourceTransaction.transactionID;
    const [target, source] = [getTransaction(transactionID), getTransaction(sourceID)];
    const ledger = new Ledger({policy, policyTagList, policyCategories});
    // One that only a search has shown is left to the server.
    const belongings = takeBelongings(target ? ledger : new Ledger(), target ?? merge.targetTransaction, source ?? merge.sourceTransaction, state);
    // With another way the amount is told even when it is the same: the tax follows it.
    const changes = {...findChanges(target ?? merge.targetTransaction, state), ...(belongings.routeTransactionID && {amount: state.amount})};
    const {taxAmount, taxCode} = editExpense(ledger, {transactionID, transactionChanges: changes, shouldBuildOptimisticModifiedExpenseReportAction: false});
    if (source) {
        removeExpense(ledger, source);
    }
    const {reportID} = state;
    const merged = ledger.getExpense(transactionID);
    const hasOtherAmount = changes.amount !== undefined || !!changes.currency;
    // What an amount comes to in the report's currency goes with it. Only the server could work that out.
    const edited = merged && hasOtherAmount ? {...merged, convertedAmount: merge.sourceTransaction.convertedAmount} : merged;
    if (edited) {
        ledger.putExpense(edited);
    }
    const newReport = getReport(reportID);
    const isMoved = !!edited && reportID !== edited.reportID && (!!newReport || isExpenseUnreported({reportID}));
    const reportActionID = isMoved ? moveExpense(ledger, edited, newReport) : undefined;
    // The user is led to the chosen report, and after a refusal that may hold only one of the two.
    for (const mergedID of [transactionID, sourceID]) {
        ledger.showErrorOn(mergedID, 'iou.error.genericMergeFailureMessage');
    }
    const attendees = changes.attendees && JSON.stringify(changes.attendees);
    write(
        WRITE_COMMANDS.MERGE_TRANSACTION,
        {transactionID, transactionIDList: [sourceID], ...changes, ...belongings, attendees, taxAmount, taxCode, reportID, reportActionID},
        ledger.finish(),
    );
}
