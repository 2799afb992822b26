/*
 * Draws search results for a gallery from fixed data. The constants hold small stores, keyed by
 * collection as in the app, and the family at the end pairs each store with a query. Results
 * parses that query, turns the store into rows and columns, then draws the heads and one row per
 * item, with handlers that do nothing. The loading, failed and empty examples bypass Results and
 * draw their views directly.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {buildRows} from '@/components/search/list/buildRows';
import {EmptySearchView} from '@/components/search/list/EmptySearchView';
import {FullPageErrorView} from '@/components/search/list/FullPageErrorView';
import {SearchListHeads} from '@/components/search/list/SearchListHeads';
import {SearchResultsSkeleton} from '@/components/search/list/SearchResultsSkeleton';
import {SearchRow} from '@/components/search/rows/SearchRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {GROUP_KEY_PREFIX, getColumnsToShow} from '@/libs/model/SearchUIUtils';
import type {Report, SearchData} from '@/types';
import {aComment, anExpenseAction} from '../../tests/builders/actions';
import {anExpense} from '../../tests/builders/expenses';
import {BEN, MAYA} from '../../tests/builders/people';
import {anExpenseReport, STATE} from '../../tests/builders/reports';
import {aWorkspace} from '../../tests/builders/workspaces';
import {example, ROOM, TASK} from '../chatExamples';
import type {Family} from '../types';

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const WORKSPACE = aWorkspace();
const BASE = {[KORUNDKEYS.PERSONAL_DETAILS_LIST]: {[MAYA.accountID]: MAYA, [BEN.accountID]: BEN}, [POLICY + WORKSPACE.id]: WORKSPACE};

/**
 * Makes the three records behind one expense: report, transaction and action. All three are stored
 * under reportID, each after the prefix of its own collection, and the actions entry is itself a
 * map by action id. fields is spread last, so a state, an owner or errors from the caller replace
 * the defaults.
 */
function withExpense(reportID: string, merchant: string, fields: Partial<Report>): SearchData {
    const report = anExpenseReport({reportID, reportName: `Trip: ${merchant}`, transactionCount: 1, created: '2024-03-01 10:00:00', ...fields});
    const expense = anExpense(report, {transactionID: reportID, merchant, category: 'Travel'});
    const action = anExpenseAction(expense);
    return {[REPORT + reportID]: report, [TRANSACTION + reportID]: expense, [REPORT_ACTIONS + reportID]: {[action.reportActionID]: action}};
}

/**
 * Each report needs an id of its own. The results are spread into one object, so a second '9101'
 * would silently replace the first one's report, expense and actions.
 */
const MONEY = {
    ...BASE,
    ...withExpense('9101', 'Harbour Ferries', STATE.open),
    ...withExpense('9102', 'The Grand Harbour Hotel and Conference Centre', {...STATE.submitted, ownerAccountID: BEN.accountID, managerID: MAYA.accountID}),
    ...withExpense('9103', 'Paid long ago', STATE.paid),
    ...withExpense('9104', 'Refused', {...STATE.submitted, errors: {1: 'This report could not be approved.'}}),
    ...withExpense('9105', 'Waiting to be sent', {...STATE.open, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}),
};
/**
 * One group, whose key is the prefix followed by 1. The given fields come last and may override
 * the count, total or account; MEMBER passes none and keeps the defaults.
 */
const groupOf = (fields: object) => ({...BASE, [`${GROUP_KEY_PREFIX}1`]: {count: 12, total: 184_250, currency: 'USD', accountID: BEN.accountID, ...fields}});
const MEMBER = groupOf({});
const CARD = groupOf({cardID: 1, bank: CONST.COMPANY_CARD.FEED_BANK_NAME.VISA, cardName: 'Travel card', lastFourPAN: '4242'});
const WITHDRAWAL = groupOf({
    entryID: '7001',
    accountNumber: 'XXXX6789',
    bankName: 'Harbour Bank',
    debitPosted: '2024-03-04',
    state: CONST.SEARCH.SETTLEMENT_STATUS.CLEARED,
});
const COMMENT = aComment();
const MESSAGES = {...BASE, [REPORT + ROOM.reportID]: ROOM, [REPORT_ACTIONS + ROOM.reportID]: {[COMMENT.reportActionID]: COMMENT}};
const TASKS = {...BASE, [REPORT + TASK.reportID]: TASK};

const ignore = () => {};
const HANDLERS = {
    onSelectRow: ignore,
    onCheckboxPress: ignore,
    onLongPressRow: ignore,
    onFocus: ignore,
    onDEWModalOpen: ignore,
    // Async, so a caller that awaits it or chains on it gets a promise.
    searchTransactions: async () => {},
};

function Results({query, data, canSelectMultiple = true}: {query: string; data: SearchData; canSelectMultiple?: boolean}) {
    const texts = useLocalize();
    // Rows and columns come from the same parsed query, so they can't disagree about what is
    // searched. MAYA is the account the columns are chosen for; as a module constant it needs no
    // place in the dependency list.
    const {queryJSON, rows, columns} = useComputed(() => {
        const parsed = readSearchQuery(query);
        return {queryJSON: parsed, rows: buildRows(parsed, data, texts).rows, columns: getColumnsToShow(MAYA.accountID, data, parsed)};
    }, [query, data, texts]);
    // Heads and rows must get the same columns and checkbox setting, or the heads would no longer
    // match the cells below them.
    const shared = {columns, canSelectMultiple};
    return (
        <View>
            <SearchListHeads {...shared} queryJSON={queryJSON} rows={rows} onToggleAll={ignore} />
            {rows.map((item) => (
                <SearchRow
                    {...shared}
                    {...HANDLERS}
                    key={item.keyForList}
                    item={item}
                    queryJSONHash={queryJSON.hash}
                    isSelectionModeEnabled={false}
                    isTabStop
                />
            ))}
        </View>
    );
}

/**
 * isWide comes after the spread, so it is false whatever example returned.
 */
const empty = (name: string, query: string) => ({...example(name, <EmptySearchView queryJSON={readSearchQuery(query)} />), isWide: false});

export const searchRows: Family = {
    name: 'SearchRows',
    examples: [
        example('Expenses', <Results query="type:expense" data={MONEY} />),
        example('Reports', <Results query="type:expense-report" data={MONEY} />),
        example('By member', <Results query="group-by:from" data={MEMBER} />),
        example('By card', <Results query="group-by:card" data={CARD} />),
        example('By withdrawal', <Results query="group-by:withdrawal-id" data={WITHDRAWAL} />),
        example('Messages', <Results query="type:chat" data={MESSAGES} canSelectMultiple={false} />),
        example('Tasks', <Results query="type:task" data={TASKS} canSelectMultiple={false} />),
        example('Loading', <SearchResultsSkeleton fixedNumItems={2} />),
        example('Failed', <FullPageErrorView shouldShow title="This search didn’t work" subtitle="Try again in a moment." />),
        empty('Nothing yet', 'type:expense'),
        empty('Nothing matches', 'taxi'),
        empty('No trips', 'type:trip'),
    ],
};
