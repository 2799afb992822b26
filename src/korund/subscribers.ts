import {buildRecord, type Cache, type CollectionState, type Entry, isCollectionKey} from './cache';
import type {Loader} from './loader';
import type {Reads} from './reads';
import {untracked} from './tracking';

type Values = Readonly<Record<string, unknown>>;

/** One callback that hears of a key, of a whole collection, or of a collection's members one by one. */
export type Subscription = {
    readonly callback: (value: unknown, key: string, changes?: Values) => void;
    readonly target: {readonly kind: 'key'; readonly entry: Entry} | {readonly kind: 'collection' | 'members'; readonly collection: CollectionState};
    /** True until the callback got the stored value for the first time. */
    isWaiting: boolean;
    isConnected: boolean;
    /** For a derived record: ends the watching of its computation. */
    stopWatching?: () => void;
    /** What the callback got last. The same value of a key isn't told twice. */
    lastValue: unknown;
};

/** What the store hook sees of a key: `changes` holds the members of a collection that the last update changed. */
export type Reading = {
    readonly isLoaded: boolean;
    readonly value: unknown;
    readonly changes?: Values;
};

/** The last value of a subscriber who has had none. That a record is gone is news to them too. */
const NOT_TOLD = Symbol('not told');

type Host = {
    /** True once the disk has been read. */
    isReady: () => boolean;
    scheduleFlush: () => void;
    /** Records that only this subscriber looked at may leave memory. */
    noteLeaving: () => void;
};

/** Tells those who are subscribed what a turn has changed, and newcomers what is stored, once that has been read. */
export class Subscribers {
    /** Subscriptions that have not had their first call. */
    private readonly newcomers = new Set<Subscription>();

    constructor(
        private readonly cache: Cache,
        private readonly reads: Reads,
        private readonly loader: Loader,
        private readonly host: Host,
    ) {}

    connect(key: string, isWhole: boolean, initWithStoredValues: boolean, callback: Subscription['callback']): Subscription {
        const target: Subscription['target'] = isCollectionKey(key)
            ? {kind: isWhole ? 'collection' : 'members', collection: this.cache.collection(key)}
            : {kind: 'key', entry: this.cache.entry(key)};
        const subscription: Subscription = {callback, target, isWaiting: initWithStoredValues, isConnected: true, lastValue: NOT_TOLD};
        if (target.kind === 'key') {
            target.entry.subscriptions ??= new Set();
        }
        (target.kind === 'key' ? target.entry : target.collection).subscriptions?.add(subscription);
        subscription.stopWatching = this.reads.derived.get(key)?.watch(() => this.tell(subscription, this.read(key).value, key));
        if (initWithStoredValues) {
            this.newcomers.add(subscription);
            this.host.scheduleFlush();
        }
        return subscription;
    }

    disconnect(subscription: Subscription) {
        const {target} = subscription;
        subscription.isConnected = false;
        subscription.stopWatching?.();
        this.newcomers.delete(subscription);
        (target.kind === 'key' ? target.entry : target.collection).subscriptions?.delete(subscription);
        if (target.kind === 'key') {
            this.cache.forgetIfEmpty(target.entry);
        }
        this.host.noteLeaving();
    }

    /** What a key holds now, for readers that ask when they are told of a change. */
    read(key: string): Reading {
        const isReady = this.host.isReady();
        if (isCollectionKey(key)) {
            const collection = this.cache.collection(key);
            const isLoaded = isReady && collection.onDiskCount === 0;
            return {isLoaded, value: isLoaded ? this.cache.readCollection(collection) : undefined, changes: collection.lastChanges};
        }
        if (this.reads.derived.has(key)) {
            return {isLoaded: isReady, value: untracked(() => this.reads.get(key))};
        }
        const entry = this.cache.entries.get(key);
        return {
            isLoaded: isReady && entry?.isLoaded !== false,
            value: entry && isReady ? this.cache.read(entry) : this.cache.getInitialValue(key),
        };
    }

    /** Tells of the records that a turn has changed, and newcomers of what is stored. */
    tellOfTurn(changed: readonly Entry[]) {
        const changedMembers = new Map<CollectionState, Entry[]>();
        for (const entry of changed) {
            if (entry.collection && entry.collection.subscriptions.size > 0) {
                const members = changedMembers.get(entry.collection);
                if (members) {
                    members.push(entry);
                } else {
                    changedMembers.set(entry.collection, [entry]);
                }
            }
        }
        // Built before anybody is told: subscribers may write again, and that belongs to the next turn.
        const collections = [...changedMembers].map(([collection, members]) => [collection, buildRecord(members, members.length, true)] as const);
        for (const entry of changed) {
            this.tellOfEntry(entry);
            this.cache.forgetIfEmpty(entry);
        }
        for (const [collection, changes] of collections) {
            collection.lastChanges = changes;
            this.tellOfCollection(collection, changes);
        }
        this.tellNewcomers();
    }

    private tellOfEntry(entry: Entry) {
        if (entry.subscriptions && !this.reads.derived.has(entry.key)) {
            for (const subscription of entry.subscriptions) {
                this.tell(subscription, this.cache.read(entry), entry.key);
            }
        }
    }

    private tellOfCollection(collection: CollectionState, changes: Values) {
        for (const subscription of collection.subscriptions) {
            if (subscription.target.kind === 'members') {
                for (const key of Object.keys(changes)) {
                    this.tell(subscription, changes[key], key);
                }
            } else if (subscription.lastValue === NOT_TOLD && collection.onDiskCount > 0) {
                // Who began without the stored members gets all of them now, once they have been read.
                subscription.isWaiting = true;
                this.newcomers.add(subscription);
            } else {
                this.tell(subscription, this.cache.readCollection(collection), collection.key, changes);
            }
        }
    }

    /** Gives newcomers their first value, or has it read when it isn't in memory. */
    private tellNewcomers() {
        const missing: Entry[] = [];
        for (const subscription of this.newcomers) {
            const {target} = subscription;
            if (target.kind !== 'key' && this.loader.isOnItsWay(target.collection)) {
                continue;
            }
            const entries = target.kind === 'key' ? [target.entry] : [...target.collection.members.values()];
            const unloaded = entries.filter((entry) => !entry.isLoaded);
            if (unloaded.length > 0) {
                for (const entry of this.loader.claim(unloaded)) {
                    missing.push(entry);
                }
                continue;
            }
            this.newcomers.delete(subscription);
            subscription.isWaiting = false;
            if (target.kind === 'key') {
                this.call(subscription, this.read(target.entry.key).value, target.entry.key);
            } else if (target.kind === 'collection') {
                this.call(subscription, this.cache.readCollection(target.collection), target.collection.key);
            } else if (entries.length === 0) {
                this.call(subscription, undefined, target.collection.key);
            } else {
                for (const entry of entries) {
                    this.call(subscription, entry.value, entry.key);
                }
            }
        }
        if (missing.length > 0) {
            void this.loader.loadAhead(missing);
        }
    }

    private tell(subscription: Subscription, value: unknown, key: string, changes?: Values) {
        // A collection may have been handed out with a change in it already. Which members changed has not been said yet.
        if (!subscription.isWaiting && (subscription.target.kind !== 'key' || subscription.lastValue !== value)) {
            this.call(subscription, value, key, changes);
        }
    }

    private call(subscription: Subscription, value: unknown, key: string, changes?: Values) {
        if (!subscription.isConnected) {
            return;
        }
        subscription.lastValue = value;
        try {
            subscription.callback(value, key, changes);
        } catch (error) {
            // One faulty subscriber must not keep the others from hearing, nor the change from the disk.
            console.error(`Korund: the callback for "${key}" failed.`, error);
        }
    }
}
