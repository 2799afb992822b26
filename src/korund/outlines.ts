import type {Cache, Entry} from './cache';
import {replaceValue} from './merge';
import type {KorundOptions} from './options';

/** What outlines need of the store. */
type Host = {
    change: (entry: Entry, value: unknown) => void;
    load: (entries: readonly Entry[]) => Promise<boolean>;
    save: () => Promise<void>;
    /** Whether the disk has everything that memory has. */
    isEverythingSaved: () => boolean;
};

/** How long a whole record stays in memory at least after it was loaded or written. */
const STAY_MS = 1000;

/** Records without an outline are read in such portions, so that they are never all in memory. */
const MENDED_AT_ONCE = 200;

/** Keeps an outline beside each record of some collections, and takes the whole records out of memory that nobody needs. */
export class Outlines {
    /** The collections of the outlines. */
    readonly keys: string[] = [];
    private keptCount = 0;
    private timer: ReturnType<typeof setTimeout> | undefined;
    private isStopped = false;

    constructor(
        private readonly cache: Cache,
        private readonly host: Host,
    ) {}

    configure(outlines: KorundOptions['outlines'] = {}): void {
        for (const [key, outline] of Object.entries(outlines)) {
            const collection = this.cache.collection(key);
            collection.outline = outline;
            this.cache.collection(outline.key).outlineOf = collection;
            this.keys.push(outline.key);
            this.keptCount += outline.keptCount;
        }
    }

    /** Makes the outline fit a record that is in memory. Called in the turn that saves the record, so both reach the disk together. */
    update(entry: Entry): void {
        const key = this.cache.getOutlineKey(entry);
        if (key === undefined || !entry.isLoaded) {
            return;
        }
        const outline = this.cache.entry(key);
        // One that is still on its way from disk was saved with this very record.
        if (!outline.isLoaded && !entry.isUnsaved) {
            return;
        }
        const record = this.cache.read(entry);
        // The options name the function together with the collection whose records it takes.
        this.host.change(outline, record === undefined ? undefined : replaceValue(outline.value, entry.collection?.outline?.make(record as never)));
    }

    /** Whether it is enough to know that the disk has a new value. */
    canStayOnDisk(entry: Entry): boolean {
        return !!entry.collection?.outline && entry.value === undefined && !this.isSubscribed(entry);
    }

    /** Makes the outlines that are missing, as on a device that an older version of the app has filled, and removes those without a record. */
    async mend(): Promise<void> {
        for (const key of this.keys) {
            const outlines = this.cache.collection(key);
            const orphans = [...outlines.members.values()].filter((entry) => !outlines.outlineOf?.members.has(this.cache.getOwnerKey(entry)));
            for (const entry of orphans) {
                this.host.change(entry, undefined);
            }
            const bare = [...(outlines.outlineOf?.members.values() ?? [])].filter((entry) => !outlines.members.has(this.cache.getOutlineKey(entry) ?? ''));
            // Neighbours on disk are read in one pass.
            bare.sort((left, right) => (left.key < right.key ? -1 : 1));
            for (let start = 0; start < bare.length && !this.isStopped; start += MENDED_AT_ONCE) {
                const portion = bare.slice(start, start + MENDED_AT_ONCE);
                const {clock} = this.cache;
                await this.host.load(portion);
                await this.host.save().catch(() => {});
                this.release(portion.filter((entry) => entry.lastUsed <= clock));
            }
            if (orphans.length > 0) {
                void this.host.save();
            }
        }
    }

    trimSoon(): void {
        if (this.timer !== undefined || this.isStopped || this.findSurplus().length === 0) {
            return;
        }
        const {clock} = this.cache;
        this.timer = setTimeout(() => {
            this.timer = undefined;
            this.release(this.findSurplus().filter((entry) => entry.lastUsed <= clock));
            // While the disk is behind, its catching up calls again.
            if (this.host.isEverythingSaved()) {
                this.trimSoon();
            }
        }, STAY_MS);
    }

    stop(): void {
        this.isStopped = true;
        clearTimeout(this.timer);
    }

    private findSurplus(): Entry[] {
        if (this.cache.wholeRecords.size <= this.keptCount) {
            return [];
        }
        return [...this.cache.wholeRecords]
            .filter((entry) => !this.isSubscribed(entry))
            .sort((left, right) => right.lastUsed - left.lastUsed)
            .slice(this.keptCount);
    }

    private release(entries: readonly Entry[]): void {
        if (!this.host.isEverythingSaved()) {
            return;
        }
        for (const entry of entries) {
            if (entry.value !== undefined && !this.isSubscribed(entry)) {
                this.cache.setOnDisk(entry);
            }
        }
    }

    private isSubscribed(entry: Entry): boolean {
        return !!entry.subscriptions?.size || !!entry.collection?.subscriptions.size;
    }
}
