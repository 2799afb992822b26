import {withoutGone} from './knownPlaces';
import {LARGE_RECORD, mergeValues} from './merge';
import type {Outline} from './options';
import type {Subscription} from './subscribers';

/** A merge into a record that is only on disk. */
export type Patch = {value: unknown; knownDepth: number | undefined};

/** One key in memory. It exists while the key has a value, a default or a subscriber. */
export type Entry = {
    readonly key: string;
    value: unknown;
    /** What the key gives while it has no value. */
    initialValue: unknown;
    /** The key of no record, such as "report_undefined": nothing is ever stored under it. */
    isIgnored: boolean;
    /** False while the value is only on disk. */
    isLoaded: boolean;
    /** Changed since subscribers were last told. */
    isChanged: boolean;
    /** Changed by a write, so the disk must follow. */
    isUnsaved: boolean;
    collection: CollectionState | undefined;
    /** Made when somebody subscribes: most records never have any. */
    subscriptions: Set<Subscription> | undefined;
    lastUsed: number;
    /** The `readCount` of the cache when a merge made the value. While it stands, nobody else has seen the object. */
    mergedAt: number;
    /** Another number after each change of what a read gives. */
    version: number;
    /** The `version` at which it was last known to have another value on disk. A reading that began earlier is outdated. */
    leftAt: number;
    /** Merges that wait for the value to come from disk. */
    waiting: {readonly patches: Patch[]; outline: unknown} | undefined;
};

export type CollectionState = {
    readonly key: string;
    /** Members that have a value, here or on disk, in the order in which they came. */
    readonly members: Map<string, Entry>;
    /** The collection as subscribers get it. Built when somebody asks; an object that was handed out never changes. */
    snapshot: Readonly<Record<string, unknown>>;
    /** Whether a member has changed since `snapshot` was built. */
    isOutdated: boolean;
    readonly subscriptions: Set<Subscription>;
    /** The members that the last update changed. */
    lastChanges: Readonly<Record<string, unknown>> | undefined;
    version: number;
    onDiskCount: number;
    /** For a collection whose members have outlines, and for that of the outlines. */
    outline?: Outline;
    outlineOf?: CollectionState;
};

const EMPTY_COLLECTION: Readonly<Record<string, unknown>> = Object.freeze({});

export function isCollectionKey(key: string): boolean {
    return key.endsWith('_');
}

/** The values of some entries by key; absent ones are left out unless asked for. */
export function buildRecord(entries: Iterable<Entry>, size: number, isWithAbsent = false): Record<string, unknown> {
    // A large object that grows with a prototype takes much longer.
    const isLarge = size > LARGE_RECORD;
    const record: Record<string, unknown> = isLarge ? Object.create(null) : {};
    for (const entry of entries) {
        if (isWithAbsent || entry.value !== undefined) {
            record[entry.key] = entry.value;
        }
    }
    return isLarge ? Object.setPrototypeOf(record, Object.prototype) : record;
}

export class Cache {
    readonly entries = new Map<string, Entry>();
    /** How many records are in memory. */
    size = 0;
    /** Rises whenever values leave the store. Until then the next merge may change the object that the last one made. */
    readCount = 1;
    private readonly collections = new Map<string, CollectionState>();
    /** Rises with each use of an entry. */
    clock = 0;
    /** The records with an outline that are in memory whole. */
    readonly wholeRecords = new Set<Entry>();
    private lastVersion = 0;

    private initialValues: ReadonlyMap<string, unknown> = new Map();
    private skippableIDs: ReadonlySet<string> = new Set();

    constructor(private readonly onChange: (entry: Entry) => void) {}

    /** Callbacks may have been connected before the app set the store up, so known entries are looked at again. */
    configure(collectionKeys: readonly string[], initialValues: Readonly<Record<string, unknown>>, skippableIDs: ReadonlySet<string>) {
        this.initialValues = new Map(Object.entries(initialValues));
        this.skippableIDs = skippableIDs;
        for (const key of collectionKeys) {
            this.collection(key);
        }
        for (const entry of this.entries.values()) {
            entry.initialValue = this.initialValues.get(entry.key);
            entry.isIgnored = this.isIgnored(entry.key, entry.collection);
        }
    }

    entry(key: string): Entry {
        let entry = this.entries.get(key);
        if (!entry) {
            const collection = this.findCollection(key);
            entry = {
                key,
                value: undefined,
                initialValue: this.initialValues.get(key),
                isIgnored: this.isIgnored(key, collection),
                isLoaded: true,
                isChanged: false,
                isUnsaved: false,
                collection,
                subscriptions: undefined,
                lastUsed: 0,
                mergedAt: 0,
                version: 0,
                leftAt: 0,
                waiting: undefined,
            };
            this.entries.set(key, entry);
        }
        entry.lastUsed = ++this.clock;
        return entry;
    }

    /** The collections of the key table are made at the start; another one when it is first used by its key. */
    collection(key: string): CollectionState {
        let collection = this.collections.get(key);
        if (!collection) {
            collection = {
                key,
                members: new Map(),
                snapshot: EMPTY_COLLECTION,
                isOutdated: false,
                subscriptions: new Set(),
                lastChanges: undefined,
                version: 0,
                onDiskCount: 0,
            };
            this.collections.set(key, collection);
            for (const entry of this.entries.values()) {
                if (entry.key.startsWith(key) && this.findCollection(entry.key) === collection) {
                    this.moveTo(collection, entry);
                }
            }
        }
        return collection;
    }

    private moveTo(collection: CollectionState, entry: Entry) {
        if (entry.collection?.members.delete(entry.key)) {
            entry.collection.onDiskCount -= entry.isLoaded ? 0 : 1;
            entry.collection.isOutdated = true;
        }
        entry.collection = collection;
        if (entry.value !== undefined || !entry.isLoaded) {
            collection.members.set(entry.key, entry);
            collection.onDiskCount += entry.isLoaded ? 0 : 1;
            collection.isOutdated = true;
        }
    }

    private isIgnored(key: string, collection: CollectionState | undefined): boolean {
        return collection !== undefined && (key === collection.key || this.skippableIDs.has(key.slice(collection.key.length)));
    }

    /** The longest known key wins, as one collection's name may begin with another's. */
    findCollection(key: string): CollectionState | undefined {
        for (let end = key.lastIndexOf('_'); end > 0; end = key.lastIndexOf('_', end - 1)) {
            const collection = this.collections.get(key.slice(0, end + 1));
            if (collection) {
                return collection;
            }
        }
        return undefined;
    }

    setValue(entry: Entry, value: unknown) {
        const {collection} = entry;
        if (value === undefined) {
            collection?.members.delete(entry.key);
            this.size -= entry.value === undefined ? 0 : 1;
        } else if (entry.value === undefined) {
            collection?.members.set(entry.key, entry);
            this.size += 1;
        }
        if (collection && !entry.isLoaded) {
            collection.onDiskCount--;
        }
        if (collection?.outline && value !== undefined) {
            this.wholeRecords.add(entry);
        } else if (collection?.outline) {
            this.wholeRecords.delete(entry);
        }
        entry.value = value;
        entry.isLoaded = true;
        entry.mergedAt = 0;
        entry.waiting = undefined;
        this.touch(entry);
    }

    /** Notes that a key has a value on disk which isn't in memory. */
    setOnDisk(entry: Entry) {
        const {collection} = entry;
        if (entry.value !== undefined) {
            this.size -= 1;
            entry.value = undefined;
            this.wholeRecords.delete(entry);
        }
        if (collection) {
            collection.members.set(entry.key, entry);
            collection.onDiskCount += entry.isLoaded ? 1 : 0;
            // Both would hold the value in memory.
            collection.snapshot = EMPTY_COLLECTION;
            collection.lastChanges = undefined;
        }
        entry.isLoaded = false;
        this.touch(entry);
        entry.leftAt = entry.version;
    }

    /** Keeps a merge until the record has come from disk. Its outline shows the change at once. */
    addPatch(entry: Entry, patch: Patch) {
        const outline = this.readOutline(entry);
        entry.waiting ??= {patches: [], outline};
        entry.waiting.patches.push(patch);
        const change = withoutGone(outline, patch.value, patch.knownDepth);
        if (entry.collection?.outline && change !== undefined) {
            entry.waiting.outline = mergeValues(outline, change);
            this.touch(entry);
        }
    }

    touch(entry: Entry) {
        const {collection} = entry;
        entry.version = ++this.lastVersion;
        if (collection) {
            collection.isOutdated = true;
            collection.version = entry.version;
        }
        this.onChange(entry);
        const owner = collection?.outlineOf && this.entries.get(this.getOwnerKey(entry));
        if (owner && !owner.isLoaded) {
            this.touch(owner);
        }
    }

    getInitialValue(key: string): unknown {
        return this.initialValues.get(key);
    }

    getOutlineKey({key, collection}: Entry): string | undefined {
        return collection?.outline && collection.outline.key + key.slice(collection.key.length);
    }

    /** The key of the record that an outline stands for; of any other entry its own. */
    getOwnerKey({key, collection}: Entry): string {
        return collection?.outlineOf ? collection.outlineOf.key + key.slice(collection.key.length) : key;
    }

    /** Whether some keys and collections name a record. An outline goes with its record. */
    isAmong(entry: Entry, keys: ReadonlySet<string>): boolean {
        const {collection} = entry;
        return keys.has(this.getOwnerKey(entry)) || (collection !== undefined && keys.has((collection.outlineOf ?? collection).key));
    }

    readOutline(entry: Entry): unknown {
        const key = this.getOutlineKey(entry);
        return entry.waiting?.outline ?? (key === undefined ? undefined : this.entries.get(key)?.value);
    }

    read(entry: Entry): unknown {
        this.readCount++;
        return entry.value === undefined ? entry.initialValue : entry.value;
    }

    readCollection(collection: CollectionState): Readonly<Record<string, unknown>> {
        const {members} = collection;
        this.readCount++;
        if (!collection.isOutdated) {
            return collection.snapshot;
        }
        collection.isOutdated = false;
        // Copying the old snapshot would take several times as long as building it anew.
        collection.snapshot = members.size === 0 ? EMPTY_COLLECTION : buildRecord(members.values(), members.size);
        return collection.snapshot;
    }

    /** Lets go of a key that nobody can see any more. */
    forgetIfEmpty(entry: Entry) {
        if (entry.isLoaded && entry.value === undefined && !entry.subscriptions?.size && !entry.isChanged) {
            this.entries.delete(entry.key);
        }
    }
}
