import type {KorundOptions} from './options';
import {Store} from './store';
import type {Subscription} from './subscription';
import {type Collection, type CollectionKey, type KorundKey, type KorundUpdate, METHOD, type MergeInput} from './types';

/** What `connect` returns and `disconnect` takes. */
export type KorundConnection = {readonly subscription: Subscription};

type CommonConnectOptions = {
    /** False: hear only of later changes, not of what is stored already. */
    initWithStoredValues?: boolean;
    /** Every connection stands for itself, so its first callback always comes, whatever is said here. */
    reuseConnection?: boolean;
};

export type ConnectKeyOptions<Value> = CommonConnectOptions & {
    key: KorundKey<Value>;
    waitForCollectionCallback?: false;
    callback: (value: Value | undefined, key: string) => void;
};

export type ConnectCollectionOptions<Value> = CommonConnectOptions & {
    key: CollectionKey<Value>;
    waitForCollectionCallback: true;
    /** Gets the whole collection, an empty object when it has no members, and the members that the last update changed. */
    callback: (collection: Collection<Value>, key: string, changes?: Readonly<Record<string, Value | undefined>>) => void;
};

export type ConnectMembersOptions<Value> = CommonConnectOptions & {
    key: CollectionKey<Value>;
    waitForCollectionCallback?: false;
    /** Called for each member, and once with the collection's key when there is none. */
    callback: (value: Value | undefined, key: string) => void;
};

export type Connect = {
    <Value>(options: ConnectKeyOptions<Value>): KorundConnection;
    <Value>(options: ConnectCollectionOptions<Value>): KorundConnection;
    <Value>(options: ConnectMembersOptions<Value>): KorundConnection;
};

/** Records by key, of any kinds. `multiSetEntry` makes a typed one. */
export type KorundValues = Readonly<Record<string, unknown>>;

export type KorundStore = {
    readonly METHOD: typeof METHOD;
    init: (options?: KorundOptions) => void;
    connect: Connect;
    /** The same as `connect`, for callers that don't draw anything. */
    connectWithoutView: Connect;
    disconnect: (connection: KorundConnection) => void;
    /** A record as it is now, with every write before this call. */
    get: <Value>(key: KorundKey<Value>) => Value | undefined;
    /** One entry of a large record. */
    getField: <Value, Field extends keyof NonNullable<Value>>(key: KorundKey<Value>, field: Field) => NonNullable<Value>[Field] | undefined;
    /** A whole collection, for what is about everything. */
    getAll: <Value>(key: CollectionKey<Value>) => Collection<Value>;
    /** The members of a collection by something that they say. Making it costs nothing. */
    index: <Value>(key: CollectionKey<Value>, getID: (value: Value) => string | undefined) => {get: (id: string | undefined) => readonly Value[]};
    /** Replaces a record; `null` removes it. The store keeps the object it is given: don't change it afterwards. */
    set: <Value>(key: KorundKey<Value>, value: NoInfer<Value> | null | undefined) => Promise<void>;
    /**
     * For records that are computed from others. The value is taken as it is: it has no empty fields, and the parts that did not change
     * are the same objects as before. A large record costs no more than a small one.
     */
    setComputed: <Value>(key: KorundKey<Value>, value: NoInfer<Value> | undefined) => Promise<void>;
    /** Merges at every depth; a `null` field is removed. */
    merge: <Value>(key: KorundKey<Value>, value: MergeInput<NoInfer<Value>> | null | undefined) => Promise<void>;
    /** Applies a list of changes in order. Subscribers see all of it at once. */
    update: (updates: readonly KorundUpdate[]) => Promise<void>;
    multiSet: (values: KorundValues) => Promise<void>;
    mergeCollection: <Value>(key: CollectionKey<Value>, values: Readonly<Record<string, MergeInput<NoInfer<Value>> | null>>) => Promise<void>;
    /** Replaces the whole collection; `{}` empties it. */
    setCollection: <Value>(key: CollectionKey<Value>, values: Readonly<Record<string, NoInfer<Value>>>) => Promise<void>;
    /** Removes every key but the named ones, which may be collections too. */
    clear: (keysToKeep?: readonly string[]) => Promise<void>;
    /** Waits for the last write and lets go of the storage. */
    close: () => Promise<void>;
};

const stores = new WeakMap<KorundStore, Store>();

export function getStore(korund: KorundStore): Store {
    const store = stores.get(korund);
    if (!store) {
        throw new Error('This store was not made by createKorund.');
    }
    return store;
}

/** A store of its own. The app has one, `Korund`; tests of a restart make several. */
export function createKorund(): KorundStore {
    const store = new Store();
    // The three forms of the options differ in types only, so the callback is handed on as one that takes anything.
    const connect = (({key, callback, waitForCollectionCallback = false, initWithStoredValues = true}: ConnectKeyOptions<unknown>) => ({
        subscription: store.connect(key, waitForCollectionCallback, initWithStoredValues, callback),
    })) as Connect;

    const korund: KorundStore = {
        METHOD,
        init: (options = {}) => store.init(options),
        connect,
        connectWithoutView: connect,
        disconnect: ({subscription}) => store.disconnect(subscription),
        get: (key) => store.read(key).value as never,
        getField: (key, field) => korund.get(key)?.[field],
        getAll: (key) => (store.read(key).value ?? {}) as never,
        index: (key, getID) => ({get: (id) => (id ? Object.values(korund.getAll(key)).filter((value) => getID(value) === id) : [])}),
        set: (key, value) => store.set(key, value),
        setComputed: (key, value) => store.setComputed(key, value),
        merge: (key, value) => store.merge(key, value),
        update: (updates) => store.update(updates),
        multiSet: (values) => store.multiSet(values),
        mergeCollection: (key, values) => store.mergeCollection(key, values),
        setCollection: (key, values) => store.setCollection(key, values),
        clear: (keysToKeep = []) => store.clear(keysToKeep),
        close: () => store.close(),
    };
    stores.set(korund, store);
    return korund;
}

/** The app's store. */
export const Korund = createKorund();
