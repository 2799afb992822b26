import type {Cache, CollectionState, Entry} from './cache';
import type {Codec} from './codec';
import type {KorundOptions, LogProblem} from './options';
import {SharedParts} from './sharedParts';
import type {KorundStorage} from './storage/types';

/** What reading needs of the store. */
type Host = {
    /** Called when a record has come, before the merges that have waited for it. */
    noteLoaded: (entry: Entry) => void;
    merge: (entry: Entry, patch: unknown, knownDepth: number | undefined) => void;
    /** Ends the turn: subscribers may wait for the records. */
    endTurn: () => void;
    log: LogProblem;
};

type Disk = Pick<KorundOptions, 'evictableKeys' | 'firstScreen'> & {readonly storage: KorundStorage; readonly codec: Codec};

/** Fewer records than these are read at once: dividing them would take longer. */
export const LARGE_ACCOUNT = 500;

/** What hides the first screen, such as a page that a link has opened, must not hold up the other records for longer. */
const FIRST_SCREEN_MS = 1000;

const NOTHING: ReadonlyMap<string, never> = new Map<string, never>();

/** Brings records from disk into memory, those first that somebody waits for. */
export class Loader {
    private disk: Disk | undefined;
    /** On their way from disk to subscribers. */
    private readonly awaited = new Set<Entry>();
    /** Late records that wait for the first screen. One that somebody asks for comes at once. */
    private readonly held = new Set<Entry>();

    constructor(
        private readonly cache: Cache,
        private readonly host: Host,
    ) {}

    /** Before this everything there is lies in memory. */
    open(disk: Disk) {
        this.disk = disk;
    }

    /** Brings records into memory, all in one turn. False when the disk could not be read. */
    async load(entries: readonly Entry[]): Promise<boolean> {
        const missing = new Map(entries.filter((entry) => !entry.isLoaded).map((entry) => [entry, entry.leftAt]));
        if (missing.size === 0 || !this.disk) {
            return true;
        }
        const values = await this.readGroups([...missing.keys()]);
        if (!values) {
            return false;
        }
        for (const [entry, leftAt] of missing) {
            // A write may have replaced the record meanwhile, here or in another window.
            if (!entry.isLoaded && entry.leftAt === leftAt) {
                const patches = entry.waiting?.patches ?? [];
                this.cache.setValue(entry, values.get(entry.collection)?.get(entry.key));
                this.host.noteLoaded(entry);
                for (const {value, knownDepth} of patches) {
                    this.host.merge(entry, value, knownDepth);
                }
            }
        }
        this.host.endTurn();
        return this.load(entries);
    }

    /** Nobody else asks the disk for these meanwhile. After a failure the next change or subscription tries again. */
    async loadAhead(entries: readonly Entry[]): Promise<boolean> {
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

    /** In a large account the records of the first screen are there already. The others would only keep it from being drawn. */
    async loadLate(entries: readonly Entry[]): Promise<boolean> {
        const firstScreen = this.disk?.firstScreen;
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
        return this.loadAhead(left);
    }

    /** Somebody asked for a record that is only on disk. Late ones are on their way already, and an outline answers for its record. */
    request(entry: Entry) {
        const {collection} = entry;
        const wanted = collection?.outline ? this.cache.entries.get(this.cache.getOutlineKey(entry) ?? '') : entry;
        if (wanted && !this.awaited.has(wanted) && (this.held.has(wanted) || this.disk?.evictableKeys?.includes(wanted.collection?.key ?? ''))) {
            void this.loadAhead([wanted]);
        }
    }

    /** The records among these that nobody has asked for yet. The caller has them loaded. */
    claim(entries: readonly Entry[]): Entry[] {
        const unclaimed = entries.filter((entry) => !this.awaited.has(entry));
        for (const entry of unclaimed) {
            this.awaited.add(entry);
        }
        return unclaimed;
    }

    /** Every turn of the start asks, so one member answers for thousands. When it has come, the rest is looked at. */
    isOnItsWay({members}: CollectionState): boolean {
        for (const entry of members.values()) {
            if (!entry.isLoaded) {
                return this.awaited.has(entry) || this.held.has(entry);
            }
        }
        return false;
    }

    /** What the disk has now. */
    async readKeys(keys: readonly string[], shared?: SharedParts): Promise<ReadonlyMap<string, unknown>> {
        return this.disk ? this.disk.codec.decodeAll(await this.disk.storage.readMany(keys), shared) : NOTHING;
    }

    /** The texts of the records that the last start has noted. They are read beside all others, so that they are there before anything is drawn. */
    async readFirstScreen(): Promise<ReadonlyMap<string, string>> {
        const {storage, firstScreen} = this.disk ?? {};
        if (!storage || !firstScreen) {
            return NOTHING;
        }
        try {
            const keys = (await this.readKeys([firstScreen.key])).get(firstScreen.key);
            return Array.isArray(keys) ? await storage.readMany(keys) : NOTHING;
        } catch {
            // If the disk really can't be read, the first reading says so.
            return NOTHING;
        }
    }

    private async readGroups(entries: readonly Entry[]) {
        const shared = new SharedParts();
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
            return new Map(await Promise.all([...groups].map(async ([collection, keys]) => [collection, await this.readKeys(keys, shared)] as const)));
        } catch (error) {
            this.host.log('[Korund] Reading from disk failed', {error: String(error), keys: entries.length});
            return undefined;
        }
    }
}
