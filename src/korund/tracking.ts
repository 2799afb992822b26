import {isEqual} from './merge';
import {MANY_RECORDS, nextTask} from './nextTask';

/**
 * Notes what a computation reads, and runs it again when just that has changed.
 *
 * A change only marks; nothing is computed until somebody asks. A computation that nobody watches is linked to nothing, so it can simply be
 * dropped: when it is asked again, it compares the stamps of what it read.
 */

export type Observer = {invalidate: () => void};

/** Something with parts that can be read. A part's stamp is another one after each change of it. */
type Readable = {
    getStamp: (part: string) => unknown;
    observe: (part: string, observer: Observer) => void;
    unobserve: (part: string, observer: Observer) => void;
};

/** What was read, in one list: source, part and stamp in turns. There may be a hundred thousand reads, and an object for each would show in the heap. */
type ReadList = unknown[];

const ITEMS_PER_READ = 3;

/** Rules ask for the same few records again and again. Looking further back for a repetition would cost more than it saves. */
const REPETITION_WINDOW = 24 * ITEMS_PER_READ;

let currentReads: ReadList | undefined;
let sanctionedDepth = 0;
/** Rises with every change of anything. */
let epoch = 0;

/** Sources that still have to find out which of their parts have changed, and watchers who have to be told. */
const unsettled = new Set<() => void>();
const untold = new Set<() => void>();
let isScheduled = false;

export function settle(): void {
    for (const findChanges of unsettled) {
        unsettled.delete(findChanges);
        findChanges();
    }
}

function tellWatchers(): void {
    settle();
    isScheduled = false;
    const due = [...untold];
    untold.clear();
    for (const tell of due) {
        try {
            tell();
        } catch (error) {
            console.error('Korund: the watcher of a computation failed.', error);
        }
    }
}

function schedule(): void {
    if (!isScheduled) {
        isScheduled = true;
        const before = epoch;
        Promise.resolve().then(() => (epoch - before > MANY_RECORDS ? nextTask().then(tellWatchers) : tellWatchers()));
    }
}

/** Runs once before the next computation is asked, at the latest when this turn ends. */
export function settleSoon(findChanges: () => void): void {
    unsettled.add(findChanges);
    schedule();
}

/** Runs once when this turn ends, never inside a write. */
export function tellSoon(tell: () => void): void {
    untold.add(tell);
    schedule();
}

export function isTracking(): boolean {
    return currentReads !== undefined;
}

/** Whether a read now is part of a computation, or was said to be fine without one. */
export function isSanctioned(): boolean {
    return currentReads !== undefined || sanctionedDepth > 0;
}

/** Reads on which nothing shown depends, such as those for a line in the log. They are not noted, and allowed while drawing. */
export function untracked<Value>(read: () => Value): Value {
    const outer = currentReads;
    currentReads = undefined;
    sanctionedDepth++;
    try {
        return read();
    } finally {
        sanctionedDepth--;
        currentReads = outer;
    }
}

function noteRead(source: Readable, part: string): void {
    const reads = currentReads;
    if (!reads) {
        return;
    }
    const {length} = reads;
    for (let index = length - ITEMS_PER_READ; index >= 0 && index >= length - REPETITION_WINDOW; index -= ITEMS_PER_READ) {
        if (reads[index] === source && reads[index + 1] === part) {
            return;
        }
    }
    reads.push(source, part, source.getStamp(part));
}

/** Most parts have one observer or a few, and a set for each would be most of the memory. */
type Observers = Observer | Observer[] | Set<Observer>;

const MOST_LISTED_OBSERVERS = 8;

function withObserver(found: Observers, observer: Observer): Observers {
    if (found instanceof Set) {
        return found.add(observer);
    }
    const list = Array.isArray(found) ? found : [found];
    if (list.includes(observer)) {
        return found;
    }
    return list.length < MOST_LISTED_OBSERVERS ? list.concat(observer) : new Set(list).add(observer);
}

function listObservers(found: Observers | undefined): readonly Observer[] {
    if (!found || Array.isArray(found)) {
        return found ?? [];
    }
    return found instanceof Set ? [...found] : [found];
}

function invalidateAll(found: Observers | undefined): void {
    if (found instanceof Set || Array.isArray(found)) {
        for (const observer of found) {
            observer.invalidate();
        }
    } else {
        found?.invalidate();
    }
}

/** Nothing when none is left. */
function withoutObserver(found: Observers, observer: Observer): Observers | undefined {
    if (found instanceof Set) {
        found.delete(observer);
        return found.size > 0 ? found : undefined;
    }
    const rest = (Array.isArray(found) ? found : [found]).filter((other) => other !== observer);
    // A filtered list keeps room for more.
    return rest.length > 1 ? rest.slice() : rest[0];
}

export class Source implements Readable {
    private readonly observers: Map<string, Observers>;

    /**
     * @param findKeys the keys of the records that a part is made of
     * @param onObservedChange told when the first observer has come and when the last has gone
     * @param sibling a source with which this one shares its observers, to keep a part's name once for both
     */
    constructor(
        readonly getStamp: (part: string) => unknown,
        readonly findKeys?: (part: string) => Iterable<string>,
        private readonly onObservedChange?: (isObserved: boolean) => void,
        private readonly sibling?: Source,
    ) {
        this.observers = sibling?.observers ?? new Map<string, Observers>();
    }

    get isObserved(): boolean {
        return this.observers.size > 0;
    }

    getObservedParts(): Iterable<string> {
        return this.observers.keys();
    }

    isPartObserved(part: string): boolean {
        return listObservers(this.observers.get(part)).some((observer) => observer instanceof Computed && observer.hasRead(this, part));
    }

    track(part = ''): void {
        noteRead(this, part);
    }

    invalidate(part = ''): void {
        epoch++;
        const observers = this.observers.get(part);
        if (!this.sibling) {
            invalidateAll(observers);
            return;
        }
        // Hundreds may have read another record with the same ID. To look whether they did is quicker than to let each check all it has read.
        for (const observer of listObservers(observers)) {
            if (!(observer instanceof Computed) || observer.isConcernedBy(this, part)) {
                observer.invalidate();
            }
        }
    }

    observe(part: string, observer: Observer): void {
        const found = this.observers.get(part);
        this.observers.set(part, found ? withObserver(found, observer) : observer);
        if (!found && this.observers.size === 1) {
            this.onObservedChange?.(true);
        }
    }

    unobserve(part: string, observer: Observer): void {
        const found = this.observers.get(part);
        const rest = found && withoutObserver(found, observer);
        if (rest) {
            this.observers.set(part, rest);
        } else if (this.observers.delete(part) && this.observers.size === 0) {
            this.onObservedChange?.(false);
        }
    }
}

/** A value outside the store that computations follow, such as the language. */
export class TrackedValue<Value> {
    private readonly source = new Source(() => this.value);

    constructor(private value: Value) {}

    get(): Value {
        this.source.track();
        return this.value;
    }

    set(value: Value): void {
        this.value = value;
        this.source.invalidate();
    }
}

type Outcome<Value> = {readonly value: Value} | {readonly error: unknown};

/** Stops at the first read for which `visit` gives true, and says whether there was one. */
function someRead(reads: ReadList, visit: (source: Readable, part: string, stamp: unknown) => boolean): boolean {
    for (let index = 0; index < reads.length; index += ITEMS_PER_READ) {
        // `noteRead` puts them there in this order.
        if (visit(reads[index] as Readable, reads[index + 1] as string, reads[index + 2])) {
            return true;
        }
    }
    return false;
}

function forEachRead(reads: ReadList | undefined, visit: (source: Readable, part: string) => void): void {
    someRead(reads ?? [], (source, part) => {
        visit(source, part);
        return false;
    });
}

function isSameReads(left: ReadList, right: ReadList): boolean {
    return left.length === right.length && left.every((item, index) => index % ITEMS_PER_READ === 2 || item === right[index]);
}

/** Holds on to what a computation reads while its links are exchanged, so that nothing below is let go of and taken up again. */
const PLACEHOLDER: Observer = {invalidate() {}};

/** What was computed from what the store holds. An equal result keeps its identity. */
export abstract class Computed<Value> implements Readable, Observer {
    private outcome: Outcome<Value> | undefined;
    private reads: ReadList | undefined;
    private observers: Observers | undefined;
    private checkedAt = -1;
    /** Something that it read may have changed. Only kept up while it is observed. */
    protected isSuspect = true;
    isRunning = false;

    constructor(predecessor?: Computed<Value>) {
        this.outcome = predecessor?.outcome;
    }

    protected abstract compute(): Value;

    get(): Value {
        const outcome = this.getStamp();
        noteRead(this, '');
        if ('error' in outcome) {
            throw outcome.error;
        }
        return outcome.value;
    }

    /** Calls the listener after each turn that has changed the result. Returns what ends that. */
    watch(listener: () => void): () => void {
        let told = this.getStamp();
        let isWatching = true;
        const tell = () => {
            if (isWatching && told !== this.getStamp()) {
                told = this.getStamp();
                listener();
            }
        };
        const observer = {invalidate: () => tellSoon(tell)};
        this.observe('', observer);
        return () => {
            isWatching = false;
            this.unobserve('', observer);
        };
    }

    getStamp(): Outcome<Value> {
        if (this.isRunning) {
            return {error: new Error('A computation asks for its own result.')};
        }
        settle();
        const isCurrent = this.observers ? !this.isSuspect : this.checkedAt === epoch;
        if (this.outcome && isCurrent) {
            return this.outcome;
        }
        this.isSuspect = false;
        this.checkedAt = epoch;
        this.isRunning = true;
        try {
            this.outcome = this.outcome && !this.hasChangedReads() ? this.outcome : this.run();
            return this.outcome;
        } finally {
            this.isRunning = false;
        }
    }

    invalidate(): void {
        if (!this.isSuspect) {
            this.isSuspect = true;
            invalidateAll(this.observers);
        }
    }

    /** Only right after it was asked: it must be up to date. */
    observe(_part: string, observer: Observer): void {
        const isFirst = !this.observers;
        this.observers = this.observers ? withObserver(this.observers, observer) : observer;
        if (isFirst) {
            forEachRead(this.reads, (source, part) => source.observe(part, this));
        }
    }

    unobserve(_part: string, observer: Observer): void {
        const wasObserved = !!this.observers;
        this.observers = this.observers && withoutObserver(this.observers, observer);
        if (wasObserved && !this.observers) {
            forEachRead(this.reads, (source, part) => source.unobserve(part, this));
        }
    }

    /** The keys of the records that the result was made from, also through other computations. */
    collectKeys(keys = new Set<string>(), seen = new Set<unknown>([this])): Set<string> {
        forEachRead(this.reads, (source, part) => {
            if (source instanceof Computed && !seen.has(source)) {
                seen.add(source);
                source.collectKeys(keys, seen);
            } else if (source instanceof Source) {
                for (const key of source.findKeys?.(part) ?? []) {
                    keys.add(key);
                }
            }
        });
        return keys;
    }

    hasRead(source: Readable, part: string): boolean {
        const reads = this.reads ?? [];
        for (let index = 0; index < reads.length; index += ITEMS_PER_READ) {
            if (reads[index] === source && reads[index + 1] === part) {
                return true;
            }
        }
        return false;
    }

    /** While it runs, nobody knows yet what it reads. */
    isConcernedBy(source: Readable, part: string): boolean {
        return !this.isSuspect && (this.isRunning || this.hasRead(source, part));
    }

    private hasChangedReads(): boolean {
        const {reads} = this;
        return !reads || someRead(reads, (source, part, stamp) => !Object.is(source.getStamp(part), stamp));
    }

    private run(): Outcome<Value> {
        const outer = currentReads;
        const reads: ReadList = [];
        currentReads = reads;
        try {
            const value = this.compute();
            return this.outcome && 'value' in this.outcome && isEqual(this.outcome.value, value) ? this.outcome : {value};
        } catch (error) {
            return {error};
        } finally {
            currentReads = outer;
            // A list that has grown by pushing keeps room for more.
            this.link(reads.slice());
        }
    }

    private link(reads: ReadList): void {
        const old = this.reads ?? [];
        this.reads = reads;
        if (this.observers && !isSameReads(old, reads)) {
            forEachRead(reads, (source, part) => source.observe(part, PLACEHOLDER));
            forEachRead(old, (source, part) => source.unobserve(part, this));
            forEachRead(reads, (source, part) => source.observe(part, this));
            forEachRead(reads, (source, part) => source.unobserve(part, PLACEHOLDER));
        }
    }
}

/** A function of what the store holds. It has no effects and writes nothing. */
export class Computation<Value> extends Computed<Value> {
    /** @param predecessor one whose result this one takes over if its own is equal */
    constructor(
        private readonly getResult: () => Value,
        predecessor?: Computation<Value>,
    ) {
        super(predecessor);
    }

    protected override compute(): Value {
        return this.getResult();
    }
}
