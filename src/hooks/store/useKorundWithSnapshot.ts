import {type DependencyList, use, useMemo} from 'react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type AnyKorundKey, memberKey, type StoredValue, type UseKorundOptions, type UseKorundResult, useKorund} from '@/korund';
import {SearchHashContext, useIsOnSearch} from './searchScope';

type Snapshot = {data?: Readonly<Record<string, unknown>>};

const SNAPSHOT_KEYS: readonly string[] = CONST.SEARCH.SNAPSHOT_KORUND_KEYS;

function isSearchResult(key: string): boolean {
    return !key.startsWith(KORUNDKEYS.COLLECTION.SNAPSHOT) && SNAPSHOT_KEYS.some((prefix) => key.startsWith(prefix));
}

/** What the store would hold under `key` if it held only what the search returned. */
function readSnapshot(snapshot: Snapshot | undefined, key: string): unknown {
    const data = snapshot?.data;
    if (!data || !key.endsWith('_')) {
        return data?.[key];
    }
    const members = Object.entries(data).filter(([memberOrKey]) => memberOrKey.startsWith(key));
    return members.length > 0 ? Object.fromEntries(members) : undefined;
}

/**
 * Reads a key of the store and keeps the component up to date. Inside the search pages, the records that a search returns are read from
 * the results of the current search, so that everything there shows what was found.
 *
 * Create `options` and its selector once, or anew only when an input of the selector changes.
 */
export function useKorundWithSnapshot<Key extends AnyKorundKey, Selected = StoredValue<Key>>(
    key: Key,
    options?: UseKorundOptions<Key, Selected>,
    dependencies?: DependencyList,
): UseKorundResult<Selected> {
    const isCandidate = useIsOnSearch() && isSearchResult(key);
    // Only components that show search results hear of a new search.
    const hash = isCandidate ? use(SearchHashContext) : 0;
    const isRedirected = hash !== 0;
    const selector = options?.selector;

    const snapshotSelector = useMemo(
        // The snapshot holds records of the same types as the store, under the same keys.
        () => selector && ((snapshot: Snapshot | undefined) => selector(readSnapshot(snapshot, key) as StoredValue<Key> | undefined)),
        [selector, key],
    );
    const passedOptions = useMemo(
        () => ({...options, selector: isRedirected ? snapshotSelector : selector}),
        [options, selector, snapshotSelector, isRedirected],
    );

    const passedKey: AnyKorundKey = isRedirected ? memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash) : key;
    const result = useKorund(passedKey, passedOptions as UseKorundOptions<AnyKorundKey, unknown>, dependencies);

    const [value, metadata] = result;
    const isExtracted = isRedirected && !selector;
    const extracted = useMemo(() => (isExtracted ? readSnapshot(value as Snapshot | undefined, key) : undefined), [isExtracted, value, key]);
    const extractedResult = useMemo(() => [extracted, metadata] as const, [extracted, metadata]);
    // The value is what lies under the caller's key, or what the caller's selector made of it.
    return (isExtracted ? extractedResult : result) as UseKorundResult<Selected>;
}
