/*
 * Runs seeded searches against a real server as three people and compares the expenses, groups and
 * totals that come back with expected ones. One server is filled once and shared by all. For each
 * person the stored expenses are flattened into rows of plain texts, split into those they may see
 * and all there are. Each generated condition carries both its query text and a predicate over
 * such a row, so the text goes to the server while the predicates pick the expected rows. The rows
 * are read once per person, before the searches, which must therefore change nothing.
 */
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import type {Report, ReportAction, Transaction} from '@/types';
import {fillManyExpenses} from '../demo/manyExpenses';
import {createID} from '../records/builders';
import {Records} from '../records/Records';
import {convert} from '../records/reports/exchangeRates';
import {type RunningServer, startServer, TestClient} from '../testing';
import {Changes} from '../updates/Changes';
import {searchAll} from './testing/searchAll';

// Queries are made by chance, and answered a second time by a plain filter that shares no code with the server's. SEARCHES=3000 tries more.

const SEARCHES = Number(process.env.SEARCHES ?? 120);
/**
 * Together with WORKSPACES this decides in listRows who sees every expense of a workspace, and in
 * flatten who sees its payouts.
 */
const ADMINS = ['maya', 'tomas'];
const WORKSPACES = ['A1B2C3D4E5F60718', 'F0E1D2C3B4A59687'];

let server: RunningServer;

beforeAll(async () => {
    server = await startServer({isDev: true});
    const {services} = server;
    // A company of strangers, who buy the same things.
    fillManyExpenses(services, new Records(services.store, new Changes(), 0), 80);
    const leo = await signIn('leo');
    // A chat without a chatType in which account 103 takes part; the second expense below is
    // requested there.
    const chatReportID = services.store.listReportsFor(leo.accountID).find(({participants = {}, chatType}) => !chatType && participants[103])?.reportID;
    // A function, because each of the two expenses needs IDs of its own.
    const spent = () => ({transactionID: createID(), reportActionID: createID(), amount: 4200, currency: 'EUR', created: '2024-02-29', merchant: 'Nori House'});
    expect((await leo.send('TrackExpense', spent())).jsonCode).toBe(200);
    expect((await leo.send('RequestMoney', {...spent(), chatReportID, iouReportID: createID()})).jsonCode).toBe(200);
});
afterAll(() => server.close());

async function signIn(name: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    await client.signIn(`${name}@example.com`);
    // "This month" is the reader's own, and the plain filter below counts in UTC.
    await client.send('UpdateSelectedTimezone', {timezone: JSON.stringify({selected: 'Atlantic/Reykjavik'})});
    return client;
}

/**
 * The same seed gives the same draws, so a failing query comes back on the next run over the same
 * data. The seed must not be a multiple of 2147483647, or the state would stay 0. With a state of
 * 7919 the first draw is about 0.178, which picks index 0 of four items.
 */
function createRandom(seed: number) {
    let state = seed;
    const next = () => {
        // The product stays below 2 to the power of 53, so the remainder is exact.
        state = (state * 48_271) % 2_147_483_647;
        return state / 2_147_483_647;
    };
    // A draw is below 1, so the index stays inside the list. An empty list gives undefined despite
    // the cast, which sample below relies on.
    return {chance: (share: number) => next() < share, pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)] as Item};
}

/**
 * The position is the report's statusNum, from 0 for drafts to 4 for paid, so the order matters.
 */
const STATUSES = ['drafts', 'outstanding', 'done', 'approved', 'paid'];

/** One expense, with all that a filter can ask of it as plain texts. */
function flatten(transaction: Transaction, ownerID: number, report: Report | undefined, isAdmin: boolean) {
    const {database} = server.services;
    const read = <Value>(sql: string, value: string) => database.all<{value: string}>(sql, value).map((row) => JSON.parse(row.value) as Value);
    // Oldest first, so the searches below find the first payment and the first export.
    const actions = read<ReportAction>('SELECT value FROM actions WHERE reportID = ? ORDER BY created', report?.reportID ?? '');
    const payment = actions.find(
        ({actionName, originalMessage}) => /REIMBURSED/i.test(actionName) || JSON.stringify(originalMessage ?? '').includes('"type":"pay"'),
    );
    const exported = actions.find(({actionName}) => /export/i.test(actionName));
    // Readers who aren't admins get no payout, which leaves the three withdrawal texts empty for
    // them.
    const [payout] = isAdmin ? read<Record<string, string>>('SELECT value FROM records WHERE key = ?', `withdrawalOfReport_${report?.reportID}`) : [];
    // A reimbursement covers the reimbursable expenses of a report, and a payout of another type
    // the rest. An expense that doesn't say counts as reimbursable.
    const withdrawal = payout && (payout.type === 'reimbursement') === (transaction.reimbursable !== false) ? payout : undefined;
    // Amounts on an iou keep their sign, and all others are turned round, also those without a
    // report: -4200 on an expense report reads as 4200.
    const sign = report?.type === 'iou' ? 1 : -1;
    const {merchant, category, tag, comment, posted, currency, amount, cardID} = transaction;
    const unit = comment?.customUnit?.name;
    // The keys are the words that a query uses, and makeCondition draws from them. A key added
    // here is therefore asked of the server as well.
    const values = {
        status: report ? STATUSES[report.statusNum ?? 0] : 'unreported',
        workspace: report?.policyID,
        date: transaction.created,
        posted: posted?.replace(/(....)(..)(..)/, '$1-$2-$3'),
        submitted: report?.submitted?.slice(0, 10),
        approved: report?.approved?.slice(0, 10),
        paid: payment?.created.slice(0, 10),
        exported: exported?.created.slice(0, 10),
        withdrawn: withdrawal?.debitPosted,
        amount: sign * amount,
        total: report && sign * (report.total ?? 0),
        'purchase-amount': Math.abs(transaction.originalAmount ?? amount),
        merchant,
        description: comment?.comment,
        title: report?.reportName,
        category: category || '__none__',
        tag: tag || '__none__',
        currency,
        'purchase-currency': transaction.originalCurrency ?? currency,
        'tax-rate': transaction.taxCode,
        billable: transaction.billable ? 'yes' : 'no',
        reimbursable: transaction.reimbursable === false ? 'no' : 'yes',
        'expense-type': unit ? (unit === 'Distance' ? 'distance' : 'perDiem') : cardID ? 'card' : 'cash',
        card: cardID,
        feed: transaction.bank,
        from: ownerID,
        to: report?.type === 'iou' && report.managerID === ownerID ? report.ownerAccountID : report?.statusNum ? report.managerID : undefined,
        payer: payment?.actorAccountID,
        exporter: exported?.actorAccountID,
        'report-id': report?.reportID,
        'withdrawal-id': withdrawal?.entryID,
        'withdrawal-type': withdrawal?.type,
        'report-field-client': report?.fieldList?.client?.value,
        'report-field-delivered': report?.fieldList?.delivered?.value,
    };
    // What is missing becomes an empty text, while an amount of 0 stays "0" and can still be
    // compared.
    const texts: Record<string, string> = Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value ?? '')]));
    return {id: transaction.transactionID, texts, dollars: convert(sign * amount, currency, 'USD')};
}

type Row = ReturnType<typeof flatten>;

function listRows(name: string, accountID: number): {own: Row[]; all: Row[]} {
    const {database, store} = server.services;
    const places = database.all<{transactionID: string; ownerID: number}>('SELECT transactionID, ownerID FROM transactionReports');
    const rows = places.flatMap(({transactionID, ownerID}) => {
        const transaction = store.getTransaction(transactionID);
        const report = store.getReport(transaction?.reportID ?? '');
        // Being an admin counts per report: in other workspaces the same person sees just what
        // they own or manage.
        const isAdmin = ADMINS.includes(name) && WORKSPACES.includes(report?.policyID ?? '');
        const isOwn = isAdmin || ownerID === accountID || report?.managerID === accountID;
        // Invoices are a search type of their own, so they can't be among the expected rows.
        return transaction && report?.type !== 'invoice' ? [{isOwn, ...flatten(transaction, ownerID, report, isAdmin)}] : [];
    });
    return {own: rows.filter(({isOwn}) => isOwn), all: rows};
}

const DAYS = ['date', 'posted', 'submitted', 'approved', 'paid', 'exported', 'withdrawn', 'report-field-delivered'];
const AMOUNTS = ['amount', 'total', 'purchase-amount'];
const FREE_TEXTS = ['merchant', 'description', 'title'];

/**
 * Both sides of a text comparison go through this. Accents other than these two stay as they are.
 */
const plain = (text: string) => text.toLowerCase().replaceAll('é', 'e').replaceAll('ã', 'a');

type Condition = {text: string; holds: (row: Row) => boolean};

/**
 * Draws a key, then a value that some row has, so that many conditions have something to find. The
 * text and the predicate must mean the same, or the test fails though the server is right.
 */
function makeCondition({chance, pick}: ReturnType<typeof createRandom>, rows: Row[]): Condition {
    // Status and workspace are left out because the test adds them itself. The names at the end
    // raise the odds of those keys.
    const key = pick([...Object.keys(pick(rows).texts).filter((name) => name !== 'status' && name !== 'workspace'), 'keyword', 'keyword', 'date', 'amount']);
    const sample = (of: string) => pick(rows.map(({texts}) => texts[of] ?? '').filter(Boolean)) ?? '1';
    if (key === 'keyword') {
        // One word of at least three letters: "Nori House" can give "nori", which is asked for as
        // "NORI" and so also tries the folding of case.
        const word = plain(pick(sample(pick(['merchant', 'description', 'title'])).match(/\p{L}{3,}/gu) ?? ['nowhere']));
        const searched = ['merchant', 'description', 'title', 'category', 'tag'];
        // The text "__none__" stands for a missing category or tag, and a keyword must not find
        // it.
        return {text: word.toUpperCase(), holds: ({texts}) => searched.some((name) => texts[name] !== '__none__' && plain(texts[name] ?? '').includes(word))};
    }
    const isDay = DAYS.includes(key);
    if ((isDay || AMOUNTS.includes(key)) && chance(0.6)) {
        const [bound, operator] = [sample(key), pick(['>', '<', '>=', '<='])];
        const toNumber = (text: string) => (isDay ? Date.parse(text) : Number(text));
        const holds = ({texts: {[key]: value}}: Row) => {
            // Days become milliseconds and amounts stay numbers, so one subtraction serves both.
            // For ">=4200" an amount of 4200 gives 0, which fits because of the "="; for ">4200"
            // it doesn't.
            const difference = toNumber(value || 'none') - toNumber(bound);
            return (difference === 0 && operator.includes('=')) || (operator.includes('>') ? difference > 0 : difference < 0);
        };
        // A row without a value fits no comparison, not even "<".
        return {text: `${key}${operator}${bound}`, holds: (row) => !!row.texts[key] && holds(row)};
    }
    // The server's clock, since the server works out the presets by it.
    const today = new Date(server.services.clock.now());
    // Taking off as many days as the month has had lands on the last day of the month before: 15
    // March 2024 less 15 days is 29 February, hence "2024-02".
    const months: Record<string, string> = {
        'this-month': today.toISOString().slice(0, 7),
        'last-month': new Date(today.getTime() - today.getUTCDate() * 86_400_000).toISOString().slice(0, 7),
    };
    const presets = key.startsWith('report-field') ? Object.keys(months) : [...Object.keys(months), 'never'];
    // Free texts are asked for by a piece from their middle: "Nori House" gives "ori Ho". The "x"
    // steps in when nothing is left, because an empty piece would match every text.
    const makeValue = () => (isDay && chance(0.6) ? pick(presets) : FREE_TEXTS.includes(key) ? sample(key).slice(1, 7).trim() || 'x' : sample(key));
    const wanted = chance(0.3) && !key.startsWith('report-field') ? [makeValue(), makeValue()] : [makeValue()];
    const matches = (value: string, one: string) => {
        if (isDay) {
            // A month is the start of its days, so "2024-02" matches "2024-02-29". A whole day
            // matches itself.
            return one === 'never' ? !value : value.startsWith(months[one] ?? one);
        }
        // A tag with several levels, joined by colons, also matches by any one of them.
        return FREE_TEXTS.includes(key) ? plain(value).includes(plain(one)) : value === one || (key === 'tag' && value.split(':').includes(one));
    };
    const isNegated = chance(0.35);
    // Several values mean any of them, and the minus turns the whole answer round: a row then fits
    // if none matches, also when it has no value.
    return {
        text: `${isNegated ? '-' : ''}${key}:${wanted.map((value) => `"${value}"`).join(',')}`,
        holds: ({texts}) => wanted.some((one) => matches(texts[key] ?? '', one)) !== isNegated,
    };
}

/** A feed and a card are one filter together. */
function listExpected(rows: Row[], conditions: Condition[]): Row[] {
    // Negated ones start with a minus, so they land among the others and must hold in any case.
    const [feeds = [], cards = []] = ['feed:', 'card:'].map((start) => conditions.filter(({text}) => text.startsWith(start)));
    const others = conditions.filter((condition) => ![...feeds, ...cards].includes(condition));
    const fits = (row: Row, some: Condition[]) => some.every(({holds}) => holds(row));
    const isEither = feeds.length > 0 && cards.length > 0;
    // With just one of the two kinds present, the empty list holds for every row, so the other
    // decides alone.
    return rows.filter((row) => fits(row, others) && (isEither ? fits(row, feeds) || fits(row, cards) : fits(row, feeds) && fits(row, cards)));
}

const addUp = (rows: Row[]) => ({count: rows.length, total: rows.reduce((sum, {dollars}) => sum + dollars, 0)});

test.each([
    ['tomas', 1],
    ['priya', 0.25],
    ['leo', 1],
])(
    '%s finds what a plain filter finds among what they may see',
    async (name, share) => {
        const client = await signIn(name);
        const {own, all} = listRows(name, client.accountID);
        // Without plenty of rows that this person may not see, a leak could go unnoticed.
        expect(all.length - own.length).toBeGreaterThan(80);
        let fruitful = 0;
        for (let seed = 1; seed <= SEARCHES * share; seed += 1) {
            const random = createRandom(seed * 7919);
            // Half of them ask for what strangers have.
            const samples = seed % 2 ? own : all;
            const conditions = Array.from({length: random.pick([1, 1, 2, 3])}, () => makeCondition(random, samples));
            for (const key of ['status', 'workspace']) {
                // Unreported expenses have no workspace; empty texts are dropped, and with none
                // left no condition is added.
                const wanted = [random.pick(samples).texts[key], random.pick(samples).texts[key]].filter(Boolean);
                if (wanted.length > 0 && random.chance(0.2)) {
                    conditions.push({text: `${key}:${wanted}`, holds: ({texts}) => wanted.includes(texts[key])});
                }
            }
            const grouping = random.chance(0.3) ? random.pick(['from', 'card', 'withdrawal-id']) : undefined;
            const order = `sort-by:${random.pick(['date', 'amount', 'merchant', 'from', 'status', 'tag'])} sort-order:${random.pick(['asc', 'desc'])}`;
            const text = [order, ...(grouping ? [`group-by:${grouping}`] : []), ...conditions.map((condition) => condition.text)].join(' ');
            // Grouped, rows outside any group count neither in the groups nor in the totals, as in
            // findExpenses.
            const expected = listExpected(own, conditions).filter((row) => !grouping || row.texts[grouping]);
            const {entries, totals} = await searchAll(client, readSearchQuery(text));
            const found = entries(grouping ? 'group_' : 'transactions_');
            // The query stands on both sides so that a failure shows which one it was.
            expect({text, totals}).toEqual({text, totals: {...addUp(expected), currency: 'USD'}});
            if (grouping) {
                // The row's text under the grouping key equals the server's group ID: the owner,
                // the card or the entry of the payout. Entries also describe their group, hence
                // objectContaining.
                const groups = [...Map.groupBy(expected, ({texts}) => texts[grouping])].map(([id, rows]) => [id, expect.objectContaining(addUp(rows))]);
                expect({text, groups: Object.fromEntries(found)}).toEqual({text, groups: Object.fromEntries(groups)});
            } else {
                // Sorted on both sides, as this compares which expenses were found, not their
                // order.
                expect({text, ids: found.map(([id]) => id).sort()}).toEqual({text, ids: expected.map(({id}) => id).sort()});
                // Nor do the reports and people that come along belong to anybody else.
                const reportIDs = entries('report_').flatMap(([id, report]) => ((report as Report).type === 'chat' ? [] : id));
                expect(reportIDs.filter((id) => !expected.some(({texts}) => texts['report-id'] === id))).toEqual([]);
                expect(JSON.stringify(entries(''))).not.toMatch(/spender|Meridian/i);
            }
            fruitful += Number(expected.length > 0);
        }
        // Guards against a run in which empty answers merely agree with empty expectations. With
        // 120 searches more than 24 must expect something, or fewer for a person with few rows of
        // their own.
        expect(fruitful).toBeGreaterThan(Math.min(own.length - 2, (SEARCHES * share) / 5));
    },
    600_000,
);
