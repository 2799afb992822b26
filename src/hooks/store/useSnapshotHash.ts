import {use} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, type CollectionKey, Korund, type KorundKey, memberKey} from '@/korund';
import {SearchHashContext, useIsOnSearch} from './searchScope';

/** The search whose results stand in for the store here, for `getShownRecord`. Zero outside the search pages. */
export function useSnapshotHash(): number {
    // Only components that show search results hear of a new search.
    return useIsOnSearch() ? use(SearchHashContext) : 0;
}

/** All that a search returned, by the keys of the store. */
function getSnapshotData(hash: number): Readonly<Record<string, unknown>> | undefined {
    return hash === 0 ? undefined : (Korund.get(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash))?.data ?? {});
}

/** Inside `useComputed`, what `useKorundWithSnapshot` gives for a report, an expense and the like. */
export function getShownRecord<Value>(hash: number, key: KorundKey<Value>): Value | undefined {
    const data = getSnapshotData(hash);
    // The snapshot holds records of the same types as the store, under the same keys.
    return data ? (data[key] as Value | undefined) : Korund.get(key);
}

/** For a function that takes a collection in place of the store: the search's results, and nothing outside the search pages. */
export function getShownCollection<Value>(hash: number, key: CollectionKey<Value>): Collection<Value> | undefined {
    const data = getSnapshotData(hash);
    return data && (Object.fromEntries(Object.entries(data).filter(([member]) => member.startsWith(key))) as Collection<Value>);
}
