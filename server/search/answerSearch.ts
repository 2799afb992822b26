import {createHash} from 'node:crypto';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD, memberKey} from '@/korund/types';
import type {SearchResultsSnapshot} from '@/types';
import type {Call} from '../commands/command';
import {findMessages, findReports, findTasks, selectExpenses} from './find';
import {addUp, findGroupCurrency, findGroups} from './groups';
import {sortExpenses} from './order';
import type {Query} from './query';
import {type Expense, Reader} from './Reader';
import {Results} from './Results';

const {DATA_TYPES} = CONST.SEARCH;

const TYPES_WITHOUT_EXPENSES: readonly string[] = [DATA_TYPES.CHAT, DATA_TYPES.TASK, DATA_TYPES.EXPENSE_REPORT];

type Totals = Pick<SearchResultsSnapshot['search'], 'count' | 'total' | 'currency'>;
type Page = Pick<SearchResultsSnapshot['search'], 'offset' | 'mark' | 'hasResults' | 'hasMoreResults'> & {isWhole: boolean; getTotals: () => Totals};

/** How many results a device has, and what they were. */
const markResults = (results: readonly unknown[]) => `${results.length}-${createHash('sha256').update(JSON.stringify(results)).digest('base64url')}`;

/**
 * Puts one page into the results. When those before it are no longer what the device has, it gets them anew with it: it hears nothing of what
 * others do to expenses that it has only found. Totals count expenses, also where the rows are reports or groups.
 */
function fillPage(reader: Reader, query: Query, results: Results, currency: string, expenses: readonly Expense[]): Page {
    const addPage = <Item>(
        items: readonly Item[],
        add: (item: Item) => void,
        getTotals: () => Totals = () => ({count: items.length}),
        describe: (item: Item) => unknown = (item) => item,
    ): Page => {
        const {offset, mark} = query;
        const end = offset + query.limit;
        const described = items.slice(0, end).map(describe);
        const isWhole = offset === 0 || (!!mark && mark !== markResults(described.slice(0, offset)));
        for (const item of items.slice(isWhole ? 0 : offset, end)) {
            add(item);
        }
        return {offset, mark: markResults(described), hasResults: items.length > 0, hasMoreResults: items.length > end, isWhole, getTotals};
    };
    if (query.type === DATA_TYPES.CHAT) {
        return addPage(findMessages(reader, query), (message) => results.addMessage(message));
    }
    if (query.type === DATA_TYPES.TASK) {
        return addPage(findTasks(reader, query), (task) => results.addTask(task));
    }
    if (query.type === DATA_TYPES.EXPENSE_REPORT) {
        const reports = findReports(reader, query);
        const addReport = (report: (typeof reports)[number]) => {
            results.addMoneyReport(report);
            for (const expense of reader.listExpenses([report], false)) {
                results.addExpense(expense);
            }
        };
        return addPage(
            reports,
            addReport,
            () => addUp(reader.listExpenses(reports, false), currency, query),
            (report) => [report, reader.listExpenses([report], false).map(({transaction}) => transaction)],
        );
    }
    if (query.groupBy) {
        const {groups, grouped} = findGroups(reader, query, query.groupBy, expenses, currency);
        return addPage(
            groups,
            (group) => results.addGroup(group),
            () => addUp(grouped, currency, query),
        );
    }
    return addPage(
        sortExpenses(reader, expenses, query.sortBy, query.sortOrder),
        (expense) => results.addExpense(expense),
        () => addUp(expenses, currency, query),
    );
}

/** People in the results who share nothing with the caller any more. The device has to know them to offer and name them in filters. */
function introducePeople({accountID, store}: Call, {data}: SearchResultsSnapshot): KorundUpdate[] {
    const unknown = Object.entries(data[KORUNDKEYS.PERSONAL_DETAILS_LIST] ?? {}).filter(([otherID]) => !store.isAcquaintance(accountID, Number(otherID)));
    return unknown.length > 0 ? [{korundMethod: METHOD.MERGE, key: KORUNDKEYS.PERSONAL_DETAILS_LIST, value: Object.fromEntries(unknown)}] : [];
}

/** The first page replaces what the device has found before; later ones are added to it. */
export function answerSearch(call: Call, hash: number, query: Query): KorundUpdate[] {
    const {type, status} = query;
    const reader = new Reader(call);
    const expenses = TYPES_WITHOUT_EXPENSES.includes(type) ? [] : selectExpenses(reader, query);
    const currency = findGroupCurrency(reader, query, expenses);
    const results = new Results(reader, currency, query);
    const {isWhole, getTotals, ...page} = fillPage(reader, query, results, currency, expenses);
    const search = {hash, type, status, ...page, ...(query.shouldCalculateTotals && getTotals())};
    const value: SearchResultsSnapshot = {search, data: results.finish()};
    return [{korundMethod: isWhole ? METHOD.SET : METHOD.MERGE, key: memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash), value}, ...introducePeople(call, value)];
}
