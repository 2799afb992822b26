import {buildRecord, Cache, type CollectionState, type Entry, isCollectionKey} from './cache';
import {Codec} from './codec';
import {connectDevTools} from './devTools';
import {keepIdentity, mergeValues, replaceValue} from './merge';
import type {KorundOptions, LogProblem} from './options';
import {Outlines} from './outlines';
import {Reads} from './reads';
import {Completion, Saver} from './saver';
import {SharedParts} from './sharedParts';
import type {KorundStorage} from './storage/types';
import type {Subscription} from './subscription';
import {Computation, untracked} from './tracking';
import {type KorundUpdate, METHOD} from './types';

type Values = Readonly<Record<string, unknown>>;

/** What the store hook sees of a key: `changes` holds the members of a collection that the last update changed. */
export type Reading = {
    readonly isLoaded: boolean;
    readonly value: unknown;
    readonly changes?: Values;
};

const METHODS: ReadonlySet<string> = new Set(Object.values(METHOD));
const NO_KEYS: readonly string[] = [];

/** Fewer records than these are read at once: dividing them would take longer. */
const LARGE_ACCOUNT = 500;

/** What hides the first screen, such as a page that a link has opened, must not hold up the other records for longer. */
const FIRST_SCREEN_MS = 1000;

/** The last value of a subscriber who has had none. That a record is gone is news to them too. */
const NOT_TOLD = Symbol('not told');

function collectionKeysOf(keys: KorundOptions['keys'] = {}): string[] {
    return Object.values(keys)
        .flatMap((group) => (typeof group === 'string' ? [group] : Object.values(group)))
        .filter(isCollectionKey);
}

/**
 * Memory is what everybody reads, and the disk follows. A write changes memory at once; a merge into a record that is only on disk is
 * kept until that has been read, and the turn in which it was made lasts until then.
 * Subscribers hear of it in a later turn, never inside the call that writes or subscribes; then the change goes to disk, and then
 * the write's promise resolves.
 */
export class Store {
    private readonly cache: Cache = new Cache((entry) => this.reads.noteChange(entry));
    readonly reads = new Reads(
        this.cache,
        () => this.isReady,
        (entry) => this.requestLoad(entry),
    );
    private readonly outlines = new Outlines(this.cache, {
        change: (entry, value) => this.change(entry, value),
        load: (entries) => this.load(entries),
        save: () => this.joinCompletion(),
        isSaved: () => this.isSaved(),
    });
    private saver: Saver | undefined;
    private codec: Codec | undefined;
    private options: KorundOptions = {};
    log: LogProblem = (message, parameters) => console.warn(message, parameters);
    private isStarted = false;
    /** True once the disk has been read. */
    private isReady = false;
    private readonly readiness = new Completion();
    private lateReading: Promise<boolean> | undefined;

    private inspect: ReturnType<typeof connectDevTools>;

    private changed: Entry[] = [];
    private completion: Completion | undefined;
    private isFlushScheduled = false;
    /** Subscriptions that have not had their first call. */
    private readonly unread = new Set<Subscription>();
    /** Writes that came before the disk was read. */
    private readonly earlyWrites: Array<() => void> = [];
    /** Records with merges that wait for the disk, and the reading of them. */
    private readonly patched = new Set<Entry>();
    private patchCount = 0;
    private patchReading: Promise<void> | undefined;
    /** On their way from disk to subscribers. */
    private readonly awaited = new Set<Entry>();
    /** Late records that wait for the first screen. One that somebody asks for comes at once. */
    private readonly held = new Set<Entry>();
    /** By key, the newest reading of what another window wrote. What an older one brings is outdated when it arrives. */
    private readonly foreignReadings = new Map<string, symbol>();
    /** Written by another window while this one was writing them too. Only the disk knows who came last. */
    private readonly contested = new Set<string>();
    private evictionThreshold = Number.POSITIVE_INFINITY;

    init(options: KorundOptions) {
        if (this.isStarted) {
            throw new Error('Korund.init was called twice. Call it once, when the app starts.');
        }
        this.isStarted = true;
        this.options = options;
        this.log = options.log ?? this.log;
        this.inspect = options.enableDevTools ? connectDevTools(options.sealedFields) : undefined;
        this.cache.configure(collectionKeysOf(options.keys), options.initialKeyStates ?? {}, new Set(options.skippableCollectionMemberIDs));
        this.outlines.configure(options.outlines);
        void this.start();
    }

    private async start() {
        const {storage, evictableKeys = NO_KEYS, maxCachedKeysCount} = this.options;
        const lateKeys = this.getLateKeys();
        // What another window writes while this one starts may or may not be in the first reading.
        const writtenMeanwhile: string[] = [];
        storage?.onForeignWrite?.((keys) => (this.isReady ? void this.readForeign(keys) : writtenMeanwhile.push(...keys)));
        if (storage) {
            const codec = new Codec(this.log, this.options.sealedFields, this.options.sealer);
            this.codec = codec;
            this.saver = new Saver(storage, codec, this.log, () => {
                void this.readForeign([...this.contested]);
                this.evict();
            });
            this.evictionThreshold = maxCachedKeysCount ?? this.evictionThreshold;
            try {
                const firstRecords = this.readFirstScreen(storage, codec);
                const {keys, values, wasReplaced} = await storage.readAll([...evictableKeys, ...lateKeys]);
                for (const [key, text] of await firstRecords) {
                    values.set(key, text);
                }
                if (wasReplaced) {
                    this.log('[Korund] The stored records could not be read and were replaced by none', {});
                }
                const decoded = await codec.decodeAll(values);
                // A set gives back the copies of the keys that the browser keeps anyway. The first ones would stay in memory beside them.
                for (const key of new Set(keys)) {
                    const entry = this.cache.entry(key);
                    if (values.has(key)) {
                        this.cache.setValue(entry, decoded.get(key));
                    } else {
                        this.cache.setOnDisk(entry);
                    }
                }
            } catch (error) {
                this.log('[Korund] Reading the disk failed, the app starts empty', {error: String(error)});
                // The records may well be there. Writing now would put parts in their place, or mix two people's; the next start finds them.
                this.saver = new Saver({write: () => Promise.reject(error)}, codec, this.log, () => {});
            }
        }
        // Before the first writes: one of them may merge into such a record. A busy window must not hold the start up for longer.
        if (writtenMeanwhile.length > 0) {
            await this.readForeign(writtenMeanwhile.splice(0));
            void this.readForeign(writtenMeanwhile);
        }
        this.isReady = true;
        this.scheduleFlush();
        this.reads.noteReady();
        for (const write of this.earlyWrites.splice(0)) {
            write();
        }
        this.lateReading = this.loadLate(lateKeys.flatMap((key) => [...this.cache.collection(key).members.values()]));
        this.readiness.resolve();
        if (storage && (await this.lateReading)) {
            await this.outlines.mend();
        }
    }

    // Writes

    set(key: string, value: unknown): Promise<void> {
        return this.write(() => this.applySet(this.cache.entry(key), value));
    }

    setComputed(key: string, value: unknown): Promise<void> {
        return this.write(() => this.change(this.cache.entry(key), value));
    }

    merge(key: string, value: unknown): Promise<void> {
        // The most frequent call by far: no list and no function is made for it when the record is there.
        if (this.isReady) {
            const entry = this.cache.entry(key);
            if (entry.isLoaded) {
                this.applyMerge(entry, value);
                return this.joinCompletion();
            }
        }
        return this.write(() => this.applyMerge(this.cache.entry(key), value));
    }

    update(updates: readonly KorundUpdate[]): Promise<void> {
        const unknown = updates.find((update) => !METHODS.has(update.korundMethod) || typeof update.key !== 'string');
        if (unknown) {
            // Nothing of the list is applied: half a list would show records that don't fit together.
            return this.refuse(`Korund.update knows no method "${unknown.korundMethod}" for the key "${unknown.key}". Use one of METHOD.`);
        }
        return this.write(() => {
            for (const {korundMethod, key, value} of updates) {
                if (korundMethod === METHOD.MERGE_COLLECTION) {
                    this.applyMergeCollection(key, (value ?? {}) as Values);
                } else if (korundMethod === METHOD.MERGE) {
                    this.applyMerge(this.cache.entry(key), value);
                } else {
                    this.applySet(this.cache.entry(key), value);
                }
            }
        });
    }

    multiSet(values: Values): Promise<void> {
        return this.write(() => {
            for (const key of Object.keys(values)) {
                this.applySet(this.cache.entry(key), values[key]);
            }
        });
    }

    mergeCollection(collectionKey: string, values: Values): Promise<void> {
        return this.write(() => this.applyMergeCollection(collectionKey, values));
    }

    setCollection(collectionKey: string, values: Values): Promise<void> {
        return this.write(() => {
            for (const entry of [...this.cache.collection(collectionKey).members.values()]) {
                if (values[entry.key] === undefined) {
                    this.applySet(entry, undefined);
                }
            }
            for (const entry of this.membersOf(collectionKey, values)) {
                this.applySet(entry, values[entry.key]);
            }
        });
    }

    clear(keysToKeep: readonly string[]): Promise<void> {
        const kept = new Set(keysToKeep);
        return this.write(() => {
            for (const entry of [...this.cache.entries.values()]) {
                if (!kept.has(this.cache.getOwnerKey(entry)) && !(entry.collection && kept.has((entry.collection.outlineOf ?? entry.collection).key))) {
                    this.applySet(entry, undefined);
                }
            }
        });
    }

    private write(apply: () => void): Promise<void> {
        if (this.isReady) {
            const {patchCount} = this;
            apply();
            const saving = this.joinCompletion();
            if (patchCount === this.patchCount) {
                return saving;
            }
            this.patchReading ??= this.readPatched();
            const completion = new Completion();
            this.patchReading.then(() => saving).then(completion.resolve, completion.reject);
            return completion.promise;
        }
        const completion = new Completion();
        this.earlyWrites.push(() => {
            try {
                this.write(apply).then(completion.resolve, completion.reject);
            } catch (error) {
                // One faulty write must not hold up those behind it.
                completion.reject(error);
            }
        });
        return completion.promise;
    }

    private refuse(message: string): Promise<void> {
        this.log(`[Korund] ${message}`, {});
        const completion = new Completion();
        completion.reject(new Error(message));
        return completion.promise;
    }

    /** Reads the records that merges wait for. Nothing is told or saved meanwhile, so a list of changes stays whole. */
    private async readPatched() {
        // The other writes of this turn may need records too.
        await Promise.resolve();
        let isReadable = true;
        while (this.patched.size > 0 && isReadable) {
            const entries = [...this.patched];
            isReadable = await this.load(entries);
            for (const entry of entries) {
                this.patched.delete(entry);
            }
            // Merging into a record that can't be read would replace it by a part of itself.
            for (const entry of isReadable ? [] : [...entries, ...this.patched].filter(({waiting}) => waiting)) {
                entry.waiting = undefined;
                this.cache.touch(entry);
            }
        }
        this.patched.clear();
        this.patchReading = undefined;
        this.scheduleFlush();
        if (!isReadable) {
            throw new Error('Korund could not read the record that this write changes.');
        }
    }

    private applySet(entry: Entry, value: unknown) {
        this.change(entry, value === null || value === undefined ? undefined : replaceValue(entry.value, value));
    }

    private applyMerge(entry: Entry, value: unknown) {
        if (value === undefined) {
            return;
        }
        if (!entry.isLoaded && value !== null) {
            this.cache.addPatch(entry, value);
            this.patched.add(entry);
            this.patchCount++;
            return;
        }
        const {readCount} = this.cache;
        const base = entry.value ?? entry.initialValue;
        const merged = value === null ? undefined : mergeValues(base, value, entry.mergedAt === readCount);
        this.change(entry, merged);
        if (merged !== base && merged !== value) {
            entry.mergedAt = readCount;
        }
    }

    private applyMergeCollection(collectionKey: string, values: Values) {
        for (const entry of this.membersOf(collectionKey, values)) {
            this.applyMerge(entry, values[entry.key]);
        }
    }

    private membersOf(collectionKey: string, values: Values): Entry[] {
        const collection = this.cache.collection(collectionKey);
        const entries: Entry[] = [];
        for (const key of Object.keys(values)) {
            const entry = this.cache.entry(key);
            if (entry.collection === collection) {
                entries.push(entry);
            } else {
                this.log('[Korund] A key is no member of the collection it was written to and was left out', {key, collectionKey});
            }
        }
        return entries;
    }

    private change(entry: Entry, value: unknown) {
        if ((value === entry.value && entry.isLoaded) || entry.isIgnored) {
            return;
        }
        this.cache.setValue(entry, value);
        entry.isUnsaved = true;
        this.markChanged(entry);
    }

    private markChanged(entry: Entry) {
        if (!entry.isChanged) {
            entry.isChanged = true;
            this.changed.push(entry);
        }
    }

    private joinCompletion(): Promise<void> {
        this.completion ??= new Completion();
        this.scheduleFlush();
        return this.completion.promise;
    }

    // Reading from disk

    /** Resolves when the records or collections are in memory whole; without keys, when all that is read at the start is. */
    async loadKeys(keys?: readonly string[]): Promise<void> {
        await this.readiness.promise;
        if (!keys) {
            await this.lateReading;
            return;
        }
        if (keys.some(isCollectionKey)) {
            await this.lateReading;
        }
        const entries = keys.flatMap((key) => {
            if (isCollectionKey(key)) {
                return [...this.cache.collection(key).members.values()];
            }
            return this.cache.entries.has(key) ? [this.cache.entry(key)] : [];
        });
        if (!(await this.load(entries))) {
            throw new Error('Korund could not read the records from disk.');
        }
    }

    /** Somebody asked for a record that is only on disk. Late ones are on their way already, and an outline answers for its record. */
    private requestLoad(entry: Entry) {
        const {collection} = entry;
        const wanted = collection?.outline ? this.cache.entries.get(this.cache.getOutlineKey(entry) ?? '') : entry;
        if (wanted && !this.awaited.has(wanted) && (this.held.has(wanted) || this.options.evictableKeys?.includes(wanted.collection?.key ?? ''))) {
            void this.loadAwaited([wanted]);
        }
    }

    /** Beside the first reading, so that these records are there before anything is drawn. */
    private async readFirstScreen(storage: KorundStorage, codec: Codec): Promise<Map<string, string>> {
        const {firstScreen} = this.options;
        if (!firstScreen) {
            return new Map();
        }
        try {
            const noted = await codec.decodeAll(await storage.readMany([firstScreen.key]));
            const keys = noted.get(firstScreen.key);
            return Array.isArray(keys) ? await storage.readMany(keys) : new Map();
        } catch {
            // If the disk really can't be read, the first reading says so.
            return new Map();
        }
    }

    /** In a large account, takes a note of the late records that a function reads, for the next start. */
    async noteFirstScreen(draw: () => unknown): Promise<void> {
        const {firstScreen} = this.options;
        await this.loadKeys();
        const lateKeys = this.getLateKeys();
        if (!firstScreen || lateKeys.reduce((count, key) => count + this.cache.collection(key).members.size, 0) <= LARGE_ACCOUNT) {
            return;
        }
        const drawing = new Computation(draw);
        drawing.getStamp();
        const entries = [...drawing.collectKeys()].flatMap((key) => this.cache.entries.get(key) ?? []);
        const keys = entries.map((entry) => this.cache.getOutlineKey(entry) ?? entry.key);
        void this.set(firstScreen.key, keys.filter((key) => lateKeys.some((lateKey) => key.startsWith(lateKey))).sort());
    }

    private getLateKeys(): string[] {
        return [...(this.options.lateKeys ?? NO_KEYS), ...this.outlines.keys];
    }

    /** In a large account the records of the first screen are there already. The others would only keep it from being drawn. */
    private async loadLate(entries: readonly Entry[]): Promise<boolean> {
        const {firstScreen} = this.options;
        const left = entries.filter((entry) => !entry.isLoaded);
        if (firstScreen && entries.length > LARGE_ACCOUNT && left.length < entries.length) {
            for (const entry of left) {
                this.held.add(entry);
            }
            let timer: ReturnType<typeof setTimeout> | undefined;
            const isTimeUp = new Promise((resolve) => {
                timer = setTimeout(resolve, FIRST_SCREEN_MS);
            });
            await Promise.race([firstScreen.isShown, isTimeUp]);
            clearTimeout(timer);
        }
        return this.loadAwaited(left);
    }

    /** Nobody else asks the disk for these meanwhile. After a failure the next change or subscription tries again. */
    private async loadAwaited(entries: readonly Entry[]): Promise<boolean> {
        for (const entry of entries) {
            this.awaited.add(entry);
            this.held.delete(entry);
        }
        const isReadable = await this.load(entries);
        for (const entry of entries) {
            this.awaited.delete(entry);
        }
        return isReadable;
    }

    /** Brings records into memory, all in one turn. False when the disk could not be read. */
    private async load(entries: readonly Entry[]): Promise<boolean> {
        const {storage} = this.options;
        const {codec} = this;
        const missing = new Map(entries.filter((entry) => !entry.isLoaded).map((entry) => [entry, entry.leftAt]));
        if (missing.size === 0 || !storage || !codec) {
            return true;
        }
        const shared = new SharedParts();
        const values = await this.readFromDisk([...missing.keys()], (keys) => storage.readMany(keys).then((texts) => codec.decodeAll(texts, shared)));
        if (!values) {
            return false;
        }
        for (const [entry, leftAt] of missing) {
            // A write may have replaced the record meanwhile, here or in another window.
            if (!entry.isLoaded && entry.leftAt === leftAt) {
                const patches = entry.waiting?.patches ?? [];
                this.cache.setValue(entry, values.get(entry.collection)?.get(entry.key));
                this.outlines.update(entry);
                for (const patch of patches) {
                    this.applyMerge(entry, patch);
                }
            }
        }
        // Subscribers may wait for these records, and an outline may have been put right.
        void this.joinCompletion();
        return this.load(entries);
    }

    private async readFromDisk(entries: readonly Entry[], read: (keys: string[]) => Promise<Map<string, unknown>>) {
        // The members of a collection lie side by side on disk. Between two collections there may be thousands of other records.
        const groups = new Map<CollectionState | undefined, string[]>();
        for (const {collection, key} of entries) {
            const group = groups.get(collection);
            if (group) {
                group.push(key);
            } else {
                groups.set(collection, [key]);
            }
        }
        try {
            return new Map(await Promise.all([...groups].map(async ([collection, keys]) => [collection, await read(keys)] as const)));
        } catch (error) {
            this.log('[Korund] Reading from disk failed', {error: String(error), keys: entries.length});
            return undefined;
        }
    }

    /** Takes over what another window of the app has written. What this window is writing itself is looked at again when that is done. */
    private async readForeign(keys: readonly string[]) {
        const {storage} = this.options;
        const isOwn = (key: string) => this.cache.entries.get(key)?.isUnsaved || this.saver?.isWaiting(key);
        const wanted: string[] = [];
        for (const key of keys) {
            const entry = this.cache.entry(key);
            if (isOwn(key)) {
                this.contested.add(key);
            } else if (entry.waiting || this.outlines.canStayOnDisk(entry)) {
                this.contested.delete(key);
                this.foreignReadings.delete(key);
                this.cache.setOnDisk(entry);
            } else {
                this.contested.delete(key);
                wanted.push(key);
            }
        }
        if (!storage || !this.codec || wanted.length === 0) {
            return;
        }
        const reading = Symbol('reading');
        const isNewest = (key: string) => this.foreignReadings.get(key) === reading;
        for (const key of wanted) {
            this.foreignReadings.set(key, reading);
        }
        try {
            const values = await this.codec.decodeAll(await storage.readMany(wanted));
            for (const key of wanted.filter((one) => isNewest(one) && !isOwn(one) && !this.cache.entries.get(one)?.waiting)) {
                const entry = this.cache.entry(key);
                const value = keepIdentity(entry.value, values.get(key));
                if (value !== entry.value || !entry.isLoaded) {
                    this.cache.setValue(entry, value);
                    this.markChanged(entry);
                }
            }
            this.scheduleFlush();
        } catch (error) {
            this.log('[Korund] Reading what another window wrote failed', {error: String(error), keys: wanted.length});
        }
        for (const key of wanted.filter(isNewest)) {
            this.foreignReadings.delete(key);
        }
    }

    /** Takes records out of memory that nobody looks at and that can be read again, those first that were unused for longest. */
    private evict() {
        this.outlines.trimSoon();
        if (this.cache.size <= this.evictionThreshold || !this.isSaved()) {
            return;
        }
        const limit = this.options.maxCachedKeysCount ?? 0;
        const evictable = (this.options.evictableKeys ?? NO_KEYS)
            .map((key) => this.cache.collection(key))
            .filter((collection) => collection.subscriptions.size === 0)
            .flatMap((collection) => [...collection.members.values()])
            .filter((entry) => entry.value !== undefined && !entry.subscriptions?.size && !this.isMemoryOnly(entry))
            .filter((entry) => entry.collection?.outline || !this.reads.isObserved(entry.key))
            .sort((left, right) => left.lastUsed - right.lastUsed);
        for (const entry of evictable.slice(0, this.cache.size - Math.floor(limit * 0.9))) {
            this.cache.setOnDisk(entry);
        }
        // When what is left can't leave, looking again after every write would only cost time.
        this.evictionThreshold = Math.max(limit, Math.ceil(this.cache.size * 1.1));
    }

    private isSaved(): boolean {
        return !!this.saver?.isIdle && this.changed.length === 0 && !this.patchReading;
    }

    private isMemoryOnly(entry: Entry): boolean {
        const {memoryOnlyKeys = NO_KEYS} = this.options;
        return memoryOnlyKeys.includes(entry.key) || (entry.collection !== undefined && memoryOnlyKeys.includes(entry.collection.key));
    }

    // Subscribers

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
            this.unread.add(subscription);
            this.scheduleFlush();
        }
        return subscription;
    }

    disconnect(subscription: Subscription) {
        const {target} = subscription;
        subscription.isConnected = false;
        subscription.stopWatching?.();
        this.unread.delete(subscription);
        (target.kind === 'key' ? target.entry : target.collection).subscriptions?.delete(subscription);
        if (target.kind === 'key') {
            this.cache.forgetIfEmpty(target.entry);
        }
        if (this.saver) {
            this.outlines.trimSoon();
        }
    }

    /** What a key holds now, for readers that ask when they are told of a change. */
    read(key: string): Reading {
        if (isCollectionKey(key)) {
            const collection = this.cache.collection(key);
            const isLoaded = this.isReady && collection.onDiskCount === 0;
            return {isLoaded, value: isLoaded ? this.cache.readCollection(collection) : undefined, changes: collection.lastChanges};
        }
        if (this.reads.derived.has(key)) {
            return {isLoaded: this.isReady, value: untracked(() => this.reads.get(key))};
        }
        const entry = this.cache.entries.get(key);
        return {
            isLoaded: this.isReady && entry?.isLoaded !== false,
            value: entry && this.isReady ? this.cache.read(entry) : this.options.initialKeyStates?.[key],
        };
    }

    private scheduleFlush() {
        if (!this.isFlushScheduled && this.isReady) {
            this.isFlushScheduled = true;
            Promise.resolve().then(() => this.flush());
        }
    }

    /** Tells subscribers what the last turn changed and hands the changes to the disk. */
    private flush() {
        this.isFlushScheduled = false;
        if (this.patchReading) {
            return;
        }
        for (const entry of this.changed) {
            if (entry.isUnsaved) {
                this.outlines.update(entry);
            }
        }
        const {changed, completion, saver} = this;
        this.changed = [];
        this.completion = undefined;

        // The changes leave the store now, so merges of the next turn copy what they change.
        this.cache.readCount++;
        const changedMembers = new Map<CollectionState, Entry[]>();
        for (const entry of changed) {
            entry.isChanged = false;
            if (entry.isUnsaved) {
                entry.isUnsaved = false;
                this.foreignReadings.delete(entry.key);
                if (saver && !this.isMemoryOnly(entry)) {
                    // Taken now: subscribers may write again, and that belongs to the next turn.
                    saver.add(entry.key, entry.value);
                }
            }
            if (entry.collection && entry.collection.subscriptions.size > 0) {
                const members = changedMembers.get(entry.collection);
                if (members) {
                    members.push(entry);
                } else {
                    changedMembers.set(entry.collection, [entry]);
                }
            }
        }

        const collections = [...changedMembers].map(([collection, members]) => [collection, buildRecord(members, members.length, true)] as const);

        if (this.inspect && changed.length > 0) {
            this.inspect(new Map(changed.map((entry) => [entry.key, entry.value])));
        }
        for (const entry of changed) {
            if (entry.subscriptions && !this.reads.derived.has(entry.key)) {
                for (const subscription of entry.subscriptions) {
                    this.tell(subscription, this.cache.read(entry), entry.key);
                }
            }
            this.cache.forgetIfEmpty(entry);
        }
        for (const [collection, changes] of collections) {
            collection.lastChanges = changes;
            this.tellCollection(collection, changes);
        }
        this.tellUnread();

        if (completion) {
            if (saver) {
                saver.save(completion);
            } else {
                completion.resolve();
            }
        }
    }

    private tellCollection(collection: CollectionState, changes: Values) {
        for (const subscription of collection.subscriptions) {
            if (subscription.target.kind === 'members') {
                for (const key of Object.keys(changes)) {
                    this.tell(subscription, changes[key], key);
                }
            } else if (subscription.lastValue === NOT_TOLD && collection.onDiskCount > 0) {
                // Who began without the stored members gets all of them now, once they have been read.
                subscription.isWaiting = true;
                this.unread.add(subscription);
            } else {
                this.tell(subscription, this.cache.readCollection(collection), collection.key, changes);
            }
        }
    }

    /** Gives new subscribers their first value, or has it read when it isn't in memory. */
    private tellUnread() {
        const missing: Entry[] = [];
        for (const subscription of this.unread) {
            const {target} = subscription;
            if (target.kind !== 'key' && this.isOnItsWay(target.collection)) {
                continue;
            }
            const entries = target.kind === 'key' ? [target.entry] : [...target.collection.members.values()];
            const unloaded = entries.filter((entry) => !entry.isLoaded);
            if (unloaded.length > 0) {
                for (const entry of unloaded) {
                    if (!this.awaited.has(entry)) {
                        this.awaited.add(entry);
                        missing.push(entry);
                    }
                }
                continue;
            }
            this.unread.delete(subscription);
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
            void this.loadAwaited(missing);
        }
    }

    /** Every turn of the start asks, so one member answers for thousands. When it has come, the rest is looked at. */
    private isOnItsWay({members}: CollectionState): boolean {
        for (const entry of members.values()) {
            if (!entry.isLoaded) {
                return this.awaited.has(entry) || this.held.has(entry);
            }
        }
        return false;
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

    async close() {
        try {
            await this.joinCompletion();
        } finally {
            this.saver?.stop();
            this.outlines.stop();
            await this.options.storage?.close();
        }
    }
}
