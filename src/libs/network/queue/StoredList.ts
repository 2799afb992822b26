import {rand64} from '@/common/NumberUtils';
import {startTimer} from '@/common/timers';
import {type CollectionKey, Korund, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {readCollectionOnce} from '@/libs/records/readOnce';

type Entry<Item> = {
    /** Orders the items, also those of several windows, and names the record of this one. Never used twice. */
    readonly place: string;
    readonly item: Item;
};

/** Microseconds since the epoch have as many digits. */
const TIME_LENGTH = 16;

/** Answers may come by the hundred a second, and each trip to the disk costs some milliseconds. A single one goes at once. */
const MIN_INTERVAL_MS = 50;

/** Changes of all lists that go to disk together, a moment later, and always before what is saved after them. */
let delayedUpdates: KorundUpdate[] = [];

let lastSavingTime = 0;
let cancelDelay = () => {};

function takeDelayedUpdates(): KorundUpdate[] {
    const updates = delayedUpdates;
    if (updates.length) {
        delayedUpdates = [];
        lastSavingTime = Date.now();
        cancelDelay();
    }
    return updates;
}

/** Brings to disk what has been put off. */
export function saveDelayedUpdates(): Promise<void> {
    const updates = takeDelayedUpdates();
    return updates.length ? Korund.update(updates) : Promise.resolve();
}

function saveSoon(updates: readonly KorundUpdate[]): void {
    if (delayedUpdates.length === 0 && updates.length > 0) {
        cancelDelay = startTimer(saveDelayedUpdates, Date.now() - lastSavingTime < MIN_INTERVAL_MS ? MIN_INTERVAL_MS : 0);
    }
    delayedUpdates.push(...updates);
}

/** For a change that must not be on disk without those that have been put off. */
export function saveAfterDelayedUpdates(update: KorundUpdate): void {
    if (delayedUpdates.length) {
        delayedUpdates.push(update);
    } else {
        Korund.update([update]);
    }
}

/**
 * A list that outlives the app. Memory is what everybody reads. On disk each item is a record of its own: a long list costs no more than a
 * short one, and windows of one browser add to the same list without overwriting each other.
 */
export class StoredList<Item> {
    private entries: readonly Entry<Item>[] = [];

    private items: readonly Item[] = [];

    private isRead = false;

    private lastTime = 0;

    /** Tells apart what two windows add in the same instant. */
    private readonly windowID = rand64();

    /** Removed here. The store's word about them is still on its way. */
    private readonly removedPlaces = new Set<string>();

    private reading: Promise<void> | undefined;

    /**
     * @param onForeignChange called when another window has added or removed something
     * @param restore changes the items that a run which has ended left behind
     */
    constructor(
        private readonly collectionKey: CollectionKey<Item>,
        private readonly onForeignChange: () => void,
        private readonly restore: (item: Item) => Item = (item) => item,
    ) {}

    /** Resolves when the items of the last run are in the list, before those of this one. The first to ask makes the list read them. */
    whenRead(): Promise<void> {
        this.reading ??= this.open();
        return this.reading;
    }

    private open(): Promise<void> {
        const reading = this.readStore().then(async (stored) => {
            const early = this.entries;
            const earlyPlaces = new Set(early.map(({place}) => place));
            const left = stored.filter(({place}) => !earlyPlaces.has(place) && !this.removedPlaces.has(place));
            this.setEntries([...left, ...early]);
            this.isRead = true;
            const [firstEarly] = early;
            const lastLeft = left.at(-1);
            if (firstEarly && lastLeft && firstEarly.place < lastLeft.place) {
                // The clock has been set back since the last run.
                const items = early.map(({item}) => item);
                // A disk that refuses doesn't keep anybody from using the list.
                await this.save([...this.drop(items), ...this.append(items)]).catch(() => {});
            }
        });
        Korund.connectWithoutView({
            key: this.collectionKey,
            initWithStoredValues: false,
            callback: (item, key) => this.noteChange(key.slice(this.collectionKey.length), item),
        });
        return reading;
    }

    getAll(): readonly Item[] {
        return this.items;
    }

    /** Resolves when the items are on disk. */
    add(...items: readonly Item[]): Promise<void> {
        return this.save(this.append(items));
    }

    /** For what can be had again when the app ends within the next moment. */
    addSoon(item: Item): void {
        saveSoon(this.append([item]));
    }

    /** Puts other items in the place of some. */
    replace(replacements: ReadonlyMap<Item, Item>): Promise<void> {
        const changed: Entry<Item>[] = [];
        this.setEntries(
            this.entries.map((entry) => {
                const item = replacements.get(entry.item);
                if (item === undefined) {
                    return entry;
                }
                const replaced = {place: entry.place, item};
                changed.push(replaced);
                return replaced;
            }),
        );
        return this.save(changed.map(({place, item}) => setUpdate(this.keyOf(place), item)));
    }

    remove(items: readonly Item[]): Promise<void> {
        return this.save(this.drop(items));
    }

    /** For items that do no harm when they are back after the app has ended within the next moment. */
    removeSoon(items: readonly Item[]): void {
        saveSoon(this.drop(items));
    }

    /** Empties the list in memory. The returned changes do the same on disk, together with whatever else the caller changes. */
    takeAll(): {items: readonly Item[]; updates: KorundUpdate[]} {
        const {items} = this;
        const removal = this.drop(items);
        return {items, updates: [...takeDelayedUpdates(), ...removal]};
    }

    /** Reads the list again, for a window that so far only listened to what another one did with it. */
    async reload(): Promise<void> {
        await this.whenRead();
        this.setEntries(await this.readStore());
    }

    private append(items: readonly Item[]): KorundUpdate[] {
        const added = items.map((item) => ({place: this.createPlace(), item}));
        this.setEntries([...this.entries, ...added]);
        return added.map(({place, item}) => setUpdate(this.keyOf(place), item));
    }

    private drop(items: readonly Item[]): KorundUpdate[] {
        const leaving = new Set(items);
        const removed = this.entries.filter(({item}) => leaving.has(item));
        this.setEntries(this.entries.filter(({item}) => !leaving.has(item)));
        for (const {place} of removed) {
            this.removedPlaces.add(place);
        }
        return removed.map(({place}) => setUpdate(this.keyOf(place), null));
    }

    private save(updates: KorundUpdate[]): Promise<void> {
        // Also before the stored list has been read. What a write shows at once must not be on disk without the write.
        return Korund.update([...takeDelayedUpdates(), ...updates]);
    }

    private keyOf(place: string) {
        return memberKey(this.collectionKey, place);
    }

    /** The clock may have been set back since the last item. */
    private createPlace(): string {
        this.lastTime = Math.max(Date.now() * 1000, this.lastTime + 1);
        return `${String(this.lastTime).padStart(TIME_LENGTH, '0')}-${this.windowID}`;
    }

    private setEntries(entries: readonly Entry<Item>[]): void {
        this.entries = entries;
        this.items = entries.map(({item}) => item);
        this.lastTime = Math.max(this.lastTime, Number.parseInt(entries.at(-1)?.place ?? '0', 10));
    }

    private async readStore(): Promise<Entry<Item>[]> {
        const collection = await readCollectionOnce(this.collectionKey);
        return Object.entries(collection)
            .map(([key, item]) => ({place: key.slice(this.collectionKey.length), item: this.restore(item)}))
            .sort((one, other) => (one.place < other.place ? -1 : 1));
    }

    /** Hears of every change of the collection. Those of this window are in the list already. */
    private noteChange(place: string, item: Item | undefined): void {
        if (!this.isRead) {
            return;
        }
        if (this.removedPlaces.has(place)) {
            if (item === undefined) {
                this.removedPlaces.delete(place);
            }
            return;
        }
        const isKnown = this.entries.findLast((entry) => entry.place <= place)?.place === place;
        if (isKnown === (item !== undefined)) {
            return;
        }
        const others = this.entries.filter((entry) => entry.place !== place);
        const index = others.findLastIndex((entry) => entry.place < place) + 1;
        this.setEntries(item === undefined ? others : [...others.slice(0, index), {place, item}, ...others.slice(index)]);
        this.onForeignChange();
    }
}
