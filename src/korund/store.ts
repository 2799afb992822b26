import {Cache, type Entry, isCollectionKey} from './cache';
import {Codec} from './codec';
import {connectDevTools} from './devTools';
import {withoutGone} from './knownPlaces';
import {LARGE_ACCOUNT, Loader} from './loader';
import {mergeValues, replaceValue} from './merge';
import {createPacer, MANY_RECORDS} from './nextTask';
import type {KorundOptions, LogProblem} from './options';
import {OtherWindows} from './otherWindows';
import {Outlines} from './outlines';
import {Reads} from './reads';
import {Completion, Saver} from './saver';
import {Subscribers} from './subscribers';
import {Computation} from './tracking';
import {type KorundUpdate, METHOD} from './types';
import {type Clearing, WindowRecords} from './windowRecords';

type Values = Readonly<Record<string, unknown>>;

const METHODS: ReadonlySet<string> = new Set(Object.values(METHOD));
const NO_KEYS: readonly string[] = [];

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
        (entry) => this.loader.request(entry),
    );
    private readonly loader = new Loader(this.cache, {
        noteLoaded: (entry) => this.outlines.update(entry),
        merge: (...patch) => this.applyMerge(...patch),
        endTurn: () => void this.joinCompletion(),
        log: (...problem) => this.log(...problem),
    });
    private readonly outlines = new Outlines(this.cache, {
        change: (entry, value) => this.change(entry, value),
        load: (entries) => this.loader.load(entries),
        save: () => this.joinCompletion(),
        isEverythingSaved: () => this.isEverythingSaved(),
    });
    private readonly otherWindows = new OtherWindows(this.cache, {
        isOfThisWindow: (key) => !!this.windowRecords?.has(key),
        isWriting: (key) => !!this.cache.entries.get(key)?.isUnsaved || !!this.saver?.isWaiting(key),
        canStayOnDisk: (entry) => this.outlines.canStayOnDisk(entry),
        getClearingKey: () => this.windowRecords?.clearingKey,
        updateOutline: (entry) => {
            this.outlines.update(entry);
            void this.joinCompletion();
        },
        read: (keys) => this.loader.readKeys(keys),
        noteChange: (entry) => {
            this.markChanged(entry);
            this.scheduleFlush();
            if (this.windowRecords?.followClearing(entry)) {
                void this.write(() => this.removeWindowRecords());
            }
        },
        log: (...problem) => this.log(...problem),
    });
    readonly subscribers = new Subscribers(this.cache, this.reads, this.loader, {
        isReady: () => this.isReady,
        scheduleFlush: () => this.scheduleFlush(),
        noteLeaving: () => this.saver && this.outlines.trimSoon(),
    });
    private saver: Saver | undefined;
    private windowRecords: WindowRecords | undefined;
    private hasOtherWindows = false;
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
    /** Writes that came before the disk was read. */
    private readonly earlyWrites: Array<() => void> = [];
    /** Records with merges that wait for the disk, and the reading of them. */
    private readonly patched = new Set<Entry>();
    private patchCount = 0;
    private patchReading: Promise<void> | undefined;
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
        const {storage, firstScreen, evictableKeys = NO_KEYS, maxCachedKeysCount} = this.options;
        const lateKeys = this.getLateKeys();
        // What another window writes while this one starts may or may not be in the first reading.
        const writtenMeanwhile: string[] = [];
        this.hasOtherWindows = !!storage?.onForeignWrite;
        storage?.onForeignWrite?.((keys) => (this.isReady ? void this.otherWindows.follow(keys) : writtenMeanwhile.push(...keys)));
        if (storage) {
            const codec = new Codec(this.log, this.options.sealedFields, this.options.sealer);
            this.loader.open({storage, codec, evictableKeys, firstScreen});
            if (storage.ofWindow && this.options.windowRecords) {
                this.windowRecords = new WindowRecords(this.options.windowRecords, this.cache, storage, storage.ofWindow, this.log);
            }
            this.saver = new Saver(this.windowRecords ?? storage, codec, this.otherWindows, this.log, () => {
                this.otherWindows.followRest();
                this.evict();
            });
            this.evictionThreshold = maxCachedKeysCount ?? this.evictionThreshold;
            try {
                const firstRecords = this.loader.readFirstScreen();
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
                const ownTexts = await this.windowRecords?.open(values);
                for (const [key, value] of ownTexts ? await codec.decodeAll(ownTexts) : []) {
                    this.cache.setValue(this.cache.entry(key), value);
                }
            } catch (error) {
                this.log('[Korund] Reading the disk failed, the app starts empty', {error: String(error)});
                // The records may well be there. Writing now would put parts in their place, or mix two people's; the next start finds them.
                this.saver = new Saver({write: () => Promise.reject(error)}, codec, this.otherWindows, this.log, () => {});
            }
        }
        // Before the first writes: one of them may merge into such a record. A busy window must not hold the start up for longer.
        if (writtenMeanwhile.length > 0) {
            await this.otherWindows.follow(writtenMeanwhile.splice(0));
            void this.otherWindows.follow(writtenMeanwhile);
        }
        this.isReady = true;
        this.scheduleFlush();
        this.reads.noteReady();
        for (const write of this.earlyWrites.splice(0)) {
            write();
        }
        this.lateReading = this.loader.loadLate(lateKeys.flatMap((key) => [...this.cache.collection(key).members.values()]));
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
            for (const {korundMethod, key, value, knownDepth} of updates) {
                if (korundMethod === METHOD.MERGE_COLLECTION) {
                    this.applyMergeCollection(key, (value ?? {}) as Values);
                } else if (korundMethod === METHOD.MERGE) {
                    this.applyMerge(this.cache.entry(key), value, knownDepth);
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
                if (!this.cache.isAmong(entry, kept)) {
                    this.applySet(entry, undefined);
                }
            }
            if (this.windowRecords) {
                this.removeWindowRecords();
                // The other windows do the same when they hear of it.
                const clearing: Clearing = {time: Date.now(), kept: keysToKeep};
                this.applySet(this.cache.entry(this.windowRecords.clearingKey), clearing);
            }
        });
    }

    private removeWindowRecords() {
        for (const entry of this.windowRecords?.list() ?? []) {
            this.applySet(entry, undefined);
        }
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
            isReadable = await this.loader.load(entries);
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

    private applyMerge(entry: Entry, patch: unknown, knownDepth?: number) {
        if (!entry.isLoaded && patch !== null && patch !== undefined) {
            this.cache.addPatch(entry, {value: patch, knownDepth});
            this.patched.add(entry);
            this.patchCount++;
            return;
        }
        const value = withoutGone(entry.value, patch, knownDepth);
        if (value === undefined) {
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
        if (this.hasOtherWindows && !entry.isUnsaved && !this.isMemoryOnly(entry)) {
            this.otherWindows.noteBase(entry);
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
        if (!(await this.loader.load(entries))) {
            throw new Error('Korund could not read the records from disk.');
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

    /** Takes records out of memory that nobody looks at and that can be read again, those first that were unused for longest. */
    private evict() {
        this.outlines.trimSoon();
        if (this.cache.size <= this.evictionThreshold || !this.isEverythingSaved()) {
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

    private isEverythingSaved(): boolean {
        return !!this.saver?.isIdle && this.changed.length === 0 && !this.patchReading;
    }

    private isMemoryOnly(entry: Entry): boolean {
        const {memoryOnlyKeys = NO_KEYS} = this.options;
        return memoryOnlyKeys.includes(entry.key) || (entry.collection !== undefined && memoryOnlyKeys.includes(entry.collection.key));
    }

    // The end of a turn

    private scheduleFlush() {
        if (!this.isFlushScheduled && this.isReady) {
            this.isFlushScheduled = true;
            Promise.resolve().then(() => (this.changed.length > MANY_RECORDS ? this.flushLater() : this.flush()));
        }
    }

    /** After so many changes others get their turn first. Memory has them already, so nobody reads anything old meanwhile. */
    private async flushLater() {
        const pacer = createPacer();
        await pacer.pause();
        const outlined = new Map<Entry, unknown>();
        for (const entry of this.changed) {
            if (entry.isUnsaved && entry.collection?.outline) {
                this.outlines.update(entry);
                outlined.set(entry, entry.value);
            }
            if (pacer.isDue()) {
                await pacer.pause();
            }
        }
        this.flush(outlined);
    }

    /**
     * Tells subscribers what the last turn changed and hands the changes to the disk.
     * @param outlined records whose outlines fit already, unless they have changed since
     */
    private flush(outlined: ReadonlyMap<Entry, unknown> = new Map()) {
        this.isFlushScheduled = false;
        if (this.patchReading) {
            return;
        }
        for (const entry of this.changed) {
            if (entry.isUnsaved && !(outlined.has(entry) && outlined.get(entry) === entry.value)) {
                this.outlines.update(entry);
            }
        }
        const {changed, completion, saver} = this;
        this.changed = [];
        this.completion = undefined;

        // The changes leave the store now, so merges of the next turn copy what they change.
        this.cache.readCount++;
        for (const entry of changed) {
            entry.isChanged = false;
            if (entry.isUnsaved) {
                entry.isUnsaved = false;
                this.otherWindows.forget(entry.key);
                if (saver && !this.isMemoryOnly(entry)) {
                    // Taken now: subscribers may write again, and that belongs to the next turn.
                    saver.add(entry.key, entry.value);
                }
            }
        }
        if (this.inspect && changed.length > 0) {
            this.inspect(new Map(changed.map((entry) => [entry.key, entry.value])));
        }
        this.subscribers.tellOfTurn(changed);

        if (completion) {
            if (saver) {
                saver.save(completion);
            } else {
                completion.resolve();
            }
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
