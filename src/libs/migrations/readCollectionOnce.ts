/*
 * Turns a subscription into a single read: it connects, takes the first callback and disconnects.
 */
import {type Collection, type CollectionKey, Korund} from '@/korund';

/** A whole collection as it is now. */
export function readCollectionOnce<Value>(key: CollectionKey<Value>): Promise<Collection<Value>> {
    return new Promise((resolve) => {
        const connection = Korund.connectWithoutView({
            key,
            waitForCollectionCallback: true,
            callback: (collection) => {
                // connection is set only once connectWithoutView has returned, so the callback
                // must come later than that.
                Korund.disconnect(connection);
                resolve(collection);
            },
        });
    });
}
