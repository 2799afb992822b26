// What a search costs before anything is drawn: on the local server among 20,000 expenses, and on the device for 5,000 rows.
import '../../tests/network/serverAddress';
import {Korund} from '@/korund';
import {mergeValues} from '@/korund/merge';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {getSections, getSortedSections, listEntries} from '@/libs/model/SearchUIUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {SearchData, SearchResultsSnapshot, Transaction} from '@/types';
import {BOOKKEEPER_LOGIN} from '../../server/demo/manyExpenses';
import {RESULTS_PER_PAGE} from '../../server/search/query';
import {startServer, TestClient} from '../../server/testing';
import {startStore} from '../account';
import {countRounds, formatMs, median, printTable} from '../table';

const ROUNDS = countRounds(11);
const ROWS = 5000;
const QUERIES = ['', 'cafe', 'sort-by:merchant', 'category:Travel amount>1000 -has:receipt', 'paid>2000-01-01', 'group-by:from', 'type:expense-report'];

const localeCompare = new Intl.Collator('en', {usage: 'sort', sensitivity: 'variant', numeric: true, caseFirst: 'upper'}).compare;

const PLAIN_ORDERS: Readonly<Record<string, (one: Transaction, other: Transaction) => number>> = {
    date: (one, other) => localeCompare(other.created, one.created) || localeCompare(other.transactionID, one.transactionID),
    merchant: (one, other) => localeCompare(other.merchant, one.merchant) || localeCompare(other.transactionID, one.transactionID),
};

async function time(work: () => unknown): Promise<number> {
    globalThis.gc?.();
    const start = performance.now();
    await work();
    return performance.now() - start;
}

async function ask(client: TestClient, text: string, offset = 0): Promise<SearchData> {
    const query = readSearchQuery(text);
    const {korundData} = await client.send('Search', {hash: query.hash, jsonQuery: JSON.stringify({...query, offset, shouldCalculateTotals: true})});
    // The first entry of the answer is the snapshot.
    return (korundData?.[0]?.value as SearchResultsSnapshot | undefined)?.data ?? {};
}

async function timeServer(client: TestClient): Promise<void> {
    const rows = [];
    for (const text of QUERIES) {
        const times = [];
        for (let round = 0; round < ROUNDS; round++) {
            times.push(await time(() => ask(client, text)));
        }
        rows.push({name: text || 'all expenses', values: [formatMs(median(times)), formatMs(Math.max(...times))]});
    }
    const notes = ['Goal: drawn within 300 ms, of which this is the first part.'];
    printTable({title: `The first page and the totals among 20,000 expenses (${ROUNDS} rounds)`, columns: ['median', 'slowest'], rows, notes});
}

async function timeRows(client: TestClient): Promise<void> {
    let found: SearchData = {};
    // In an order that has nothing to do with those that are measured.
    for (let offset = 0; offset < ROWS; offset += RESULTS_PER_PAGE) {
        found = mergeValues(found, await ask(client, 'sort-by:reportID', offset)) as SearchData;
    }
    const user = {currentAccountID: client.accountID, currentUserEmail: BOOKKEEPER_LOGIN, translate: translateLocal, formatPhoneNumber: (name: string) => name};
    const rows = [];
    for (const [column, order] of Object.entries(PLAIN_ORDERS)) {
        const queryJSON = readSearchQuery(`sort-by:${column}`);
        const {type, status, sortBy, sortOrder} = queryJSON;
        const [plain, built]: [number[], number[]] = [[], []];
        for (let round = 0; round < ROUNDS; round++) {
            // Results that have just changed: nothing is known of them yet.
            const data = {...found};
            const expenses = [...listEntries(found).transactions];
            plain.push(await time(() => expenses.sort(order)));
            built.push(
                await time(() =>
                    getSortedSections(type, status, getSections({...user, type, queryJSON, data})[0], localeCompare, translateLocal, sortBy, sortOrder),
                ),
            );
        }
        rows.push({name: `by ${column}`, values: [formatMs(median(plain)), formatMs(median(built)), (median(built) / median(plain)).toFixed(1)]});
    }
    const title = `Rows for ${listEntries(found).transactions.length} results (medians of ${ROUNDS})`;
    printTable({title, columns: ['plain sort', 'built and sorted', 'times'], rows, notes: ['Goal: at most five times.']});
}

async function main(): Promise<void> {
    await startStore();
    const server = await startServer({isDev: true, state: 'books'});
    const client = new TestClient(server.url);
    await client.signIn(BOOKKEEPER_LOGIN);
    await timeServer(client);
    await timeRows(client);
    await Promise.all([server.close(), Korund.close()]);
    process.exit();
}

void main();
