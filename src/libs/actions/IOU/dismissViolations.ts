import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {buildOptimisticDismissedViolationReportAction, buildOptimisticMarkedAsResolvedReportAction} from '@/libs/model/ReportUtils';
import {withoutViolations} from '@/libs/model/ViolationsUtils';
import {write} from '@/libs/network/API';
import type {ReportAction, ViolationName} from '@/types';
import {Ledger} from './editExpense/Ledger';
import {revealNewestIn} from './editExpense/steps';

const {AUTO_REPORTED_REJECTED_EXPENSE, RTER} = CONST.VIOLATIONS;

/** A refusal brings the violation back, and that says enough. */
function buildDismissal(transactionID: string, name: ViolationName, threadID: string, action: ReportAction) {
    const ledger = new Ledger();
    ledger.putViolations(transactionID, withoutViolations(ledger.getViolations(transactionID), [name]));
    ledger.addAction(threadID, action);
    return ledger.finish();
}

/** The person says that no card's booking will come for this expense. */
export function markAsCash(transactionID: string | undefined, threadID: string | undefined): void {
    if (!transactionID || !threadID) {
        return;
    }
    const action = buildOptimisticDismissedViolationReportAction({reason: 'manual', violationName: RTER});
    write(WRITE_COMMANDS.MARK_AS_CASH, {transactionID, reportActionID: action.reportActionID}, buildDismissal(transactionID, RTER, threadID, action));
}

/** The submitter has mended what the expense was rejected for. */
export function markRejectViolationAsResolved(transactionID: string, threadID: string | undefined): void {
    if (!threadID) {
        return;
    }
    const action = buildOptimisticMarkedAsResolvedReportAction();
    write(
        WRITE_COMMANDS.MARK_TRANSACTION_VIOLATION_AS_RESOLVED,
        {transactionID, markedAsResolvedReportActionID: action.reportActionID},
        buildDismissal(transactionID, AUTO_REPORTED_REJECTED_EXPENSE, threadID, action),
    );
    revealNewestIn(threadID);
}
