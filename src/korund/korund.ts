import {ComputedEntries} from './computedEntries';
import {checkNotDrawing} from './drawing';
import {indexCollection, indexFields, type KorundIndex} from './indexes';
import {keepIdentity} from './merge';
import type {KorundOptions} from './options';
import {Store} from './store';
import type {Subscription} from './subscribers';
import {Computation} from './tracking';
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

/** Records by key, of any kinds. */
export type KorundValues = Readonly<Record<string, unknown>>;

export type KorundStore = {
    readonly METHOD: typeof METHOD;
    init: (options?: KorundOptions) => void;
    connect: Connect;
    /** Does what `connect` does, for callers that don't draw anything. */
    connectWithoutView: Connect;
    disconnect: (connection: KorundConnection) => void;
    /**
     * A record as it is now, with every write before this call. Of a record that is only on disk it gives the outline, or nothing:
     * see `isLoaded` and `load`.
     */
    get: <Value>(key: KorundKey<Value>) => Value | undefined;
    /** As `get`, for a member of a collection. */
    getMember: <Value>(key: CollectionKey<Value>, id: string) => Value | undefined;
    /** As `get`, but allowed while drawing. Only for the few settings that plain helpers read: see README.md. */
    getSetting: <Value>(key: KorundKey<Value>) => Value | undefined;
    /** One entry of a large record. */
    getField: <Value, Field extends keyof NonNullable<Value>>(key: KorundKey<Value>, field: Field) => NonNullable<Value>[Field] | undefined;
    /** A whole collection, for what is about everything. */
    getAll: <Value>(key: CollectionKey<Value>) => Collection<Value>;
    /** The members of a collection by something that they say. Making it costs nothing. */
    index: <Value>(key: CollectionKey<Value>, getID: (value: Value) => string | undefined) => KorundIndex<Value>;
    /** Finds entries of one large record by what they belong to. */
    indexFields: <Value>(key: KorundKey<Readonly<Record<string, Value | null | undefined>>>, getID: (value: Value) => string | undefined) => KorundIndex<Value>;
    /** One tracked computation for each member of a collection. Making it costs nothing. */
    computeEach: <Member, Value>(key: CollectionKey<Member>, compute: (member: Member, id: string) => Value | undefined) => ComputedEntries<Value>;
    /** Makes a key stand for a computation. It runs only when somebody reads the key or is subscribed to it. */
    derive: <Value>(key: KorundKey<Value>, compute: () => NoInfer<Value>) => void;
    /** Derives a record of computed entries: `getField` computes only the one that it asks for. */
    deriveEntries: <Value>(key: KorundKey<Record<string, Value>>, entries: ComputedEntries<Value>) => void;
    /** How many members a collection has, in memory or on disk. */
    count: (key: CollectionKey<unknown>) => number;
    /** Whether a record, or every member of a collection, is in memory whole. One that doesn't exist is, once the disk has been read. */
    isLoaded: (key: string) => boolean;
    /**
     * Brings records or collections into memory whole; they stay for a second at least. Without keys it waits for all that is read at the start.
     * Rejects when the disk can't give the named ones.
     */
    load: (keys?: readonly string[]) => Promise<void>;
    /** Runs a function that reads what the first screen shows. The next start reads those records first, if the account is large. */
    noteFirstScreen: (draw: () => unknown) => void;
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

function checked(key: string): string {
    checkNotDrawing(key);
    return key;
}

/** A store of its own. The app has one, `Korund`; tests of a restart make several. */
export function createKorund(): KorundStore {
    const store = new Store();
    // The three forms of the options differ in types only, so the callback is handed on as one that takes anything.
    const connect = (({key, callback, waitForCollectionCallback = false, initWithStoredValues = true}: ConnectKeyOptions<unknown>) => ({
        subscription: store.subscribers.connect(key, waitForCollectionCallback, initWithStoredValues, callback),
    })) as Connect;

    const korund: KorundStore = {
        METHOD,
        init: (options = {}) => store.init(options),
        connect,
        connectWithoutView: connect,
        disconnect: ({subscription}) => store.subscribers.disconnect(subscription),
        // A key's type says what lies under it.
        get: (key) => store.reads.get(checked(key)) as never,
        getMember: (key, id) => {
            checkNotDrawing(key, id);
            return store.reads.getMember(key, id) as never;
        },
        getSetting: (key) => store.reads.get(key) as never,
        getField: (key, field) => store.reads.getField(checked(key), String(field)) as never,
        getAll: (key) => store.reads.getAll(checked(key)) as never,
        index: (key, getID) => indexCollection(store, key, getID),
        indexFields: (key, getID) => indexFields(store, key, getID),
        computeEach: (key, compute) => new ComputedEntries(store, key, (member, id) => compute(member as never, id)),
        derive: (key, compute) => {
            let last: unknown;
            const computeKeepingIdentity = () => {
                last = keepIdentity(last, compute());
                return last;
            };
            store.reads.derived.set(key, new Computation(computeKeepingIdentity));
        },
        deriveEntries: (key, entries) => {
            korund.derive(key, () => entries.getAll());
            store.reads.derivedEntries.set(key, entries);
        },
        count: (key) => store.reads.count(checked(key)),
        isLoaded: (key) => store.reads.isLoaded(checked(key)),
        load: (keys) => store.loadKeys(keys),
        noteFirstScreen: (draw) => store.noteFirstScreen(draw),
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
