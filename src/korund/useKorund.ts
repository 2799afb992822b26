import {type DependencyList, useCallback, useState, useSyncExternalStore} from 'react';
import {getStore, Korund} from './korund';
import {keepIdentity} from './merge';
import type {Reading} from './subscribers';
import type {Collection, CollectionKey, KorundKey} from './types';

export type AnyKorundKey = KorundKey<unknown> | CollectionKey<unknown>;

/** What lies under a key: a record, or a whole collection. */
export type StoredValue<Key> = Key extends KorundKey<infer Value> ? Value : Key extends CollectionKey<infer Value> ? Collection<Value> : unknown;

export type UseKorundOptions<Key, Selected> = {
    /** The selector's result is returned in place of the value. It runs again when the value or the dependencies change. */
    selector?: (value: StoredValue<Key> | undefined) => Selected;
    /** Says that having no value is expected. A declaration only. */
    canBeMissing?: boolean;
    /** False: the record stays in memory while the component shows it. Records that are shown always do. */
    canEvict?: boolean;
    /** False: start with nothing and report only later changes. */
    initWithStoredValues?: boolean;
    /** The key may change between renders. It always may. */
    allowDynamicKey?: boolean;
};

export type KorundMetadata = {
    readonly status: 'loading' | 'loaded';
    /** For a collection: the members that the last update changed. */
    readonly sourceValue?: Readonly<Record<string, unknown>>;
};

export type UseKorundResult<Selected> = readonly [Selected | undefined, KorundMetadata];

const LOADING: KorundMetadata = {status: 'loading'};
const LOADED: KorundMetadata = {status: 'loaded'};
const LOADING_RESULT: UseKorundResult<never> = [undefined, LOADING];
const NOTHING_RESULT: UseKorundResult<never> = [undefined, LOADED];
const NO_DEPENDENCIES: DependencyList = [];

type AnySelector = ((value: never) => unknown) | undefined;

/** Remembers what one component was given last, so that it is drawn again only when that changes. */
class Reader {
    private key = '';
    private selector: AnySelector;
    private dependencies = NO_DEPENDENCIES;
    private reading: Reading | undefined;
    private result: UseKorundResult<unknown> = LOADING_RESULT;
    private hasHeardChange = false;

    subscribe(key: string, initWithStoredValues: boolean, listener: () => void): () => void {
        const {subscribers} = getStore(Korund);
        this.hasHeardChange = false;
        const subscription = subscribers.connect(key, true, initWithStoredValues, () => {
            this.hasHeardChange = true;
            listener();
        });
        return () => subscribers.disconnect(subscription);
    }

    read(key: string, selector: AnySelector, dependencies: DependencyList, initWithStoredValues: boolean): UseKorundResult<unknown> {
        if (!initWithStoredValues && !this.hasHeardChange) {
            return NOTHING_RESULT;
        }
        const reading = getStore(Korund).subscribers.read(key);
        if (!reading.isLoaded) {
            return LOADING_RESULT;
        }
        const isSameQuestion = this.key === key && this.selector === selector && hasSameItems(this.dependencies, dependencies);
        if (!isSameQuestion || this.reading?.value !== reading.value || this.result === LOADING_RESULT) {
            const [lastValue, lastMetadata] = this.result;
            const value = selector ? keepIdentity(lastValue, selector(reading.value as never)) : reading.value;
            if (value !== lastValue || lastMetadata === LOADING || this.key !== key) {
                this.result = [value, reading.changes ? {status: 'loaded', sourceValue: reading.changes} : LOADED];
            }
            this.key = key;
            this.selector = selector;
            this.dependencies = dependencies;
            this.reading = reading;
        }
        return this.result;
    }
}

export function hasSameItems(left: DependencyList, right: DependencyList): boolean {
    return left === right || (left.length === right.length && left.every((item, index) => Object.is(item, right[index])));
}

/** Reads a key of the app's store and keeps the component up to date. Screens use `useKorundWithSnapshot`, which is built on it. */
export function useKorund<Key extends AnyKorundKey, Selected = StoredValue<Key>>(
    key: Key,
    options?: UseKorundOptions<Key, Selected>,
    dependencies: DependencyList = NO_DEPENDENCIES,
): UseKorundResult<Selected> {
    const {selector, initWithStoredValues = true} = options ?? {};
    const [reader] = useState(() => new Reader());
    const subscribe = useCallback((listener: () => void) => reader.subscribe(key, initWithStoredValues, listener), [reader, key, initWithStoredValues]);
    const read = () => reader.read(key, selector, dependencies, initWithStoredValues);
    // The reader returns what the selector made, or the value itself where there is none: both are Selected.
    return useSyncExternalStore(subscribe, read, read) as UseKorundResult<Selected>;
}
