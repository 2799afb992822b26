/** All that a query finds, in its order. */
import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {remember} from '../remember';
import {findExpenseReader, findMessageReader, findReportReader, findTaskReader, findTripReader} from './fields';
import {findGroupID} from './groups';
import {compileFilter, type FindReader} from './match';
import {sortExpenses, sortReports, sortTasks} from './order';
import type {Filter, Query} from './query';
import type {Expense, Message, Reader} from './Reader';

const {DATA_TYPES, STATUS, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_OPERATORS} = CONST.SEARCH;
const {TYPE} = CONST.REPORT;

/**
 * The statuses, the workspaces and the query's own filter become one list, and an item must pass
 * all of it. The result is a new array in the order of the items, so a caller may sort it in
 * place.
 */
function select<Item>(reader: Reader, {statuses, policyIDs, filter}: Query, items: readonly Item[], findReader: FindReader<Item>): Item[] {
    // An empty list makes no filter at all, so a query that names no workspace isn't narrowed by
    // one.
    const anyOf = (key: string, values: string[]): Filter[] => (values.length > 0 ? [{operator: SYNTAX_OPERATORS.EQUAL_TO, key, values}] : []);
    // ALL lifts the status filter even when other statuses stand beside it.
    const filters = [
        ...anyOf(FILTER.STATUS, statuses.includes(STATUS.EXPENSE.ALL) ? [] : statuses),
        ...anyOf(FILTER.POLICY_ID, policyIDs),
        ...(filter ? [filter] : []),
    ];
    // Compiled once per search, not once per item.
    const tests = filters.map((one) => compileFilter(reader, one, findReader));
    return items.filter((item) => tests.every((test) => test(item)));
}

/** For expenses, invoices and trips. Unsorted: groups need no order. */
export function selectExpenses(reader: Reader, query: Query): Expense[] {
    if (query.type === DATA_TYPES.INVOICE) {
        return select(reader, query, reader.listExpenses(reader.listReports(TYPE.INVOICE), false), findExpenseReader(reader));
    }
    const expenses = reader.listExpenses(reader.listReports(TYPE.EXPENSE, TYPE.IOU), true);
    if (query.type === DATA_TYPES.TRIP) {
        // A missing receipt, a missing list and an empty one all drop the expense, before the
        // query's own filters run.
        const booked = expenses.filter(({transaction}) => transaction.receipt?.reservationList?.length);
        return select(reader, query, booked, findTripReader(reader));
    }
    return select(reader, query, expenses, findExpenseReader(reader));
}

/** Grouped by cards, the list doesn't show what was paid without one. */
export function findExpenses(reader: Reader, query: Query): Expense[] {
    const {groupBy, sortBy, sortOrder} = query;
    const found = selectExpenses(reader, query);
    // An empty group ID is falsy, so grouped by payout an expense without a withdrawal drops out
    // too. Ungrouped, all that was found stays.
    return sortExpenses(reader, groupBy ? found.filter((expense) => findGroupID(reader, groupBy, expense)) : found, sortBy, sortOrder);
}

export function findReports(reader: Reader, query: Query): Report[] {
    const reports = reader.listReports(TYPE.EXPENSE, TYPE.IOU);
    // The keys are the report objects themselves, not their IDs: a lookup succeeds only with the
    // very object that the expense carries.
    const groupExpenses = remember<void, Map<Report | undefined, Expense[]>>(() => Map.groupBy(reader.listExpenses(reports, false), ({report}) => report));
    const findReader = findReportReader(reader, (report) => groupExpenses().get(report) ?? []);
    return sortReports(reader, select(reader, query, reports, findReader), query.sortBy, query.sortOrder);
}

export function findTasks(reader: Reader, query: Query): Report[] {
    // Deleted tasks go before the filter, so no query can bring them back.
    const tasks = reader.listReports(TYPE.TASK).filter(({isDeletedParentAction}) => !isDeletedParentAction);
    return sortTasks(reader, select(reader, query, tasks, findTaskReader), query.sortBy, query.sortOrder);
}

/** The newest first, whatever the query says. */
export function findMessages(reader: Reader, query: Query): Message[] {
    // Equal times fall back on reportActionID, so the order of such messages doesn't depend on how
    // they were listed.
    const isOlder = ({action: one}: Message, {action: other}: Message) =>
        one.created === other.created ? one.reportActionID < other.reportActionID : one.created < other.created;
    // This sorts the array that select has just made, not the one from listMessages.
    return select(reader, query, reader.listMessages(), findMessageReader(reader)).sort((one, other) => (isOlder(one, other) ? 1 : -1));
}
