import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {
    buildOptimisticDismissedViolationReportAction,
    buildOptimisticHoldReportAction,
    buildOptimisticResolvedDuplicatesReportAction,
} from '@/libs/model/ReportUtils';
import {type buildMergeDuplicatesParams, findPicture, getCategory, getTaxAmount, getTaxCode, isOnHold} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getTransaction} from '@/libs/records/transactions';
import type {ReportAction, Transaction} from '@/types';
import {editExpense} from './editExpense/buildEdit';
import {Ledger} from './editExpense/Ledger';
import {findPlace, isDebt} from './editExpense/place';
import {removeExpense, unlinkDuplicates} from './editExpense/steps';

// The three ends of a review of expenses that look like one and the same.

type Review = ReturnType<typeof buildMergeDuplicatesParams> & {taxCode?: string};

function tellInThread(ledger: Ledger, transaction: Transaction | undefined, action: ReportAction): string {
    const threadID = transaction && findPlace(transaction).action?.childReportID;
    if (threadID) {
        ledger.addAction(threadID, action);
    }
    return action.reportActionID;
}

/** The expense that stays takes the chosen values, and a picture if it has none. Its amount and date are its own anyway. */
function keepOne(ledger: Ledger, transactionID: string, review: Review) {
    const {billable, comment, merchant, reimbursable, tag, taxCode} = review;
    const kept = getTransaction(transactionID);
    // Chosen anew, a category would bring the tax of its rule.
    const category = kept && review.category === getCategory(kept) ? undefined : review.category;
    // With the rate that it has it also keeps its tax, which may have been typed in.
    const taxAmount = kept && taxCode && taxCode === getTaxCode(kept) ? getTaxAmount(kept, !isDebt(kept)) : undefined;
    const chosen = {billable, category, comment, merchant: merchant || undefined, reimbursable, tag, taxCode: taxCode || undefined, taxAmount};
    const transactionIDList = review.transactionIDList.filter((id) => id !== transactionID);
    unlinkDuplicates(ledger, transactionID);
    if (kept) {
        ledger.putExpense({
            ...kept,
            ...findPicture(
                kept,
                transactionIDList.flatMap((id) => getTransaction(id) ?? []),
            ),
        });
    }
    const edit = editExpense(ledger, {transactionID, transactionChanges: chosen, shouldBuildOptimisticModifiedExpenseReportAction: false});
    for (const id of [transactionID, ...review.transactionIDList]) {
        ledger.showErrorOn(id, 'iou.error.genericMergeFailureMessage');
    }
    return {
        ...chosen,
        transactionID,
        taxCode: edit.taxCode ?? chosen.taxCode,
        taxAmount: edit.taxAmount ?? taxAmount,
        transactionIDList,
        reportActionID: tellInThread(ledger, kept, buildOptimisticResolvedDuplicatesReportAction()),
    };
}

/** The submitter keeps one, and the others are deleted. */
export function mergeDuplicates(review: Review): void {
    if (!review.transactionID) {
        return;
    }
    const ledger = new Ledger();
    const parameters = keepOne(ledger, review.transactionID, review);
    for (const duplicate of parameters.transactionIDList.flatMap((id) => getTransaction(id) ?? [])) {
        removeExpense(ledger, duplicate);
    }
    write(WRITE_COMMANDS.MERGE_DUPLICATES, parameters, ledger.finish());
}

/** An approver keeps one. The others are not theirs to delete, so they are held. */
export function resolveDuplicates(review: Review): void {
    if (!review.transactionID) {
        return;
    }
    const ledger = new Ledger();
    const parameters = keepOne(ledger, review.transactionID, review);
    const reportActionIDList = parameters.transactionIDList.map((transactionID) => {
        const duplicate = getTransaction(transactionID);
        const action = buildOptimisticHoldReportAction();
        unlinkDuplicates(ledger, transactionID);
        if (duplicate && !isOnHold(duplicate)) {
            ledger.putPendingExpense({...duplicate, comment: {...duplicate.comment, hold: tellInThread(ledger, duplicate, action)}});
        }
        return action.reportActionID;
    });
    write(WRITE_COMMANDS.RESOLVE_DUPLICATES, {...parameters, reportActionIDList}, ledger.finish());
}

/** Notes that expenses which looked like one are different after all, and all stay. Their marks do too, for whoever has to approve them. */
export function dismissDuplicateTransactionViolation(transactionIDs: readonly string[]): void {
    const violationName = CONST.VIOLATIONS.DUPLICATED_TRANSACTION;
    const ledger = new Ledger();
    const reportActionIDList = transactionIDs.map((transactionID) => {
        const transaction = getTransaction(transactionID);
        const action = buildOptimisticDismissedViolationReportAction({reason: 'manual', violationName});
        if (transaction) {
            const {dismissedViolations} = transaction.comment ?? {};
            const dismissers = {...dismissedViolations?.[violationName], [getCurrentUserEmail()]: action.created};
            ledger.putPendingExpense({
                ...transaction,
                comment: {...transaction.comment, dismissedViolations: {...dismissedViolations, [violationName]: dismissers}},
            });
        }
        ledger.showErrorOn(transactionID, 'iou.error.genericEditFailureMessage');
        return tellInThread(ledger, transaction, action);
    });
    if (transactionIDs.length > 0) {
        write(WRITE_COMMANDS.DISMISS_DUPLICATES, {transactionIDList: [...transactionIDs], reportActionIDList}, ledger.finish());
    }
}
