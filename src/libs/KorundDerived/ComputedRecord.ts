/** Builds a record with thousands of entries again and again, a few of them changed. That takes a fraction of the time of `{...record}`. */
export class ComputedRecord<Value> {
    private readonly entries = new Map<string, Value>();
    private record: Readonly<Record<string, Value>> | undefined;

    get size(): number {
        return this.entries.size;
    }

    get(key: string): Value | undefined {
        return this.entries.get(key);
    }

    /** `undefined` removes the entry. */
    set(key: string, value: Value | undefined) {
        if (value === this.entries.get(key)) {
            return;
        }
        this.record = undefined;
        if (value === undefined) {
            this.entries.delete(key);
        } else {
            this.entries.set(key, value);
        }
    }

    clear() {
        this.entries.clear();
        this.record = undefined;
    }

    /** The same object as long as no entry has changed. */
    toRecord(): Readonly<Record<string, Value>> {
        if (!this.record) {
            // Large objects grow much faster without a prototype.
            const record: Record<string, Value> = Object.create(null);
            for (const [key, value] of this.entries) {
                record[key] = value;
            }
            this.record = Object.setPrototypeOf(record, Object.prototype) as Record<string, Value>;
        }
        return this.record;
    }
}
