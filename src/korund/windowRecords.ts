import {type Cache, type Entry, isCollectionKey} from './cache';
import type {LogProblem, WindowRecordOptions} from './options';
import type {KorundStorage, WindowStorage} from './storage/types';

/** In a store that has never been cleared. */
const NEVER_CLEARED = '1';

/** From this length on a text lies apart. Beside the window a browser needs half a second for some megabytes, and the app stands still meanwhile. */
const LONG_TEXT = 100_000;

/** Stands before the key of a text that lies apart. No JSON begins with it. */
const APART = '@';

/** A window that was closed comes back within a day, or never. */
const DAY_MS = 86_400_000;

type Texts = ReadonlyMap<string, string | null>;

/** Tells the other windows that the store was cleared, and of which keys and collections it was not. */
export type Clearing = {time: number; kept: readonly string[]};

export function isClearing(value: unknown): value is Clearing {
    return typeof value === 'object' && value !== null && 'kept' in value;
}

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
            this.forgetOlder(JSON.stringify(lastClearing));
        }
        const texts = await this.readOwn();
        const changes = new Map<string, string | null>(lastClearing === undefined ? [[this.clearingKey, NEVER_CLEARED]] : []);
        for (const entry of this.list().filter(({value}) => value !== undefined)) {
            const text = sharedTexts.get(entry.key);
            if (text !== undefined && !texts.has(entry.key)) {
                await this.writeOwn(entry.key, text);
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
            await this.removeLongTexts(() => true);
        }
        for (const key of ownKeys) {
            await this.writeOwn(key, changes.get(key) ?? null);
        }
    }

    /** Whether another window has cleared the store. Then nothing is left of this one's texts. */
    followClearing({key, value}: Entry): boolean {
        return key === this.clearingKey && this.forgetOlder(JSON.stringify(value));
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
            this.writeBesideWindow(key, null);
        }
        this.writeBesideWindow(this.clearingKey, clearing);
    }

    private async readOwn(): Promise<Map<string, string>> {
        const texts = this.own.readAll();
        texts.delete(this.clearingKey);
        const apart = [...texts].filter(([, text]) => text.startsWith(APART)).map(([key, text]) => [key, text.slice(APART.length)] as const);
        if (apart.length > 0) {
            const found = await this.own.longTexts.readMany(apart.map(([, place]) => place)).catch(() => new Map<string, string>());
            for (const [key, place] of apart) {
                const text = found.get(place);
                if (text === undefined) {
                    texts.delete(key);
                } else {
                    texts.set(key, text);
                }
            }
        }
        return texts;
    }

    private async writeOwn(key: string, text: string | null) {
        const before = this.own.readAll().get(key);
        const isLong = text !== null && text.length >= LONG_TEXT;
        this.writeBesideWindow(key, isLong ? await this.putApart(key, text) : text);
        if (isLong || before?.startsWith(APART)) {
            const dayAgo = Date.now() - DAY_MS;
            await this.removeLongTexts((place) => APART + place === before || Number.parseInt(place, 10) < dayAgo);
        }
    }

    /** Returns what to write in place of a long text. */
    private async putApart(key: string, text: string): Promise<string | null> {
        const place = `${Date.now()} ${Math.random()}`;
        try {
            await this.own.longTexts.write(new Map([[place, text]]));
            return APART + place;
        } catch (error) {
            this.noteNoRoom(key, error);
            return null;
        }
    }

    private writeBesideWindow(key: string, text: string | null) {
        try {
            this.own.write(key, text);
        } catch (error) {
            this.noteNoRoom(key, error);
            if (text !== null) {
                this.writeBesideWindow(key, null);
            }
        }
    }

    /** The record stays in memory, and a reload finds nothing rather than an older state. */
    private noteNoRoom(key: string, error: unknown) {
        this.log('[Korund] The browser has no room for a record of this window', {key, error: String(error)});
    }

    private async removeLongTexts(isDue: (place: string) => boolean) {
        // Only their keys are read.
        const {keys} = await this.own.longTexts.readAll(['']);
        const due = keys.filter(isDue);
        if (due.length > 0) {
            await this.own.longTexts.write(new Map(due.map((place) => [place, null])));
        }
    }
}
