import type {CollectionState, Entry} from './cache';

/** One callback that hears of a key, of a whole collection, or of a collection's members one by one. */
export type Subscription = {
    readonly callback: (value: unknown, key: string, changes?: Readonly<Record<string, unknown>>) => void;
    readonly target: {readonly kind: 'key'; readonly entry: Entry} | {readonly kind: 'collection' | 'members'; readonly collection: CollectionState};
    /** True until the callback got the stored value for the first time. */
    isWaiting: boolean;
    isConnected: boolean;
    /** For a derived record: ends the watching of its computation. */
    stopWatching?: () => void;
    /** What the callback got last. The same value of a key isn't told twice. */
    lastValue: unknown;
};
