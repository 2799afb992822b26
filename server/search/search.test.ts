import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {getSuggestedQueries} from '@/libs/model/SuggestedSearchUtils/facts/queries';
import type {Report, ReportActions, SearchTransaction, Transaction} from '@/types';
import {beginOn} from '../../tests/setup/beginOn';
import {BUILDERS_ID} from '../demo/areas/coding';
import {FESTIVAL_ID} from '../demo/festival';
import {fillState} from '../demo/states';
import {createID} from '../records/builders';
import {getAmountDue} from '../records/reports/moneyReports';
import {type RunningServer, signInPeople, startServer, TestClient} from '../testing';
import {searchAll} from './testing/searchAll';
import {getWithdrawalKey} from './withdrawals';

let server: RunningServer;
let people: Record<string, TestClient> = {};

// Not where a month ends: "last month" is the reader's own, and the demo counts months in UTC.
beginOn('2027-02-11T12:00:00Z');

async function start(): Promise<void> {
    server = await startServer({isDev: true});
    people = await signInPeople(server, ['maya', 'tomas', 'priya', 'leo', 'nora']);
}

const as = (name: string) => people[name] ?? new TestClient(server.url);

/** What the rows of a search would be called. */
async function find(name: string, text: string): Promise<string[]> {
    const query = readSearchQuery(text);
    const {entries} = await searchAll(as(name), query);
    const values = <Value>(prefix: string) => entries(prefix).map(([, value]) => value as Value);
    if (query.type === 'chat') {
        return values<ReportActions>('reportActions_').flatMap((actions) => Object.values(actions).map((action) => [action?.message].flat()[0]?.text ?? ''));
    }
    if (query.groupBy) {
        return entries('group_').map(([id]) => id);
    }
    if (query.type === 'task' || query.type === 'expense-report') {
        return values<Report>('report_').flatMap(({type, reportName = ''}) => (type === 'chat' ? [] : reportName.replace(/(,| \d).*/, '')));
    }
    return values<Transaction>('transactions_').map(({merchant, modifiedMerchant}) => modifiedMerchant ?? merchant);
}

describe('on the demo', () => {
    beforeAll(start);
    afterAll(() => server.close());

    test.each<[name: string, query: string, found: string[]]>([
        ['maya', 'type:expense-report action:approve to:me', ['Expense Report']],
        ['tomas', 'type:expense-report action:approve', ['Festival']],
        ['priya', 'type:expense-report action:submit from:priya@example.com', ['Expense Report']],
        ['priya', 'type:expense-report action:pay,export', []],
        ['tomas', 'type:expense-report action:pay', ['Studio', 'Studio']],
        ['tomas', 'type:expense-report merchant:miradouro -status:paid', ['Expense Report']],
        ['tomas', 'type:expense-report status:done', ['Studio']],
        ['tomas', 'type:expense-report expense-type:per-diem', ['Festival']],
        ['priya', '-has:receipt', ['Hotel Miradouro']],
        ['priya', '-has:category', ['Corner Coffee']],
        ['priya', 'lisbon WORKSHOP', ['Hotel Miradouro']],
        ['priya', 'lisbon sketchbooks', []],
        ['tomas', 'status:unreported', ['Harbour Parking', 'Ledger & Quill']],
        ['maya', 'status:unreported', Array(3).fill('Ledgerra, Inc.')],
        ['maya', 'amount<0', ['Echo Sound Rental']],
        ['maya', 'type:invoice status:outstanding', ['Share of the stage hire']],
        ['priya', 'type:invoice', []],
        ['maya', 'type:trip status:current from:priya@example.com', ['Atlantic Air', 'Harbour View Hotels', 'Tagus Cars']],
        ['maya', 'type:trip -from:priya@example.com', ['Atlantic Air', 'Atlantic Air']],
        ['maya', 'type:chat from:104 lemon', ['Please do. Something with lemon 🍋']],
        ['tomas', 'type:chat lemon', []],
        // The room is public, but he is not in it.
        ['leo', 'type:chat cake', []],
        ['leo', 'type:task', []],
        ['priya', 'group-by:withdrawal-id', []],
    ])('%s: %s', async (name, query, found) => {
        expect((await find(name, query)).sort()).toEqual(found);
    });

    test.each([
        ...['has:attachment', 'has:tag', 'attendee:103', 'attendee:"Harbour Quartet"', 'feed:7001_visaFile', 'posted:last-statement', 'tag:Lisbon'],
        ...['type:chat has:link', 'type:chat has:attachment', 'type:chat is:unread', 'type:task status:completed', 'type:task status:outstanding assignee:103'],
    ])('%s finds some, and not all', async (query) => {
        const [some, all] = [await find('maya', query), await find('maya', /^type:\S+/.exec(query)?.[0] ?? '')];
        expect([some.length > 0, some.length < all.length]).toEqual([true, true]);
    });

    test.each([
        ['maya', []],
        ['tomas', []],
        ['priya', ['approve', 'pay', 'export', 'statements', 'unapprovedCard', 'reconciliation']],
        // Nothing of hers goes into other books, and she has no company cards.
        ['nora', ['export', 'statements', 'unapprovedCard']],
    ])('the suggested searches find something for %s, but for %j', async (name, expected) => {
        const empty: string[] = [];
        for (const [key, query] of Object.entries(getSuggestedQueries(as(name).accountID, 'feed:7001_visaFile'))) {
            empty.push(...((await find(name, query)).length > 0 ? [] : [key]));
        }
        expect(empty).toEqual(expected);
    });

    test('a feed and a card together find what is on either', async () => {
        const count = async (query: string) => (await find('maya', query)).length;
        const [ofFeed, ofCard] = [await count('feed:7001_visaFile'), await count('card:70011')];
        expect([await count('feed:7001_visaFile card:70011'), await count('card:70011 feed:unknown -card:70012')]).toEqual([ofFeed, ofCard]);
        expect([ofCard > 0, ofFeed > ofCard]).toEqual([true, true]);
    });

    test("the last statement of a feed ends on that feed's own day", async () => {
        const yesterday = new Date(server.services.clock.now() - 24 * 60 * 60 * 1000);
        const closes = Math.min(28, yesterday.getUTCDate());
        const [begins, ends] = [-1, 0].map((months) =>
            new Date(Date.UTC(yesterday.getUTCFullYear(), yesterday.getUTCMonth() + months, closes)).toISOString().slice(0, 10),
        );
        const feed = {policyID: FESTIVAL_ID, bankName: 'visaFile', domainAccountID: 7001};
        expect((await as('maya').send('SetFeedStatementPeriodEndDay', {...feed, statementPeriodEndDay: closes})).jsonCode).toBe(200);
        const listed = await find('maya', `feed:7001_visaFile posted>${begins} posted<=${ends}`);
        expect(listed.length).toBeGreaterThan(0);
        expect(await find('maya', 'feed:7001_visaFile posted:last-statement')).toEqual(listed);
    });

    test('totals are in the currency that is asked for', async () => {
        const {totals} = await searchAll(as('priya'), readSearchQuery('merchant:miradouro group-currency:EUR'));
        expect(totals).toEqual({count: 1, total: 33_282, currency: 'EUR'});
    });

    test('a payout comes to what the bank has paid, without the charges of the company card beside it', async () => {
        const {database, store} = server.services;
        const {entries} = await searchAll(as('maya'), readSearchQuery('group-by:withdrawal-id withdrawal-type:reimbursement'));
        const reports = database.all<{key: string}>("SELECT key FROM records WHERE key LIKE 'withdrawalOfReport_%'").flatMap(({key}) => {
            const report = store.getReport(key.replace(/.*_/, ''));
            const withdrawal = report && store.get(getWithdrawalKey(report.reportID));
            return withdrawal ? [{report, id: withdrawal.entryID}] : [];
        });
        const paid = entries('group_').map(([id]) => reports.find((one) => one.id === id)?.report ?? {reportID: ''});
        expect(paid.some(({nonReimbursableTotal}) => nonReimbursableTotal)).toBe(true);
        expect(entries('group_').map(([, group]) => group)).toEqual(
            paid.map((report) => expect.objectContaining({total: getAmountDue(report), currency: report.currency})),
        );
    });

    const leaf = {operator: 'eq', left: 'merchant', right: 'a'};
    test.each<[string, unknown]>([
        ['no record', 'expense'],
        ['an unknown type', {type: 'secrets'}],
        ['a page before the first', {offset: -50}],
        ['an unknown key', {filters: {...leaf, left: 'constructor'}}],
        ['an unknown operator', {filters: {...leaf, operator: 'like'}}],
        ['a record as a value', {filters: {...leaf, right: [{}]}}],
        ['half a tree', {filters: {operator: 'and', left: leaf, right: null}}],
        ['an endless tree', {filters: Array.from({length: 500}).reduce((left) => ({operator: 'and', left, right: leaf}), leaf)}],
    ])('a query with %s is refused', async (_what, query) => {
        expect((await as('maya').send('Search', {hash: 1, jsonQuery: JSON.stringify(query)})).jsonCode).toBe(400);
    });

    test('either of two filters may hold, and columns that objects inherit sort like none', async () => {
        const filters = {operator: 'or', left: {...leaf, right: 'Pico'}, right: {operator: 'eq', left: 'amount', right: 1160}};
        const {totals} = await searchAll(as('priya'), {...readSearchQuery(''), sortBy: 'constructor', filters} as never);
        expect(totals.total).toBe(12_640 + 1160);
    });
});

describe('with changes', () => {
    beforeEach(start);
    afterEach(() => server.close());

    test('whispers and deleted messages are found by nobody else', async () => {
        const reportID = server.services.store.listReportsFor(104).find(({participants}) => participants?.[101])?.reportID ?? '';
        const [whisperID, deletedID] = [createID(), createID()];
        for (const reportActionID of [whisperID, deletedID]) {
            await as('maya').send('AddComment', {reportID, reportActionID, reportComment: 'A surprise'});
        }
        await as('maya').send('DeleteComment', {reportID, reportActionID: deletedID});
        const {actions} = server.services.store;
        const whisper = actions.get(whisperID)?.action;
        if (whisper) {
            actions.set(reportID, {...whisper, originalMessage: {whisperedTo: [101]}});
        }
        expect([await find('maya', 'type:chat surprise'), await find('leo', 'type:chat surprise')]).toEqual([['A surprise'], []]);
    });

    test('what was renamed is found by both names, until something else takes the old one', async () => {
        const flights = await find('maya', 'category:"Travel: Flights"');
        expect(flights.length).toBeGreaterThan(0);
        await as('maya').send('RenameWorkspaceCategory', {policyID: FESTIVAL_ID, categories: JSON.stringify({'Travel: Flights': 'Wings'})});
        expect([await find('maya', 'category:"Travel: Flights"'), await find('maya', 'category:Wings')]).toEqual([flights, flights]);
        await as('maya').send('RenameWorkspaceCategory', {policyID: FESTIVAL_ID, categories: JSON.stringify({Wings: 'Air'})});
        const others = await find('maya', '-category:Air');
        for (const name of ['Travel: Flights', 'Wings', 'Air']) {
            expect([await find('maya', `category:"${name}"`), await find('maya', `-category:"${name}"`)]).toEqual([flights, others]);
        }
        await as('maya').send('CreateWorkspaceCategories', {policyID: FESTIVAL_ID, categories: JSON.stringify([{name: 'Travel: Flights'}])});
        expect(await find('maya', 'category:"Travel: Flights"')).toEqual([]);

        const ofSite = await find('nora', 'tag:Harbour');
        expect(ofSite.length).toBeGreaterThan(0);
        await as('nora').send('RenamePolicyTag', {policyID: BUILDERS_ID, oldName: 'Harbour', newName: 'Quay', tagListIndex: 0});
        await as('nora').send('RenamePolicyTag', {policyID: BUILDERS_ID, oldName: 'Quay', newName: 'Pier', tagListIndex: 0});
        expect([await find('nora', 'tag:Harbour'), await find('nora', 'tag:Quay'), await find('nora', 'tag:Pier')]).toEqual([ofSite, ofSite, ofSite]);
    });

    test('an export holds what is left of the ticked expenses, and is refused when nothing is', async () => {
        const {entries} = await searchAll(as('priya'), readSearchQuery('status:drafts sort-by:merchant sort-order:asc'));
        const [coffee = '', paper = ''] = entries('transactions_').map(([transactionID]) => transactionID);
        await as('priya').send('DeleteMoneyRequestOnSearch', {hash: 1, transactionIDList: coffee});
        const download = async (transactionIDList: string) => {
            const body = new FormData();
            const query = JSON.stringify(readSearchQuery(''));
            for (const [name, value] of Object.entries({authToken: as('priya').authToken ?? '', jsonQuery: query, transactionIDList})) {
                body.append(name, value);
            }
            return (await fetch(`${server.url}api/ExportSearchItemsToCSV`, {method: 'POST', body})).text();
        };
        expect((await download(`${coffee},${paper}`)).trim().split('\n')).toEqual([expect.stringContaining('Merchant'), expect.stringContaining('Paper & Co')]);
        expect(JSON.parse(await download(coffee))).toMatchObject({jsonCode: 404});
    });

    test('a merchant is found in capitals too, whatever its letters become', async () => {
        const {entries} = await searchAll(as('priya'), readSearchQuery('merchant:"Corner Coffee"'));
        const [transactionID] = entries('transactions_')[0] ?? [];
        await as('priya').send('UpdateMoneyRequestMerchant', {transactionID, merchant: 'Café Mühlstraße', reportActionID: createID()});
        expect([await find('priya', 'MÜHLSTRASSE'), await find('priya', 'merchant:mühlstraße')]).toEqual([['Café Mühlstraße'], ['Café Mühlstraße']]);
    });

    test('the expenses of a payout come to what its group has, also in another currency', async () => {
        const {store} = server.services;
        for (const [transactionID] of (await searchAll(as('maya'), readSearchQuery('withdrawn>2000-01-01'))).entries('transactions_')) {
            const expense = store.getTransaction(transactionID);
            store.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), expense && {...expense, currency: 'GBP'});
        }
        const {entries} = await searchAll(as('maya'), readSearchQuery('group-by:withdrawal-id group-currency:EUR'));
        const groups = entries('group_').map(([id, group]) => [id, (group as {total: number}).total]);
        const opened = await Promise.all(
            groups.map(async ([id]) => {
                const {totals, entries: list} = await searchAll(as('maya'), readSearchQuery(`withdrawal-id:${id} group-currency:EUR`));
                const sum = list('transactions_').reduce((total, [, expense]) => total - Number((expense as SearchTransaction).groupAmount), 0);
                return [id, sum === totals.total ? sum : [sum, totals.total]];
            }),
        );
        expect(groups.length).toBeGreaterThan(3);
        expect(opened).toEqual(groups);
    });

    test('a group has no total while nobody knows any of its amounts', async () => {
        const {store} = server.services;
        const {entries} = await searchAll(as('priya'), readSearchQuery('merchant:"Corner Coffee"'));
        const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, entries('transactions_')[0]?.[0] ?? '');
        const expense = store.get(key);
        const readGroup = async () => (await searchAll(as('priya'), readSearchQuery('merchant:"Corner Coffee" group-by:from'))).entries('group_')[0]?.[1];
        expect(expense && (await readGroup())).toMatchObject({count: 1, total: 1160});
        store.set(key, expense && {...expense, amount: 0, receipt: {state: CONST.IOU.RECEIPT_STATE.SCANNING}});
        expect(await readGroup()).toEqual({accountID: 103, count: 1, currency: 'USD'});
    });

    test('a stay that has begun is no past trip before it ends', async () => {
        const {clock, store} = server.services;
        const toDay = (days: number) => new Date(clock.now() + days * 86_400_000).toISOString().slice(0, 10);
        const {entries} = await searchAll(as('maya'), readSearchQuery('type:trip merchant:"Harbour View Hotels"'));
        const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, entries('transactions_')[0]?.[0] ?? '');
        const findCurrent = async (end: string) => {
            const stay = store.getTransaction(key.slice(KORUNDKEYS.COLLECTION.TRANSACTION.length));
            const [reservation] = stay?.receipt?.reservationList ?? [];
            const reservationList = reservation && [{...reservation, start: {...reservation.start, date: toDay(-2)}, end: {...reservation.end, date: end}}];
            store.set(key, stay && {...stay, receipt: {...stay.receipt, reservationList}});
            return find('maya', 'type:trip status:current merchant:"Harbour View Hotels"');
        };
        expect([await findCurrent(toDay(1)), await findCurrent(toDay(-1))]).toEqual([['Harbour View Hotels'], []]);
    });

    test('a search sees every change since the one before it, and none that was refused', async () => {
        const findPlaces = async () => Promise.all(['status:drafts', 'status:unreported'].map(async (query) => (await find('priya', query)).sort()));
        const {entries} = await searchAll(as('priya'), readSearchQuery('status:drafts,paid -tag:Lisbon sort-by:merchant sort-order:asc'));
        const [paid, coffee, paper] = entries('transactions_').map(([transactionID]) => transactionID);
        expect(await findPlaces()).toEqual([['Corner Coffee', 'Paper & Co'], []]);
        await as('priya').send('ChangeTransactionsReport', {transactionList: coffee, reportID: '0'});
        await as('priya').send('UpdateMoneyRequestMerchant', {transactionID: paper, merchant: 'Card & Co', reportActionID: createID()});
        await as('priya').send('DeleteMoneyRequestOnSearch', {hash: 1, transactionIDList: `${paper},${paid}`});
        expect(await findPlaces()).toEqual([['Card & Co'], ['Corner Coffee']]);
    });

    test('the demo follows the clock, also on the first morning of a year', async () => {
        const {clock} = server.services;
        clock.moveForward(Date.UTC(new Date().getUTCFullYear() + 2, 0, 1, 1) - clock.now());
        fillState(server.services, 'demo');
        await as('maya').signIn('maya@example.com');
        const counts = [];
        for (const query of ['date:this-month', 'date:last-month', 'withdrawn:last-month', `date>${clock.text().slice(0, 10)}`]) {
            counts.push((await find('maya', query)).length > 0);
        }
        expect(counts).toEqual([true, true, true, false]);
    });
});
