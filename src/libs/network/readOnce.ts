import {Korund, type KorundKey} from '@/korund';

/** The value of a key as it is now. */
export function readOnce<Value>(key: KorundKey<Value>): Promise<Value | undefined> {
    return new Promise((resolve) => {
        const connection = Korund.connectWithoutView({
            key,
            reuseConnection: false,
            callback: (value: Value | undefined) => {
                Korund.disconnect(connection);
                resolve(value);
            },
        });
    });
}
