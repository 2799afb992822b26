import {CONST} from '@/CONST';
import type {PendingAction, SelectedReport, SelectedTransactions} from '@/types';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** What the selection reads of a row of any kind. */
export type SelectableRow = Partial<SelectedReport> & {
    keyForList?: string;
    transactionID?: string;
    amount?: number;
    pendingAction?: PendingAction | null;
    isFromOneTransactionReport?: boolean;
    report?: {chatReportID?: string; policyID?: string; transactionCount?: number};
    transactions?: readonly SelectableRow[];
};

function toSelectedReport(row: SelectableRow, reportID: string): SelectedReport {
    const action = row.action ?? CONST.SEARCH.ACTION_TYPES.VIEW;
    return {
        reportID,
        action,
        allActions: row.allActions ?? [action],
        total: (row.transactions ? row.total : row.amount) ?? CONST.DEFAULT_NUMBER_ID,
        currency: row.currency,
        policyID: row.policyID ?? row.report?.policyID,
        chatReportID: row.transactions ? row.chatReportID : row.report?.chatReportID,
    };
}

/**
 * The ticked reports, when nothing but whole reports is ticked. Otherwise none: who finds reports here acts on them alone, and would
 * pass over the other ticked expenses.
 */
export function getSelectedReports(selection: SelectedTransactions, rows: readonly SelectableRow[]): SelectedReport[] {
    const isTicked = (key: string | undefined) => !!key && !!selection[key]?.isSelected;
    const reports: SelectedReport[] = [];
    for (const row of rows) {
        // An expense that is being deleted can't be ticked, and doesn't take its report apart.
        const parts = row.transactions?.filter(({pendingAction}) => pendingAction !== DELETE) ?? [row];
        const keys = parts.length > 0 ? parts.map((part) => part.transactionID ?? part.keyForList) : [row.reportID];
        if (!keys.some(isTicked)) {
            continue;
        }
        const isWhole = row.transactions ? keys.every(isTicked) : row.isFromOneTransactionReport || row.report?.transactionCount === 1;
        if (!isWhole || !row.reportID) {
            return [];
        }
        reports.push(toSelectedReport(row, row.reportID));
    }
    return reports;
}
