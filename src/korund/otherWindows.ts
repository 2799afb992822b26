import type {Cache, Entry} from './cache';
import {keepIdentity} from './merge';
import type {LogProblem} from './options';

/** What another window's writes need of the store. */
type Host = {
    /** Whether this window has a record of its own under the key. */
    isOfThisWindow: (key: string) => boolean;
    /** Whether this window is writing the key too. */
    isWriting: (key: string) => boolean;
    /** Whether it is enough to know that the disk has a new value. */
    canStayOnDisk: (entry: Entry) => boolean;
    read: (keys: string[]) => Promise<ReadonlyMap<string, unknown>>;
    noteChange: (entry: Entry) => void;
    log: LogProblem;
};

/** Takes over what other windows of the app have written. */
export class OtherWindows {
    /** By key, the newest reading. What an older one brings is outdated when it arrives. */
    private readonly readings = new Map<string, symbol>();
    /** Written by another window while this one was writing them too. Only the disk knows who came last. */
    private readonly contested = new Set<string>();

    constructor(
        private readonly cache: Cache,
        private readonly host: Host,
    ) {}

    /** What this window is writing itself is looked at again when that is done: see `followContested`. */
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
            for (const key of wanted.filter((one) => isNewest(one) && !this.host.isWriting(one) && !this.cache.entries.get(one)?.waiting)) {
                const entry = this.cache.entry(key);
                const value = keepIdentity(entry.value, values.get(key));
                if (value !== entry.value || !entry.isLoaded) {
                    this.cache.setValue(entry, value);
                    this.host.noteChange(entry);
                }
            }
        } catch (error) {
            this.host.log('[Korund] Reading what another window wrote failed', {error: String(error), keys: wanted.length});
        }
        for (const key of wanted.filter(isNewest)) {
            this.readings.delete(key);
        }
    }

    /** The disk has all that this window has written. */
    followContested() {
        void this.follow([...this.contested]);
    }

    /** This window has written the key since. */
    forget(key: string) {
        this.readings.delete(key);
    }

    /** Sorts out the keys that wait for this window's own writes, and the records that need not be in memory. */
    private listWanted(keys: readonly string[]): string[] {
        const wanted: string[] = [];
        for (const key of keys) {
            if (this.host.isOfThisWindow(key)) {
                continue;
            }
            const entry = this.cache.entry(key);
            if (this.host.isWriting(key)) {
                this.contested.add(key);
                continue;
            }
            this.contested.delete(key);
            if (entry.waiting || this.host.canStayOnDisk(entry)) {
                this.readings.delete(key);
                this.cache.setOnDisk(entry);
            } else {
                wanted.push(key);
            }
        }
        return wanted;
    }
}
