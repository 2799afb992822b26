import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {isAmountUnknown} from '@/libs/model/TransactionUtils/facts/states';
import type {SearchCardGroup, SearchGroupBy, SearchMemberGroup, SearchWithdrawalIDGroup} from '@/types';
import {canConvert, convert} from '../records/reports/exchangeRates';
import {getSpent} from './fields';
import {type Columns, findColumn, sortBy} from './order';
import {listComparisons, type Query} from './query';
import type {Expense, Reader} from './Reader';

const {GROUP_BY, SORT_ORDER, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_OPERATORS, TABLE_COLUMNS: COLUMN} = CONST.SEARCH;

type Entry = SearchMemberGroup | SearchCardGroup | SearchWithdrawalIDGroup;
export type Group = {id: string; entry: Entry};

type Question = Pick<Query, 'filter' | 'groupBy'>;

/** Grouped by payout, or the expenses of one. */
const isAboutPayouts = ({filter, groupBy}: Question) =>
    groupBy === GROUP_BY.WITHDRAWAL_ID ||
    listComparisons(filter).some(({key, operator}) => key === FILTER.WITHDRAWAL_ID && operator === SYNTAX_OPERATORS.EQUAL_TO);

/**
 * The one that the query asks for, else that of the reader's usual workspace. Payouts are compared with the bank's statement, so they are in
 * the currency of the account that they have left, as long as it is the same for all.
 */
export function findGroupCurrency(reader: Reader, {filter, groupBy}: Question, expenses: readonly Expense[] = []): string {
    const {accountID, store} = reader.call;
    const find = (wanted: string) => listComparisons(filter).findLast(({key, operator}) => key === wanted && operator === SYNTAX_OPERATORS.EQUAL_TO);
    const paidIn = new Set(
        isAboutPayouts({filter, groupBy}) ? expenses.filter((expense) => reader.withdrawalFor(expense)).map(({report}) => report?.currency) : [],
    );
    const usual = reader.policy(store.getOwn(accountID, KORUNDKEYS.NVP_ACTIVE_POLICY_ID))?.outputCurrency;
    const candidates = [find(FILTER.GROUP_CURRENCY)?.values[0]?.toUpperCase(), paidIn.size === 1 ? [...paidIn][0] : undefined, usual];
    return candidates.find((currency) => currency && canConvert(currency, CONST.CURRENCY.USD)) ?? CONST.CURRENCY.USD;
}

/** What an expense adds to a total. What was paid out for it was rounded in the currency of its report. */
export function getWorth(expense: Expense, currency: string, question: Question): number {
    const spentIn = getCurrency(expense.transaction);
    const settledIn = (isAboutPayouts(question) && expense.report?.currency) || spentIn;
    return convert(convert(getSpent(expense), spentIn, settledIn), settledIn, currency);
}

/** No total while nobody knows any of the amounts, such as during the scan of the only receipt. */
export function addUp(expenses: readonly Expense[], currency: string, question: Question) {
    const total = expenses.reduce((sum, expense) => sum + getWorth(expense, currency, question), 0);
    const isUnknown = total === 0 && expenses.some(({transaction}) => isAmountUnknown(transaction));
    return {count: expenses.length, ...(!isUnknown && {total}), currency};
}

/** Nothing for an expense that belongs to no such group. */
export function findGroupID(reader: Reader, groupBy: SearchGroupBy, expense: Expense): string {
    const ids = {
        [GROUP_BY.FROM]: () => expense.ownerID,
        [GROUP_BY.CARD]: () => expense.transaction.cardID,
        [GROUP_BY.WITHDRAWAL_ID]: () => reader.withdrawalFor(expense)?.entryID,
    };
    return String(ids[groupBy]() || '');
}

function describeGroup(reader: Reader, groupBy: SearchGroupBy, expense: Expense) {
    const {ownerID: accountID, transaction} = expense;
    const withdrawal = groupBy === GROUP_BY.WITHDRAWAL_ID ? reader.withdrawalFor(expense) : undefined;
    const {cardID, bank = '', cardName = '', cardNumber = ''} = transaction;
    return withdrawal ?? (groupBy === GROUP_BY.CARD ? {accountID, cardID, bank, cardName, lastFourPAN: cardNumber.slice(-4)} : {accountID});
}

/** The groups in their order, and the expenses that are in one. */
export function findGroups(reader: Reader, query: Query, groupBy: SearchGroupBy, expenses: readonly Expense[], currency: string) {
    const byID = Map.groupBy(expenses, (expense) => findGroupID(reader, groupBy, expense));
    byID.delete('');
    const groups = [...byID].flatMap(([id, members]): Group[] =>
        members[0] ? [{id, entry: {...describeGroup(reader, groupBy, members[0]), ...addUp(members, currency, query)}}] : [],
    );
    const name = ({entry}: Group) => ('cardName' in entry ? entry.cardName : 'accountID' in entry ? reader.name(entry.accountID) : entry.entryID);
    const withdrawn = ({entry}: Group) => ('debitPosted' in entry ? entry.debitPosted : undefined);
    const columns: Columns<Group> = {
        [COLUMN.GROUP_BANK_ACCOUNT]: ({entry}) => ('bankName' in entry ? `${entry.bankName} ${entry.accountNumber}` : undefined),
        [COLUMN.GROUP_CARD]: name,
        [COLUMN.GROUP_EXPENSES]: ({entry}) => entry.count,
        [COLUMN.GROUP_FEED]: ({entry}) => ('bank' in entry ? entry.bank : undefined),
        [COLUMN.GROUP_FROM]: name,
        [COLUMN.GROUP_TOTAL]: ({entry}) => entry.total ?? 0,
        [COLUMN.GROUP_WITHDRAWAL_ID]: name,
        [COLUMN.GROUP_WITHDRAWN]: withdrawn,
        ...(groupBy === GROUP_BY.WITHDRAWAL_ID && {[COLUMN.DATE]: withdrawn}),
    };
    const read = findColumn(columns, query.sortBy);
    return {groups: sortBy(reader, groups, read ? query.sortOrder : SORT_ORDER.ASC, read ?? name, ({id}) => id), grouped: [...byID.values()].flat()};
}
