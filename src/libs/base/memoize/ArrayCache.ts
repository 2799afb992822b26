type CacheEntry<Key, Value> = {key: Key; value: Value};

type ArrayCacheOptions<Key> = {
    maxSize: number;
    keyComparator: (left: Key, right: Key) => boolean;
};

/** Keeps the results that were asked for last. */
export class ArrayCache<Key, Value> {
    /** The one that was used last stands at the end. */
    private readonly entries: CacheEntry<Key, Value>[] = [];

    constructor(private readonly options: ArrayCacheOptions<Key>) {}

    get size(): number {
        return this.entries.length;
    }

    /** The entry of an equal key, or a new one with what the factory makes. */
    getSet(key: Key, factory: () => Value): CacheEntry<Key, Value> {
        const index = this.entries.findLastIndex((entry) => this.options.keyComparator(entry.key, key));
        const found = this.entries[index];
        if (found) {
            if (index < this.entries.length - 1) {
                this.entries.splice(index, 1);
                this.entries.push(found);
            }
            return found;
        }
        const entry = {key, value: factory()};
        this.entries.push(entry);
        if (this.entries.length > this.options.maxSize) {
            this.entries.shift();
        }
        return entry;
    }
}
