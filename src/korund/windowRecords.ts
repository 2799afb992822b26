import {type Cache, type Entry, isCollectionKey} from './cache';
import type {LogProblem, WindowRecordOptions} from './options';
import type {KorundStorage, WindowStorage} from './storage/types';

/** In a store that has never been cleared. */
const NEVER_CLEARED = '1';

type Texts = ReadonlyMap<string, string | null>;

/**
 * Records that each window of a browser has for itself, such as what is half written there. They don't lie among the records that all
 * windows share, but with their window. Beside them lies the time of the last clearing: a window that was closed then, and is opened
 * again, must not bring back what somebody before has left.
 */
export class WindowRecords implements Pick<KorundStorage, 'write'> {
    private readonly keys: ReadonlySet<string>;
    readonly clearingKey: string;

    constructor(
        options: WindowRecordOptions,
        private readonly cache: Cache,
        private readonly shared: KorundStorage,
        private readonly own: WindowStorage,
        private readonly log: LogProblem,
    ) {
        this.keys = new Set(options.keys);
        this.clearingKey = options.clearingKey;
    }

    has(key: string): boolean {
        return this.keys.has(key) || this.keys.has(this.cache.findCollection(key)?.key ?? '');
    }

    /** The entries in memory. */
    list(): Entry[] {
        return [...this.keys].flatMap((key) => (isCollectionKey(key) ? [...this.cache.collection(key).members.values()] : (this.cache.entries.get(key) ?? [])));
    }

    /**
     * The texts of this window, at its start.
     *
     * @param sharedTexts what all windows share. Versions without records of windows have left theirs there: the first window takes them.
     */
    async open(sharedTexts: ReadonlyMap<string, string>): Promise<ReadonlyMap<string, string>> {
        const lastClearing = this.cache.entries.get(this.clearingKey)?.value;
        if (lastClearing === undefined) {
            // The browser may have emptied the disk by itself. Then nobody knows whose the texts of the window are.
            this.forgetAll(NEVER_CLEARED);
        } else {
            this.forgetOlder(String(lastClearing));
        }
        const texts = this.own.readAll();
        texts.delete(this.clearingKey);
        const changes = new Map<string, string | null>(lastClearing === undefined ? [[this.clearingKey, NEVER_CLEARED]] : []);
        for (const entry of this.list().filter(({value}) => value !== undefined)) {
            const text = sharedTexts.get(entry.key);
            if (text !== undefined && !texts.has(entry.key)) {
                this.writeOwn(entry.key, text);
                texts.set(entry.key, text);
            }
            this.cache.setValue(entry, undefined);
            changes.set(entry.key, null);
        }
        if (changes.size > 0) {
            // Should this fail, the next start does it.
            await this.shared.write(changes).catch(() => {});
        }
        return texts;
    }

    /** What lies with all other records goes there first: should that fail, both are tried again. */
    async write(changes: Texts): Promise<void> {
        const ownKeys = [...changes.keys()].filter((key) => this.has(key));
        if (ownKeys.length === 0) {
            await this.shared.write(changes);
        } else if (ownKeys.length < changes.size) {
            const others = new Map(changes);
            for (const key of ownKeys) {
                others.delete(key);
            }
            await this.shared.write(others);
        }
        const clearing = changes.get(this.clearingKey);
        if (clearing) {
            this.forgetOlder(clearing);
        }
        for (const key of ownKeys) {
            this.writeOwn(key, changes.get(key) ?? null);
        }
    }

    /** Whether another window has cleared the store. Then nothing is left of this one's texts. */
    followClearing({key, value}: Entry): boolean {
        return key === this.clearingKey && this.forgetOlder(String(value));
    }

    /** Removes what was written before the last clearing. */
    private forgetOlder(clearing: string): boolean {
        if (this.own.readAll().get(this.clearingKey) === clearing) {
            return false;
        }
        this.forgetAll(clearing);
        return true;
    }

    private forgetAll(clearing: string) {
        for (const key of this.own.readAll().keys()) {
            this.writeOwn(key, null);
        }
        this.writeOwn(this.clearingKey, clearing);
    }

    private writeOwn(key: string, text: string | null) {
        try {
            this.own.write(key, text);
        } catch (error) {
            // It stays in memory, and a reload finds nothing rather than an older state.
            this.log('[Korund] The browser has no room for a record of this window', {key, error: String(error)});
            if (text !== null) {
                this.writeOwn(key, null);
            }
        }
    }
}
