import {sortByKey, sortByText} from '@/common/sortByText';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {OptionData} from '@/types';
import {getSearchKey} from './matching';
import type {OrderConfig} from './types';

type Rows<Row> = {recentReports: readonly Row[]; personalDetails: readonly Row[]};
type OrderedRows<Row> = {recentReports: Row[]; personalDetails: Row[]};

function compare<Value extends string | number>(left: Value, right: Value): number {
    if (left === right) {
        return 0;
    }
    return left < right ? -1 : 1;
}

/** The rows with the greatest values, the greatest first; reversed, the smallest. The filter is asked only about rows that would make the cut. */
export function optionsOrderBy<Row>(
    rows: readonly Row[],
    getValue: (row: Row) => string | number,
    limit?: number,
    filter: (row: Row) => boolean = () => true,
    isReversed = false,
): Row[] {
    const direction = isReversed ? 1 : -1;
    const ordered = rows.map((row) => ({row, value: getValue(row)})).sort((left, right) => direction * compare(left.value, right.value));
    return takeFirst(ordered, limit, ({row}) => filter(row)).map(({row}) => row);
}

/** Orders the rows of each group, and last the rest. A row belongs to the first group that takes it. */
export function optionsOrderAndGroupBy<Row>(
    groups: ReadonlyArray<(row: Row) => boolean>,
    rows: readonly Row[],
    getValue: (row: Row) => string | number,
    limit?: number,
    filter?: (row: Row) => boolean,
    isReversed = false,
): Row[][] {
    const members = [...groups, undefined].map((): Row[] => []);
    for (const row of rows) {
        // No group gives -1, which is the last list.
        members.at(groups.findIndex((takes) => takes(row)))?.push(row);
    }
    return members.map((group) => optionsOrderBy(group, getValue, limit, filter, isReversed));
}

/** The first rows that pass the test. Those after them aren't tested. */
export function takeFirst<Row>(rows: readonly Row[], limit: number | undefined, test: (row: Row) => boolean): Row[] {
    const taken: Row[] = [];
    for (const row of rows) {
        if (limit !== undefined && taken.length >= limit) {
            break;
        }
        if (test(row)) {
            taken.push(row);
        }
    }
    return taken;
}

/** The latest first, and the archived ones after all others. */
export function orderReportOptions<Row extends OptionData>(rows: readonly Row[]): Row[] {
    // From the last to the first, so that rows of the same time keep their order.
    return sortByKey(rows.toReversed(), (row) => `${row.private_isArchived ? 0 : 1}${row.lastVisibleActionCreated ?? ''}`).reverse();
}

/** By name, whatever its accents and capitals. */
export function orderPersonalDetailsOptions<Row extends OptionData>(rows: readonly Row[]): Row[] {
    return sortByKey(rows, getSearchKey);
}

function getSearchRank(row: OptionData, searchText: string, activePolicyID: string | undefined, config: OrderConfig): number {
    if (row.isPolicyExpenseChat && activePolicyID && row.policyID === activePolicyID) {
        return 0;
    }
    if (row.isSelfDM) {
        return -1;
    }
    if (config.preferRecentExpenseReports && (row.lastIOUCreationDate || row.isPolicyExpenseChat)) {
        return 1;
    }
    if (config.preferChatRoomsOverThreads && row.isThread) {
        return 4;
    }
    if (row.isChatRoom || row.private_isArchived) {
        return 3;
    }
    if (!row.login) {
        return 2;
    }
    return row.login.length === searchText.length && row.login.toLowerCase() === searchText ? 0 : 1;
}

const byLatestExpense = (left: OptionData, right: OptionData) =>
    compare(right.lastIOUCreationDate ?? '', left.lastIOUCreationDate ?? '') || Number(!!right.isPolicyExpenseChat) - Number(!!left.isPolicyExpenseChat);

/** The user's own space, the person who was typed, other people, groups, rooms. Within each the latest first. */
export function orderReportOptionsWithSearch<Row extends OptionData>(rows: readonly Row[], searchText: string, config: OrderConfig = {}): Row[] {
    const activePolicyID = config.preferPolicyExpenseChat ? Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID) : undefined;
    const typed = searchText.toLowerCase();
    const ranks: Row[][] = [[], [], [], [], [], []];
    for (const row of orderReportOptions(rows)) {
        ranks[getSearchRank(row, typed, activePolicyID, config) + 1]?.push(row);
    }
    const ordered: Row[] = [];
    return ordered.concat(...(config.preferRecentExpenseReports ? ranks.map((rank) => rank.sort(byLatestExpense)) : ranks));
}

export function orderOptions<Row extends OptionData>(options: Rows<Row>, searchText = '', config?: OrderConfig): OrderedRows<Row> {
    return {
        recentReports: orderReportOptionsWithSearch(options.recentReports, searchText, config),
        personalDetails: orderPersonalDetailsOptions(options.personalDetails),
    };
}

/** A thread, a task or an expense report with one participant has that person's login, and is still not the way to them. */
export function getRepresentedLogins(reports: readonly OptionData[]): Set<string> {
    return new Set(reports.flatMap((row) => (row.login && !row.isThread && !row.isTaskReport && !row.isMoneyRequestReport ? [row.login] : [])));
}

/** The people whose chat is not among the rows. */
export function filteredPersonalDetailsOfRecentReports<Row extends OptionData>(reports: readonly OptionData[], people: readonly Row[]): Row[] {
    const represented = getRepresentedLogins(reports);
    return people.filter(({login}) => !represented.has(login ?? ''));
}

export type CombineConfig = OrderConfig & {
    maxRecentReportsToShow?: number;
    /** Chats and people come as one list. */
    sortByReportTypeInSearch?: boolean;
};

export function combineOrderingOfReportsAndPersonalDetails<Row extends OptionData>(
    {recentReports, personalDetails}: Rows<Row>,
    searchText: string,
    {maxRecentReportsToShow, sortByReportTypeInSearch, ...config}: CombineConfig = {},
): OrderedRows<Row> {
    if (sortByReportTypeInSearch) {
        const all = [...recentReports, ...filteredPersonalDetailsOfRecentReports(recentReports, personalDetails)];
        return orderOptions({recentReports: all, personalDetails: []}, searchText, config);
    }
    const shown = orderReportOptionsWithSearch(recentReports, searchText, config).slice(0, maxRecentReportsToShow);
    return {recentReports: shown, personalDetails: orderPersonalDetailsOptions(filteredPersonalDetailsOfRecentReports(shown, personalDetails))};
}

export function sortAlphabetically<Field extends string, Row extends Partial<Record<Field, string | null>>>(
    rows: readonly Row[],
    field: Field,
    localeCompare: (left: string, right: string) => number,
): Row[] {
    const getText = (row: Row) => row[field]?.toLowerCase() ?? '';
    return sortByText(rows, getText, (left, right) => localeCompare(getText(left), getText(right)));
}
