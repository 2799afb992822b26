import {Korund} from './korund';
import type {Collection, CollectionKey, KorundKey} from './types';

/** Keeps the value of a key at hand for code outside components. The function that it returns gives the value of the moment. */
export function follow<Value>(key: KorundKey<Value>): () => Value | undefined {
    let latest: Value | undefined;
    Korund.connectWithoutView({
        key,
        callback: (value: Value | undefined) => {
            latest = value;
        },
    });
    return () => latest;
}

/** The same for a whole collection, which is empty until it has been read. */
export function followCollection<Value>(key: CollectionKey<Value>): () => Collection<Value> {
    let latest: Collection<Value> = {};
    Korund.connectWithoutView({
        key,
        waitForCollectionCallback: true,
        callback: (collection) => {
            latest = collection;
        },
    });
    return () => latest;
}
