import {CONST} from '@/CONST';
import {getLinkedTransactionID} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isMergeAction, isMergeActionForSelectedTransactions, isSplitAction} from '@/libs/model/ReportSecondaryActionUtils/verdicts/expenseOffers';
import {getHoldAction} from '@/libs/model/ReportUtils/relations/expenses';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {isLeftToOwner} from '@/libs/model/ReportUtils/relations/outstanding';
import {canEditFieldOfMoneyRequest} from '@/libs/model/ReportUtils/rights/editExpense';
import {canRejectReportAction} from '@/libs/model/ReportUtils/rights/expenseReports';
import {canHoldUnholdReportAction} from '@/libs/model/ReportUtils/rights/hold';
import {canDeleteReportAction} from '@/libs/model/ReportUtils/rights/messages';
import {wasNeverMade} from '@/libs/model/TransactionUtils/facts/states';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {ReportAction, Transaction} from '@/types';

export type SelectionAction = 'export' | 'hold' | 'unhold' | 'reject' | 'move' | 'split' | 'merge' | 'delete';

/** The actions that stand for a report's expenses, by the expense's ID. */
export function getExpenseActions(reportID: string): Map<string, ReportAction> {
    const actions = new Map<string, ReportAction>();
    for (const action of Object.values(getAllReportActions(reportID) ?? {})) {
        const transactionID = getLinkedTransactionID(action);
        if (transactionID && !actions.has(transactionID)) {
            actions.set(transactionID, action);
        }
    }
    return actions;
}

/** What the user may do with every one of these expenses of a report, in the order of the menu. */
export function getSelectionActions(reportID: string, expenses: readonly Transaction[]): SelectionAction[] {
    const report = getReport(reportID);
    if (!report || expenses.length === 0) {
        return [];
    }
    const policy = getPolicy(report.policyID);
    const actions = getExpenseActions(reportID);
    const isArchived = isReportIDArchived(reportID) || isReportIDArchived(report.chatReportID);
    const every = (test: (action: ReportAction | undefined, expense: Transaction) => boolean) =>
        expenses.every((expense) => test(actions.get(expense.transactionID), expense));
    const all: typeof every = (test) => !isArchived && every(test);
    const allOwn: typeof every = (test) => (!isArchived || isLeftToOwner(report)) && every(test);
    const getHoldRights = (action: ReportAction | undefined, expense: Transaction) =>
        canHoldUnholdReportAction(report, action, getHoldAction(expense, action?.childReportID), expense, policy);

    const verdicts: [SelectionAction, boolean][] = [
        // The server doesn't know an expense that it has refused, and without any it would take all that the user has.
        ['export', !expenses.every(wasNeverMade)],
        ['hold', all((action, expense) => getHoldRights(action, expense).canHoldRequest)],
        ['unhold', all((action, expense) => getHoldRights(action, expense).canUnholdRequest)],
        ['reject', !isArchived && canRejectReportAction(getCurrentUserEmail(), report, policy)],
        ['move', allOwn((action, expense) => canEditFieldOfMoneyRequest(action, CONST.EDIT_REQUEST_FIELD.REPORT, false, false, undefined, expense))],
        ['split', !isArchived && isSplitAction(report, expenses, undefined, policy)],
        ['merge', !isArchived && isMergeAction(report, expenses, policy) && isMergeActionForSelectedTransactions(expenses, [report], [policy])],
        ['delete', allOwn((action, expense) => canDeleteReportAction(action, reportID, expense))],
    ];
    return verdicts.flatMap(([action, isAllowed]) => (isAllowed ? action : []));
}
