/*
 * Follows single searches from the request to the stored snapshot and the rows made from it. Most
 * tests open a search with openSearch, whose readers look at the current state on each call, then
 * search again, act or break the connection and read once more. They cover paging and failures,
 * the order of requests, sorting on both sides, the texts of rows and groups, and the thread that
 * opening a row creates. World.settle stands between an act and what it should cause on another
 * device or the server.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {setUpTestWorld} from '../testWorld';
import {watchNavigation} from '../watchNavigation';
import {handIn, loadSearchActions, localeCompare, openSearch} from './searchActions';

const world = setUpTestWorld(loadSearchActions);

const LAST_SEARCH = KORUNDKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY;

test('pages add up, a page that fails leaves those before it, and a new search replaces them all', async () => {
    const tomas = await world.signIn('tomas');
    const {queryJSON, expenses, snapshot} = await openSearch(tomas, '');
    // The first page has 50 rows, so the offsets below are multiples of 50.
    expect([expenses().length, snapshot()?.search]).toMatchObject([50, {hasMoreResults: true, isLoading: false}]);
    expect(await tomas.read(LAST_SEARCH)).toMatchObject({hasMoreResults: true, allowPostSearchRecount: true});

    await tomas.actions.search({queryJSON, offset: 50, prevReportsLength: 30});
    // The length given with a later page is recorded as it is, 30 here although 50 rows were
    // loaded, and a later page also turns the recount off.
    expect([expenses().length, await tomas.read(LAST_SEARCH)]).toMatchObject([100, {previousLengthOfResults: 30, allowPostSearchRecount: false}]);

    await world.refuse('Search');
    expect(await tomas.actions.search({queryJSON, offset: 100})).toBe(400);
    // The refused third page adds an error but leaves the 100 rows, and loading has to end as
    // well, or the list would wait forever.
    expect([expenses().length, !!snapshot()?.errors, snapshot()?.search.isLoading]).toEqual([100, true, false]);

    await tomas.actions.search({queryJSON});
    // Without an offset the search starts over: 100 rows shrink to the 50 of the first page, and
    // the error of the failed page goes with them.
    expect([expenses().length, snapshot()?.errors]).toEqual([50, undefined]);
});

test('a refused search shows its error alone, and one without an answer keeps what was found', async () => {
    const priya = await world.signIn('priya');
    const {queryJSON, expenses, snapshot} = await openSearch(priya, 'status:drafts');
    await world.order({do: 'drop', when: 'before', command: 'Search', times: 1});
    // A dropped request has no code to return, unlike the 400 of a refused one. The two drafts
    // stay, with an error beside them.
    expect(await priya.actions.search({queryJSON})).toBeUndefined();
    expect([expenses().length, !!snapshot()?.errors, snapshot()?.search.isLoading]).toEqual([2, true, false]);

    await world.refuse('Search');
    await priya.actions.search({queryJSON});
    // A refusal empties the rows but still counts as loaded, so an error can be told from a search
    // that has yet to answer.
    expect([expenses().length, !!snapshot()?.errors, priya.actions.rows.isSearchDataLoaded(snapshot(), queryJSON)]).toEqual([0, true, true]);
});

test('a search waits for what was written before it, counts as running meanwhile, and never displaces a newer one', async () => {
    const priya = await world.signIn('priya');
    const [first, second] = [readSearchQuery('merchant:Kiosk'), readSearchQuery('type:task')];
    handIn(priya, WORKSPACE_ID, ['Kiosk']);
    // Not awaited on purpose, since the next two calls have to happen while this search is under
    // way.
    const running = priya.actions.search({queryJSON: first, shouldCalculateTotals: true});
    // A search told that it is already running returns undefined at once instead of a promise.
    expect(priya.actions.search({queryJSON: first, isLoading: priya.actions.isSearchRunning(first.hash)})).toBeUndefined();
    // Stands for a newer search begun meanwhile. When the older one finishes, the last search must
    // still be this one.
    priya.actions.saveLastSearchParams({queryJSON: second});
    await running;
    expect([priya.actions.isSearchRunning(first.hash), (await priya.read(LAST_SEARCH))?.queryJSON?.hash]).toEqual([false, second.hash]);
    // The count of 1 and the total of 1250 can only be right if the expense handed in just before
    // had reached the server when the search was answered.
    expect(await priya.read(priya.app.memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, first.hash))).toMatchObject({search: {count: 1, total: 1250}});
});

test('the first page holds what the device would put first of all results, by every column', async () => {
    const tomas = await world.signIn('tomas');
    // Takes four columns out of the test and leaves the rest to be sorted by, one after another.
    const {RECEIPT, TYPE, EXPORTED_TO, ACTION, ...columns} = CONST.SEARCH.TYPE_CUSTOM_COLUMNS.EXPENSE;
    const {getSortedTransactionData} = tomas.actions.rows;
    const faults: string[] = [];
    for (const [index, column] of Object.values(columns).entries()) {
        // The direction alternates with the index, so the first column runs descending, the second
        // ascending, and so on.
        const {queryJSON, expenses} = await openSearch(tomas, `sort-by:${column} sort-order:${index % 2 ? 'asc' : 'desc'}`);
        const firstPage = expenses();
        // Both further pages are asked for at once, so they must add up even if their answers
        // overlap. The first page was read beforehand, as expenses would now give all three.
        await Promise.all([50, 100].map((offset) => tomas.actions.search({queryJSON, offset})));
        const onFirstPage = new Set(firstPage.map(({transactionID}) => transactionID));
        const later = expenses().filter(({transactionID}) => !onFirstPage.has(transactionID));
        // Without what breaks a tie, rows that are alike stay in the order of their pages.
        const pages = [...firstPage, ...later].map((row) => ({...row, created: '', transactionID: '', id: row.transactionID}));
        // Sorts the array in place. Since the rows of the first page come first in it, a tie
        // across the edge of the page leaves them ahead and isn't taken for a fault.
        getSortedTransactionData(pages, localeCompare, tomas.actions.translate, column, queryJSON.sortOrder);
        // A column passes if the device's own first 50 are the rows the server sent first. One
        // more page brings at most 50 rows, so more than 50 later ones prove that both arrived.
        faults.push(...(later.length > 50 && pages.slice(0, 50).every(({id}) => onFirstPage.has(id)) ? [] : [column]));
    }
    expect(faults).toEqual([]);
});

test('rows of every kind have their texts, and a group names the search for its expenses', async () => {
    const maya = await world.signIn('maya');
    const listOf = async (text: string) => (await openSearch(maya, text)).list();
    expect(await listOf('merchant:miradouro')).toMatchObject([
        {formattedFrom: 'Priya Raman', formattedTo: 'Maya Lindqvist', formattedTotal: 38_700, action: 'view', policy: {name: 'Larkspur Studio'}},
    ]);
    expect(await listOf('type:expense-report merchant:miradouro')).toMatchObject([
        {action: 'approve', formattedStatus: 'Outstanding', transactions: [{}, {}, {}]},
    ]);
    expect(await listOf('type:chat lemon')).toMatchObject([{formattedFrom: 'Leo Marchetti', reportName: 'Leo Marchetti'}]);
    expect((await listOf('type:task status:completed'))[0]).toMatchObject({parentReportName: expect.stringMatching(/^#/)});
    for (const grouping of ['from', 'card', 'withdrawal-id']) {
        const [group] = await listOf(`group-by:${grouping} -from:103 sort-by:groupExpenses sort-order:asc -withdrawal-id:1`);
        // Opens the query that the group itself names. Without a group or such a query nothing is
        // inside, and the comparison below has no rows to add up.
        const inside = group && 'transactionsQueryJSON' in group ? (await openSearch(maya, group.transactionsQueryJSON?.inputQuery ?? '')).expenses() : [];
        // The group's count and total must agree with the rows its own search finds. The sum is
        // negated because the rows carry the opposite sign.
        expect(group).toMatchObject({count: inside.length, total: -inside.reduce((sum, {groupAmount = 0}) => sum + groupAmount, 0)});
    }
});

test('rows follow what is done elsewhere: a move, a deletion, and the step of somebody else', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID, expenses: [tea, taxi] = []} = handIn(priya, WORKSPACE_ID, ['Kiosk Tea', 'Kiosk Taxi', 'Kiosk Cake'], {isSubmitted: false});
    const [ofPriya, ofMaya] = [await openSearch(priya, 'kiosk'), await openSearch(maya, 'type:expense-report kiosk')];
    // Pairs the merchant with the status of the report, which reads "undefined" for an expense
    // without one.
    const describe = () => ofPriya.expenses().map(({formattedMerchant, report}) => `${formattedMerchant} ${report?.statusNum}`);

    // The three acts follow each other without waiting. Taxi leaves the report, Tea is deleted,
    // and only then is the report submitted, so Cake alone goes to Maya and the total is that of
    // one expense, -1250.
    priya.actions.changeTransactionsReport([taxi?.transactionID ?? '']);
    priya.actions.deleteMoneyRequest({transactionID: tea?.transactionID, reportAction: tea?.action});
    priya.actions.submitReport({reportID});
    await world.settle();
    expect(describe().sort()).toEqual(['Kiosk Cake 1', 'Kiosk Taxi undefined']);
    expect(ofMaya.reports()).toMatchObject([{action: 'approve', total: -1250, transactions: [{merchant: 'Kiosk Cake'}]}]);
});

test('an expense that only the results hold gets a thread when it is opened, and the only one of a report opens that', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID} = handIn(priya, WORKSPACE_ID, ['Kiosk']);
    await world.settle();
    const {steps} = watchNavigation('/search', maya.app.Navigation);
    // Both rows are read before anything is opened, so they are as the search found them, without
    // the threads created below.
    const [[row], [single]] = [(await openSearch(maya, 'amount<0')).expenses(), (await openSearch(maya, 'kiosk')).expenses()];
    const open = (item: typeof row) => item && maya.actions.createAndOpenSearchTransactionThread(item, undefined);
    const threadID = open(row);
    await world.settle();
    // The same old row is opened twice. The second time must lead to the thread of the first
    // rather than create another, while both visits appear in the steps.
    expect([open(row), steps]).toEqual([threadID, [`search/view/${threadID}`, `search/view/${threadID}`]]);
    expect(world.server.services.store.findActionOfExpense(row?.transactionID ?? '')?.action.childReportID).toBe(threadID);
    const stored = await maya.read(maya.app.memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, row?.transactionID ?? ''));
    // What a row adds for display must not end up in the stored expense. The pattern matches whole
    // names, so "report" would be caught but "reportID" is allowed.
    expect(Object.keys(stored ?? {}).filter((field) => /^(report|policy|from|to|formatted.*|should.*)$/.test(field))).toEqual([]);

    // The server finds the message that the device lacks.
    const other = (await openSearch(maya, 'merchant:miradouro')).expenses()[0];
    await maya.app.Korund.set(maya.app.memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, other?.reportID ?? ''), null);
    // Neither the device's store nor the row holds the message now, yet the new thread must end up
    // attached to the expense on the server.
    const otherID = other && open({...other, reportAction: undefined});
    await world.settle();
    expect(world.server.services.store.findActionOfExpense(other?.transactionID ?? '')?.action.childReportID).toBe(otherID);

    open(single);
    // This report has a single expense, so the path carries the ID of the report and not that of a
    // thread.
    expect(steps.at(-1)).toBe(`search/view/${reportID}`);
});
