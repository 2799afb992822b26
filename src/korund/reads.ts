import {type Cache, type Entry, isCollectionKey} from './cache';
import {type Computation, isTracking, Source, settleSoon} from './tracking';

type Fields = Readonly<Record<string, unknown>> | undefined;

/** Called inside the write, so it only takes a note. */
type ChangeListener = (key: string, hasValue: boolean) => void;

/** Where the ID in a key begins. Of a record that is the only one of its kind, the last word of its key stands for an ID. */
const findID = (key: string): number => key.lastIndexOf('_') + 1;

/** Reads of what is in memory now. Inside a computation each of them is noted. */
export class Reads {
    /** Records that are computed from others when somebody asks. */
    readonly derived = new Map<string, Computation<unknown>>();
    /** Derived collections whose entries can be computed one by one. */
    readonly derivedEntries = new Map<string, {get: (id: string) => unknown}>();

    /**
     * Records, by what stands before the ID in their keys. Rules read several records with the same ID, of which most don't exist. So the
     * ID is what computations keep, and nobody keeps a key for each.
     */
    private readonly records = new Map<string, Source>();
    /** Shares its observers with all of them. */
    private readonly changesByID = new Source(() => undefined);
    private readonly collections = new Source((key) => this.cache.collection(key).version);
    private readonly loadedStates = new Source((key) => this.isInMemory(key));
    private readonly fields = new Map<string, {source: Source; findChanges: () => void}>();
    private readonly listeners = new Map<string, ChangeListener[]>();

    constructor(
        private readonly cache: Cache,
        private readonly isReady: () => boolean,
        private readonly requestLoad: (entry: Entry) => void,
    ) {}

    /** The value without a note. Of a record that is only on disk: its outline, if it has one. */
    peek(key: string): unknown {
        const entry = this.cache.entries.get(key);
        if (!entry) {
            return this.cache.getInitialValue(key);
        }
        if (entry.isLoaded) {
            return this.cache.read(entry);
        }
        return this.cache.readOutline(entry);
    }

    get(key: string): unknown {
        const derived = this.derived.get(key);
        if (derived) {
            return derived.get();
        }
        if (isTracking()) {
            const start = findID(key);
            this.getRecordSource(key.slice(0, start)).track(key.slice(start));
        }
        return this.read(key);
    }

    getMember(collectionKey: string, id: string): unknown {
        if (id.includes('_')) {
            return this.get(collectionKey + id);
        }
        if (isTracking()) {
            this.getRecordSource(collectionKey).track(id);
        }
        return this.read(collectionKey + id);
    }

    getField(key: string, field: string): unknown {
        if (this.derived.has(key)) {
            const entries = this.derivedEntries.get(key);
            return entries ? entries.get(field) : (this.get(key) as Fields)?.[field];
        }
        if (isTracking()) {
            this.getFieldSource(key).track(field);
        }
        return (this.read(key) as Fields)?.[field];
    }

    getAll(key: string): Readonly<Record<string, unknown>> {
        this.collections.track(key);
        return this.cache.readCollection(this.cache.collection(key));
    }

    count(key: string): number {
        this.collections.track(key);
        return this.cache.collection(key).members.size;
    }

    isLoaded(key: string): boolean {
        this.loadedStates.track(key);
        return this.isInMemory(key);
    }

    getMemberKeys(key: string): string[] {
        return [...this.cache.collection(key).members.keys()];
    }

    /** Whether a screen shows something that was computed from the record. */
    isObserved(key: string): boolean {
        const start = findID(key);
        return this.getRecordSource(key.slice(0, start)).isPartObserved(key.slice(start)) || !!this.fields.get(key)?.source.isObserved;
    }

    /** For a key, or for all members of a collection. It lasts as long as the store. */
    listen(key: string, listener: ChangeListener): void {
        this.listeners.set(key, [...(this.listeners.get(key) ?? []), listener]);
    }

    noteChange({key, collection, value}: Entry): void {
        const start = findID(key);
        this.getRecordSource(key.slice(0, start)).invalidate(key.slice(start));
        if (collection) {
            this.collections.invalidate(collection.key);
        }
        const fields = this.fields.get(key);
        if (fields?.source.isObserved) {
            settleSoon(fields.findChanges);
        }
        const listeners = this.listeners.get(collection?.key ?? key);
        if (listeners) {
            for (const listener of listeners) {
                listener(key, value !== undefined);
            }
        }
        if (this.loadedStates.isObserved) {
            settleSoon(this.findLoadedChanges);
        }
    }

    noteReady(): void {
        this.loadedStates.invalidate();
        this.findLoadedChanges();
    }

    private readonly findLoadedChanges = (): void => {
        for (const key of this.loadedStates.getObservedParts()) {
            this.loadedStates.invalidate(key);
        }
    };

    private isInMemory(key: string): boolean {
        return this.isReady() && (isCollectionKey(key) ? this.cache.collection(key).onDiskCount === 0 : this.cache.entries.get(key)?.isLoaded !== false);
    }

    private read(key: string): unknown {
        const entry = this.cache.entries.get(key);
        if (entry && !entry.isLoaded) {
            this.requestLoad(entry);
        }
        return this.peek(key);
    }

    private getRecordSource(prefix: string): Source {
        let source = this.records.get(prefix);
        if (!source) {
            source = new Source(
                // A number, not the record: a computation must not hold a record in memory.
                (id) => this.cache.entries.get(prefix + id)?.version ?? 0,
                (id) => [prefix + id],
                undefined,
                this.changesByID,
            );
            this.records.set(prefix, source);
        }
        return source;
    }

    private getFieldSource(key: string): Source {
        const known = this.fields.get(key);
        if (known) {
            return known.source;
        }
        let seen: Fields;
        const source = new Source(
            (field) => (this.peek(key) as Fields)?.[field],
            () => [key],
            (isObserved) => {
                seen = isObserved ? (this.peek(key) as Fields) : undefined;
            },
        );
        const findChanges = () => {
            const before = seen;
            seen = source.isObserved ? (this.peek(key) as Fields) : undefined;
            for (const field of source.getObservedParts()) {
                if (before?.[field] !== seen?.[field]) {
                    source.invalidate(field);
                }
            }
        };
        this.fields.set(key, {source, findChanges});
        return source;
    }
}
