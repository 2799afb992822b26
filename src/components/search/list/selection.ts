/*
 * Turns rows of search results into the selection, a record from expense or report ID to what may
 * be done with it. buildSelection walks the rows, descends into groups and describes what its
 * filter lets through, and refreshSelection is the same walk with the old selection as the filter.
 * Entries are snapshots of rights and amounts, so they have to be rebuilt when the rows change.
 * The functions return new objects and leave the selection they are given as it was.
 */
import {CONST} from '@/CONST';
import {getSelectionKeys} from '@/components/search/rows/useRowTicks';
import {isSplitAction} from '@/libs/model/ReportSecondaryActionUtils';
import {canEditFieldOfMoneyRequest, canHoldUnholdReportAction, canRejectReportAction, isOneTransactionReport} from '@/libs/model/ReportUtils';
import {
    isTransactionGroupListItemType,
    isTransactionListItemType,
    isTransactionReportGroupListItemType,
    readTransactionEntry,
} from '@/libs/model/SearchUIUtils';
import {getCurrency, getOriginalTransactionWithSplitInfo, isOnHold} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getTransaction} from '@/libs/records/transactions';
import type {
    Maybe,
    SearchData,
    SearchListItem,
    SelectedTransactionInfo,
    SelectedTransactions,
    TransactionListItemType,
    TransactionReportGroupListItemType,
} from '@/types';

/** What the bulk menu may do with a ticked expense. */
export function mapTransactionItemToSelectedEntry(item: TransactionListItemType, data: Maybe<SearchData>): [string, SelectedTransactionInfo] {
    const {report, policy, reportAction, holdReportAction, canDelete, action, reportID, groupAmount, groupCurrency, groupExchangeRate} = item;
    const originalID = item.comment?.originalTransactionID;
    // The store is asked first, and the search results are the fallback for an original expense
    // that the store does not hold. It stays undefined for an expense that names no original.
    const original = originalID ? (getTransaction(originalID) ?? readTransactionEntry(data, originalID)) : undefined;
    const {canHoldRequest, canUnholdRequest} = canHoldUnholdReportAction(report, reportAction, holdReportAction, item, policy);
    // Without a report, canReject is false and policyID comes from the expense itself. The amount
    // is modifiedAmount where that is set, otherwise amount, and is turned into a number in either
    // case.
    const entry = {
        isSelected: true,
        canDelete,
        action,
        reportID,
        groupAmount,
        groupCurrency,
        groupExchangeRate,
        canReject: !!report && canRejectReportAction(getCurrentUserEmail(), report, policy),
        canHold: canHoldRequest,
        canUnhold: canUnholdRequest,
        isHeld: isOnHold(item),
        canSplit: isSplitAction(report, [item], original, policy),
        hasBeenSplit: getOriginalTransactionWithSplitInfo(item, original).isExpenseSplit,
        canChangeReport: canEditFieldOfMoneyRequest(reportAction, CONST.EDIT_REQUEST_FIELD.REPORT, false, false, undefined, item, report, policy),
        policyID: report?.policyID ?? item.policyID,
        amount: Number(item.modifiedAmount || item.amount),
        currency: getCurrency(item),
        isFromOneTransactionReport: isOneTransactionReport(report),
        ownerAccountID: reportAction?.actorAccountID,
    };
    return [item.keyForList, entry];
}

/**
 * A report without expenses is ticked under its reportID, with an amount of 0. Rights that are not
 * set here stay undefined, and deletion is left to the owner of the report.
 */
function describeEmptyReport(row: TransactionReportGroupListItemType): [string, SelectedTransactionInfo] {
    const {reportID, policyID, action, ownerAccountID, currency = CONST.CURRENCY.USD} = row;
    return [
        reportID,
        {isSelected: true, canDelete: ownerAccountID === getCurrentUserAccountID(), action, reportID, policyID, amount: 0, currency, ownerAccountID},
    ];
}

/** Fresh entries for what can be ticked in these rows and is wanted. */
export function buildSelection(
    rows: readonly SearchListItem[],
    data: Maybe<SearchData>,
    isWanted: (key: string) => boolean = () => true,
): SelectedTransactions {
    // A group with expenses never gets an entry of its own: it is replaced by those of its
    // expenses, each tested against isWanted by itself. A report with expenses 1 and 2, where 1 is
    // wanted, gives one entry with the key 1.
    const describe = (row: SearchListItem): [string, SelectedTransactionInfo][] => {
        if (isTransactionGroupListItemType(row) && row.transactions.length > 0) {
            return row.transactions.flatMap(describe);
        }
        // A row with no selection keys also stops here, since some is false for an empty list.
        // That is how an expense that is being deleted stays out of the selection.
        if (!getSelectionKeys(row).some(isWanted)) {
            return [];
        }
        if (isTransactionListItemType(row)) {
            return [mapTransactionItemToSelectedEntry(row, data)];
        }
        // What remains is a report without expenses. Any other kind of row, such as another group
        // that has not loaded its expenses, adds nothing.
        return isTransactionReportGroupListItemType(row) ? [describeEmptyReport(row)] : [];
    };
    return Object.fromEntries(rows.flatMap(describe));
}

/**
 * For a group the keys are those of its expenses, so they all go at once. The selection comes
 * first and the row second, which lets this serve as a reducer over several rows.
 */
export function untickRow(selection: SelectedTransactions, row: SearchListItem): SelectedTransactions {
    const keys = new Set(getSelectionKeys(row));
    return Object.fromEntries(Object.entries(selection).filter(([key]) => !keys.has(key)));
}

/** The selection over new rows. What has left them is dropped, and nothing joins it unless all that match were asked for. */
export function refreshSelection(selection: SelectedTransactions, rows: readonly SearchListItem[], data: Maybe<SearchData>, areAllSelected: boolean) {
    // With 1 and 2 ticked and rows 1 and 3 now listed, the result holds 1, or 1 and 3 when
    // areAllSelected is true.
    return buildSelection(rows, data, (key) => areAllSelected || !!selection[key]?.isSelected);
}
