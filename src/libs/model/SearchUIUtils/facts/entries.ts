/** The results of a search are a small store of their own. This tells its entries apart, and the rows that are made of them. */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund/types';
import type {
    Maybe,
    Policy,
    Report,
    ReportActionListItemType,
    ReportActions,
    SearchData,
    SearchListItem,
    SearchTransaction,
    TaskListItemType,
    TransactionGroupListItemType,
    TransactionListItemType,
    TransactionReportGroupListItemType,
    TransactionViolations,
} from '@/types';

const {COLLECTION} = KORUNDKEYS;

/** Before the ID of a member, a card or a withdrawal. Only results have such keys. */
export const GROUP_KEY_PREFIX = 'group_';

export const isTransactionEntry = (key: string) => key.startsWith(COLLECTION.TRANSACTION);
export const isReportEntry = (key: string) => key.startsWith(COLLECTION.REPORT);
export const isReportActionEntry = (key: string) => key.startsWith(COLLECTION.REPORT_ACTIONS);
export const isPolicyEntry = (key: string) => key.startsWith(COLLECTION.POLICY);
export const isViolationEntry = (key: string) => key.startsWith(COLLECTION.TRANSACTION_VIOLATIONS);
export const isGroupEntry = (key: string) => key.startsWith(GROUP_KEY_PREFIX);

export function readEntry<Value>(data: Maybe<SearchData>, key: KorundKey<Value>): Value | undefined {
    // Results hold records of the same types as the store, under the same keys.
    return (data?.[key] ?? undefined) as Value | undefined;
}

export function readTransactionEntry(data: Maybe<SearchData>, transactionID: string): SearchTransaction | undefined {
    return readEntry(data, memberKey(COLLECTION.TRANSACTION, transactionID));
}

export function readReportEntry(data: Maybe<SearchData>, reportID: Maybe<string>): Report | undefined {
    return reportID ? readEntry(data, memberKey(COLLECTION.REPORT, reportID)) : undefined;
}

export function readPolicyEntry(data: Maybe<SearchData>, policyID: Maybe<string>): Policy | undefined {
    return policyID ? readEntry(data, memberKey(COLLECTION.POLICY, policyID)) : undefined;
}

export type SearchEntries = {
    transactions: SearchTransaction[];
    reports: Report[];
    policies: Policy[];
    reportActions: [reportID: string, actions: ReportActions][];
    /** By their keys. */
    violations: Record<string, TransactionViolations>;
    /** Which kind they are follows from the query. */
    groups: unknown[];
};

/** Going through thousands of keys is slow, and results never change in place. */
const sortedOut = new WeakMap<SearchData, SearchEntries>();

/** The entries by kind, each in the order of the keys. The lists are shared: don't change them. */
export function listEntries(data: Maybe<SearchData>): Readonly<SearchEntries> {
    const known = data && sortedOut.get(data);
    if (known) {
        return known;
    }
    const entries: SearchEntries = {transactions: [], reports: [], policies: [], reportActions: [], violations: {}, groups: []};
    for (const key in data) {
        const value = data[key];
        if (!value) {
            continue;
        }
        // The key says what the value is.
        if (isTransactionEntry(key)) {
            entries.transactions.push(value as SearchTransaction);
        } else if (isReportEntry(key)) {
            entries.reports.push(value as Report);
        } else if (isReportActionEntry(key)) {
            entries.reportActions.push([key.slice(COLLECTION.REPORT_ACTIONS.length), value as ReportActions]);
        } else if (isViolationEntry(key)) {
            entries.violations[key] = value as TransactionViolations;
        } else if (isPolicyEntry(key)) {
            entries.policies.push(value as Policy);
        } else if (isGroupEntry(key)) {
            entries.groups.push(value);
        }
    }
    if (data) {
        sortedOut.set(data, entries);
    }
    return entries;
}

export function getViolations(data: Maybe<SearchData>): Record<string, TransactionViolations> {
    return listEntries(data).violations;
}

export function isTransactionGroupListItemType(item: SearchListItem): item is TransactionGroupListItemType {
    return 'transactions' in item;
}

export function isTransactionReportGroupListItemType(item: SearchListItem): item is TransactionReportGroupListItemType {
    return isTransactionGroupListItemType(item) && item.groupedBy === CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT;
}

export function isTransactionListItemType(item: SearchListItem): item is TransactionListItemType {
    return 'transactionID' in item;
}

export function isReportActionListItemType(item: SearchListItem): item is ReportActionListItemType {
    return 'reportActionID' in item;
}

/** Also true for a task as the server has sent it. */
export function isTaskListItemType(item: SearchListItem | Report): item is TaskListItemType {
    return 'type' in item && item.type === CONST.REPORT.TYPE.TASK;
}
