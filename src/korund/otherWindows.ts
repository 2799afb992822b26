import type {Cache, Entry} from './cache';
import {isEqual, keepIdentity, repeatChanges} from './merge';
import type {LogProblem} from './options';
import {isClearing} from './windowRecords';

/** What another window's writes need of the store. */
type Host = {
    /** Whether this window has a record of its own under the key. */
    isOfThisWindow: (key: string) => boolean;
    /** Whether this window is writing the key too. */
    isWriting: (key: string) => boolean;
    /** Whether it is enough to know that the disk has a new value. */
    canStayOnDisk: (entry: Entry) => boolean;
    read: (keys: readonly string[]) => Promise<ReadonlyMap<string, unknown>>;
    noteChange: (entry: Entry) => void;
    /** Makes the outline fit a record that isn't what either window has written. */
    updateOutline: (entry: Entry) => void;
    /** The record that tells of a clearing. Without one, a clearing only removes the records that its window knows. */
    getClearingKey: () => string | undefined;
    log: LogProblem;
};

/** In place of what a record was before this window has changed it: the change replaces whatever is there. */
const REPLACED = Symbol('replaced');

/** Likewise: this window has changed nothing that still counts. */
const UNCHANGED = Symbol('unchanged');

const NO_KEYS: readonly string[] = [];

/** What becomes of a record of which this window has made `own` out of `base`, when the disk has `theirs` by now. */
function repeatOwn(base: unknown, own: unknown, theirs: unknown, initialValue: unknown): unknown {
    if (base === REPLACED) {
        return own;
    }
    return base === UNCHANGED ? theirs : repeatChanges(base, own, theirs ?? initialValue);
}

/**
 * Takes over what other windows of the app have written. Where this one is writing the same records, it makes its own changes on top of
 * what the disk has, so nobody's are lost.
 */
export class OtherWindows {
    /** By key, the newest reading. What an older one brings is outdated when it arrives. */
    private readonly readings = new Map<string, symbol>();
    /** Written by another window, and not taken over yet. Before this one writes them, it has to look at the disk. */
    private readonly behind = new Set<string>();
    /** What the records that this window is writing were before. */
    private readonly bases = new Map<string, unknown>();

    constructor(
        private readonly cache: Cache,
        private readonly host: Host,
    ) {}

    /** What this window is writing itself is looked at by that write, or when it is done: see `followRest`. */
    async follow(keys: readonly string[]) {
        const wanted = this.listWanted(keys);
        if (wanted.length === 0) {
            return;
        }
        const reading = Symbol('reading');
        const isNewest = (key: string) => this.readings.get(key) === reading;
        for (const key of wanted) {
            this.readings.set(key, reading);
        }
        try {
            const values = await this.host.read(wanted);
            const newest = wanted.filter(isNewest);
            this.noteClearing(newest, values);
            for (const key of newest.filter((one) => !this.isOwn(one) && !this.cache.entries.get(one)?.waiting)) {
                this.behind.delete(key);
                this.take(this.cache.entry(key), values.get(key));
            }
        } catch (error) {
            this.host.log('[Korund] Reading what another window wrote failed', {error: String(error), keys: wanted.length});
        }
        for (const key of wanted.filter(isNewest)) {
            this.readings.delete(key);
        }
    }

    /** The disk has all that this window has written. */
    followRest() {
        if (this.behind.size > 0) {
            void this.follow([...this.behind].filter((key) => !this.readings.has(key)));
        }
    }

    /** This window has written the key since. */
    forget(key: string) {
        this.readings.delete(key);
    }

    /** This window is about to change a record. */
    noteBase({key, value, initialValue, isLoaded}: Entry) {
        if (!this.bases.has(key)) {
            this.bases.set(key, isLoaded ? (value ?? initialValue) : REPLACED);
        }
    }

    /** The disk has these values of this window. */
    noteSaved(values: ReadonlyMap<string, unknown>) {
        // Phones have no other windows.
        for (const [key, value] of this.bases.size > 0 ? values : []) {
            if (!this.host.isWriting(key)) {
                this.bases.delete(key);
            } else if (this.bases.get(key) !== UNCHANGED) {
                this.bases.set(key, value ?? this.cache.getInitialValue(key));
            }
        }
    }

    /** Other windows have written these, whether this one has heard of it or not. */
    noteNews(keys: readonly string[]) {
        for (const key of keys) {
            if (!this.host.isOfThisWindow(key)) {
                this.behind.add(key);
            }
        }
    }

    /** Whether `catchUp` has something to do before these can be written. */
    isBehind(writing: ReadonlyMap<string, unknown>): boolean {
        return this.listDue(writing).length > 0;
    }

    /** Makes the changes of this window on top of what others have written meanwhile. */
    async catchUp(writing: Map<string, unknown>) {
        const due = this.listDue(writing);
        for (const key of due) {
            this.behind.delete(key);
        }
        let values: ReadonlyMap<string, unknown>;
        try {
            values = await this.host.read(due);
        } catch (error) {
            this.noteNews(due);
            throw error;
        }
        this.noteClearing(due, values);
        const entries = due.map((key) => this.cache.entry(key));
        for (const entry of entries) {
            this.catchUpWith(entry, values.get(entry.key), writing);
        }
        for (const entry of entries) {
            this.refreshOutline(entry, writing);
        }
    }

    private catchUpWith(entry: Entry, theirs: unknown, writing: Map<string, unknown>) {
        const {initialValue, key, value} = entry;
        const base = this.getBase(key);
        const saved = writing.get(key);
        const next = repeatOwn(base, saved, theirs, initialValue);
        // The turn that has just begun may have changed it further.
        this.take(entry, value === saved ? next : repeatOwn(base, value, theirs, initialValue));
        if (writing.has(key) || base === REPLACED) {
            writing.set(key, next);
        }
        if (this.bases.has(key)) {
            this.bases.set(key, theirs ?? initialValue);
        }
    }

    private refreshOutline(entry: Entry, writing: Map<string, unknown>) {
        const outline = this.cache.entries.get(this.cache.getOutlineKey(entry) ?? '');
        if (outline?.isLoaded && writing.has(entry.key)) {
            this.host.updateOutline(entry);
            this.behind.delete(outline.key);
            writing.set(outline.key, outline.value);
        }
    }

    /** Sorts out the keys that this window's own writes see to, and the records that need not be in memory. */
    private listWanted(keys: readonly string[]): string[] {
        const wanted: string[] = [];
        for (const key of keys) {
            if (this.host.isOfThisWindow(key)) {
                continue;
            }
            const entry = this.cache.entry(key);
            this.behind.add(key);
            if (this.isOwn(key)) {
                continue;
            }
            if (entry.waiting || this.host.canStayOnDisk(entry)) {
                this.behind.delete(key);
                this.readings.delete(key);
                this.cache.setOnDisk(entry);
            } else {
                wanted.push(key);
            }
        }
        return wanted;
    }

    /** Those that a write must not go ahead without. A clearing also removes what was written before it without this window's knowledge. */
    private listDue(writing: ReadonlyMap<string, unknown>): readonly string[] {
        if (this.behind.size === 0) {
            return NO_KEYS;
        }
        const clearingKey = this.host.getClearingKey();
        const hasCleared = clearingKey !== undefined && writing.has(clearingKey);
        return [...this.behind].filter((key) => writing.has(key) || key === clearingKey || (hasCleared && this.isCleared(key)));
    }

    private isOwn(key: string): boolean {
        return this.host.isWriting(key) || this.isCleared(key);
    }

    /** Whether this window has cleared the store and the disk is still behind. What it has under the key is from before. */
    private isCleared(key: string): boolean {
        const clearingKey = this.host.getClearingKey();
        const clearing = clearingKey !== undefined && this.host.isWriting(clearingKey) && this.cache.entries.get(clearingKey)?.value;
        return isClearing(clearing) && !this.cache.isAmong(this.cache.entry(key), new Set(clearing.kept));
    }

    private getBase(key: string): unknown {
        if (this.isCleared(key)) {
            return REPLACED;
        }
        return this.bases.has(key) ? this.bases.get(key) : UNCHANGED;
    }

    /** What this window has changed before another one has cleared the store doesn't come back, but for what was kept. */
    private noteClearing(keys: readonly string[], values: ReadonlyMap<string, unknown>) {
        const clearingKey = this.host.getClearingKey();
        if (clearingKey === undefined || !keys.includes(clearingKey)) {
            return;
        }
        const clearing = values.get(clearingKey);
        const known = this.bases.has(clearingKey) ? this.bases.get(clearingKey) : this.cache.entries.get(clearingKey)?.value;
        if (!isClearing(clearing) || isEqual(clearing, known)) {
            return;
        }
        const kept = new Set([...clearing.kept, clearingKey]);
        for (const key of this.bases.keys()) {
            if (!this.host.isOfThisWindow(key) && !this.cache.isAmong(this.cache.entry(key), kept)) {
                this.bases.set(key, UNCHANGED);
                this.behind.add(key);
            }
        }
    }

    private take(entry: Entry, next: unknown) {
        const value = keepIdentity(entry.value, next);
        if (value !== entry.value || !entry.isLoaded) {
            this.cache.setValue(entry, value);
            this.host.noteChange(entry);
        }
    }
}
