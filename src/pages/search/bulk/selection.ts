import {CONST} from '@/CONST';
import type {SearchState} from '@/hooks/search/useSearchContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {findSearchedExpenses, findSearchedReport, getPayOption} from '@/libs/actions/Search';
import {isMergeActionForSelectedTransactions} from '@/libs/model/ReportSecondaryActionUtils';
import {canApproveIOU} from '@/libs/model/ReportUtils';
import {isReceiptBeingScanned} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import type {Report, SearchTransactionAction, SelectedTransactionInfo} from '@/types';

const {APPROVE, PAY, SUBMIT} = CONST.SEARCH.ACTION_TYPES;

export type Selection = Pick<SearchState, 'areAllMatchingItemsSelected' | 'selectedReports' | 'selectedTransactions'>;
export type BulkAction = 'submit' | 'approve' | 'pay' | 'export' | 'hold' | 'unhold' | 'reject' | 'move' | 'split' | 'merge' | 'delete';

const unique = <Value>(values: readonly Value[]) => [...new Set(values)];

/** A report without expenses is ticked under its own ID, and is none of these. */
export function listExpenseIDs({selectedTransactions}: Selection): string[] {
    return Object.entries(selectedTransactions).flatMap(([key, {reportID}]) => (key === reportID ? [] : key));
}

/** Whole reports where there are any, else the expenses. */
function listItems({selectedReports, selectedTransactions}: Selection) {
    return selectedReports.length > 0 ? selectedReports : Object.values(selectedTransactions).map((expense) => ({...expense, allActions: [expense.action]}));
}

/** Each report that the selection touches, once. */
export function listTouchedReports(selection: Selection): {reportID: string; policyID?: string}[] {
    const policyIDs = new Map(listItems(selection).map(({reportID, policyID}) => [reportID, policyID]));
    return [...policyIDs].flatMap(([reportID, policyID]) => (reportID && reportID !== CONST.REPORT.UNREPORTED_REPORT_ID ? {reportID, policyID} : []));
}

/** Nobody when the expenses are those of several people. */
export function findOwnerID({selectedTransactions}: Selection): number | undefined {
    const reportIDs = unique(Object.values(selectedTransactions).map(({reportID}) => reportID));
    const ownerIDs = unique(reportIDs.map((reportID) => findSearchedReport(reportID)?.ownerAccountID ?? getCurrentUserAccountID()));
    return ownerIDs.length === 1 ? ownerIDs[0] : undefined;
}

/** What can be approved. A report with something on hold waits for a decision of its own, and keeps nobody from approving the others. */
export function listApprovals(selection: Selection) {
    const heldIDs = new Set(Object.values(selection.selectedTransactions).map(({isHeld, reportID}) => isHeld && reportID));
    return [...listItems(selection)].filter(({reportID}) => !heldIDs.has(reportID));
}

export function findReports(selection: Selection) {
    return listTouchedReports(selection).flatMap(({reportID}) => findSearchedReport(reportID) ?? []);
}

/** Whether a ticked report waits only because something in it is on hold: the user could approve it otherwise. */
export function hasHeldApprovals(selection: Selection): boolean {
    const approvals = new Set(listApprovals(selection).map(({reportID}) => reportID));
    const expenses = findSearchedExpenses(listExpenseIDs(selection));
    const expensesOf = (report: Report) => expenses.filter(({reportID}) => reportID === report.reportID);
    return findReports(selection).some((report) => !approvals.has(report.reportID) && canApproveIOU(report, getPolicy(report.policyID), expensesOf(report)));
}

function canMerge(selection: Selection, ids: readonly string[]): boolean {
    const expenses = ids.length <= 2 ? findSearchedExpenses(ids) : [];
    if (expenses.length !== ids.length || expenses.some(isReceiptBeingScanned)) {
        return false;
    }
    const reports = findReports(selection);
    const policies = reports.map(({policyID}) => getPolicy(policyID));
    return isMergeActionForSelectedTransactions(expenses, reports, policies);
}

/** What fits every ticked row, in the order of the menu. Of rows that are not loaded nothing is known, so they can only be exported. */
export function listBulkActions(selection: Selection): BulkAction[] {
    const {selectedReports, selectedTransactions, areAllMatchingItemsSelected} = selection;
    const entries = Object.values(selectedTransactions);
    if (entries.length === 0 || areAllMatchingItemsSelected) {
        return areAllMatchingItemsSelected ? ['export'] : [];
    }
    const ids = listExpenseIDs(selection);
    const areExpenses = ids.length === entries.length;
    const allOffer = (step: SearchTransactionAction) => listItems(selection).every(({allActions}) => allActions.includes(step));
    const approvals = listApprovals(selection);
    const all = (right: keyof SelectedTransactionInfo) => areExpenses && entries.every((entry) => entry[right]);
    const verdicts: [BulkAction, boolean][] = [
        ['submit', allOffer(SUBMIT)],
        ['approve', approvals.length > 0 && approvals.every(({allActions}) => allActions.includes(APPROVE))],
        // What can be paid, but not in one go, gets the entry too: it says why.
        ['pay', allOffer(PAY) || getPayOption(selectedReports, selectedTransactions, Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)).shouldEnableBulkPayOption],
        ['export', true],
        ['hold', all('canHold')],
        ['unhold', all('canUnhold')],
        ['reject', all('canReject')],
        ['move', all('canChangeReport') && findOwnerID(selection) !== undefined],
        ['split', ids.length === 1 && all('canSplit')],
        ['merge', areExpenses && canMerge(selection, ids)],
        ['delete', all('canDelete')],
    ];
    return verdicts.flatMap(([action, isAllowed]) => (isAllowed ? action : []));
}
