/*
 * Turns a store subscription into a promise: each function connects, takes the first callback,
 * disconnects and resolves with what came.
 */
import {type Collection, type CollectionKey, Korund, type KorundKey} from '@/korund';

/** The value of a key as it is now. */
export function readOnce<Value>(key: KorundKey<Value>): Promise<Value | undefined> {
    return new Promise((resolve) => {
        const connection = Korund.connectWithoutView({
            key,
            callback: (value: Value | undefined) => {
                // `connection` is a const, so the callback has to come after `connectWithoutView`
                // has returned; any sooner, this line would throw.
                Korund.disconnect(connection);
                resolve(value);
            },
        });
    });
}

/** A whole collection as it is now. */
export function readCollectionOnce<Value>(key: CollectionKey<Value>): Promise<Collection<Value>> {
    return new Promise((resolve) => {
        const connection = Korund.connectWithoutView({
            key,
            waitForCollectionCallback: true,
            callback: (collection) => {
                Korund.disconnect(connection);
                resolve(collection);
            },
        });
    });
}
