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

export const RESULTS_PER_PAGE = 50;

const TYPES_WITHOUT_EXPENSES: readonly string[] = [DATA_TYPES.CHAT, DATA_TYPES.TASK, DATA_TYPES.EXPENSE_REPORT];

type Totals = Pick<SearchResultsSnapshot['search'], 'count' | 'total' | 'currency'>;

/** Puts one page into the results, and says how many there are in all. Totals count expenses, also where the rows are reports or groups. */
function fillPage(reader: Reader, query: Query, results: Results, currency: string, expenses: readonly Expense[]): {length: number; getTotals: () => Totals} {
    const addPage = <Item>(items: readonly Item[], add: (item: Item) => void, getTotals: () => Totals = () => ({count: items.length})) => {
        for (const item of items.slice(query.offset, query.offset + RESULTS_PER_PAGE)) {
            add(item);
        }
        return {length: items.length, getTotals};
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
        return addPage(reports, addReport, () => addUp(reader.listExpenses(reports, false), currency));
    }
    if (query.groupBy) {
        const {groups, grouped} = findGroups(reader, query, query.groupBy, expenses, currency);
        return addPage(
            groups,
            (group) => results.addGroup(group),
            () => addUp(grouped, currency, query.groupBy),
        );
    }
    return addPage(
        sortExpenses(reader, expenses, query.sortBy, query.sortOrder),
        (expense) => results.addExpense(expense),
        () => addUp(expenses, currency),
    );
}

/** People in the results who share nothing with the caller any more. The device has to know them to offer and name them in filters. */
function introducePeople({accountID, store}: Call, {data}: SearchResultsSnapshot): KorundUpdate[] {
    const unknown = Object.entries(data[KORUNDKEYS.PERSONAL_DETAILS_LIST] ?? {}).filter(([otherID]) => !store.isAcquaintance(accountID, Number(otherID)));
    return unknown.length > 0 ? [{korundMethod: METHOD.MERGE, key: KORUNDKEYS.PERSONAL_DETAILS_LIST, value: Object.fromEntries(unknown)}] : [];
}

/** The first page replaces what the device has found before; later ones are added to it. */
export function answerSearch(call: Call, hash: number, query: Query): KorundUpdate[] {
    const {type, status, offset} = query;
    const reader = new Reader(call);
    const expenses = TYPES_WITHOUT_EXPENSES.includes(type) ? [] : selectExpenses(reader, query);
    const currency = findGroupCurrency(reader, query, expenses);
    const results = new Results(reader, currency);
    const {length, getTotals} = fillPage(reader, query, results, currency, expenses);
    const search = {hash, type, status, offset, hasResults: length > 0, hasMoreResults: length > offset + RESULTS_PER_PAGE};
    const value: SearchResultsSnapshot = {search: {...search, ...(query.shouldCalculateTotals && getTotals())}, data: results.finish()};
    return [
        {korundMethod: offset > 0 ? METHOD.MERGE : METHOD.SET, key: memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash), value},
        ...introducePeople(call, value),
    ];
}
