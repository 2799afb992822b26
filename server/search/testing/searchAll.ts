import type {SearchQueryJSON, SearchResultsSnapshot} from '@/types';
import type {TestClient} from '../../testing';
import {RESULTS_PER_PAGE} from '../query';

/** Asks for page after page. `entries` lists those whose key begins so, by the rest of the key; one that came on two pages is there twice. */
export async function searchAll(client: TestClient, query: SearchQueryJSON) {
    const pages: SearchResultsSnapshot[] = [];
    do {
        const jsonQuery = JSON.stringify({...query, offset: pages.length * RESULTS_PER_PAGE, shouldCalculateTotals: true});
        const {korundData, message} = await client.send('Search', {hash: query.hash, jsonQuery});
        if (!korundData?.[0]) {
            throw new Error(`"${query.inputQuery}" was refused: ${message}`);
        }
        // The first entry of the answer is the snapshot.
        pages.push(korundData[0].value as SearchResultsSnapshot);
    } while (pages.at(-1)?.search.hasMoreResults);
    const {count, total, currency} = pages[0]?.search ?? {};
    const all = pages.flatMap(({data}) => Object.entries(data));
    return {
        totals: {count, total, currency},
        entries: (prefix: string) => all.filter(([key]) => key.startsWith(prefix)).map(([key, value]) => [key.slice(prefix.length), value] as const),
    };
}
