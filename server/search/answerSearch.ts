import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD, memberKey} from '@/korund/types';
import type {SearchResultsSnapshot} from '@/types';
import type {Call} from '../commands/command';
import {findExpenses, findMessages, findReports, findTasks, selectExpenses} from './find';
import {addUp, findGroupCurrency, findGroups} from './groups';
import type {Query} from './query';
import {Reader} from './Reader';
import {Results} from './Results';

const {DATA_TYPES} = CONST.SEARCH;

export const RESULTS_PER_PAGE = 50;

type Totals = Pick<SearchResultsSnapshot['search'], 'count' | 'total' | 'currency'>;

/** Puts one page into the results, and says how many there are in all. Totals count expenses, also where the rows are reports or groups. */
function fillPage(reader: Reader, query: Query, results: Results, currency: string): {length: number; getTotals: () => Totals} {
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
        const {groups, grouped} = findGroups(reader, query, query.groupBy, selectExpenses(reader, query), currency);
        return addPage(
            groups,
            (group) => results.addGroup(group),
            () => addUp(grouped, currency),
        );
    }
    const expenses = findExpenses(reader, query);
    return addPage(
        expenses,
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
    const currency = findGroupCurrency(reader, query);
    const results = new Results(reader, currency);
    const {length, getTotals} = fillPage(reader, query, results, currency);
    const search = {hash, type, status, offset, hasResults: length > 0, hasMoreResults: length > offset + RESULTS_PER_PAGE};
    const value: SearchResultsSnapshot = {search: {...search, ...(query.shouldCalculateTotals && getTotals())}, data: results.finish()};
    return [
        {korundMethod: offset > 0 ? METHOD.MERGE : METHOD.SET, key: memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash), value},
        ...introducePeople(call, value),
    ];
}
