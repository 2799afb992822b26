import type {GroupedTransactions} from '@/libs/model/MoneyRequestReportUtils';
import type {ReportAction, Transaction} from '@/types';

/** One line of the report's single scroll. */
export type Entry = {key: string} & (
    | {kind: 'group'; group: GroupedTransactions}
    | {kind: 'expense'; transaction: Transaction}
    | {kind: 'total' | 'empty' | 'skeleton' | 'history'}
    /** `place` counts from the newest. */
    | {kind: 'action'; action: ReportAction; place: number}
);

const EXPECTED_HEIGHTS: Record<Entry['kind'], number> = {group: 36, expense: 64, total: 48, empty: 380, skeleton: 228, history: 44, action: 56};

export const getEntryKey = (entry: Entry) => entry.key;
export const getEntryKind = (entry: Entry) => entry.kind;
export const getEntryHeight = (entry: Entry) => EXPECTED_HEIGHTS[entry.kind];

export const toExpenseKey = (transactionID: string) => `expense ${transactionID}`;
export const toActionKey = (reportActionID: string) => `action ${reportActionID}`;

const single = (kind: 'total' | 'empty' | 'skeleton' | 'history'): Entry => ({kind, key: kind});
const toRow = (transaction: Transaction): Entry => ({kind: 'expense', key: toExpenseKey(transaction.transactionID), transaction});

export function listTableEntries(sorted: readonly Transaction[], groups: readonly GroupedTransactions[] | undefined, isWaiting: boolean): Entry[] {
    if (isWaiting) {
        return [single('skeleton'), single('total')];
    }
    if (sorted.length === 0) {
        return [single('empty')];
    }
    const rows = groups?.flatMap((group): Entry[] => [{kind: 'group', key: `group ${group.groupKey}`, group}, ...group.transactions.map(toRow)]);
    return [...(rows ?? sorted.map(toRow)), single('total')];
}

export function listHistoryEntries(newestFirst: readonly ReportAction[], isIncomplete: boolean): Entry[] {
    const rows = newestFirst.map((action, place): Entry => ({kind: 'action', key: toActionKey(action.reportActionID), action, place})).reverse();
    return rows.length > 0 || isIncomplete ? [single('history'), ...rows] : [];
}
