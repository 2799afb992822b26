/** Shorter ones are shared by the engine. */
const SHORT_TEXT = 10;

/** Finding out whether a larger record is known would cost more than it saves. */
const MOST_FIELDS = 3;

const NO_ITEMS: readonly never[] = Object.freeze([]);

/** Gives the part that is known already. One that is new is frozen: whoever changed it would change it in thousands of records. */
function findOrKeep<Part>(known: Map<unknown, Part>, content: unknown, part: Part): Part {
    const shared = known.get(content);
    if (shared === undefined) {
        known.set(content, Object.freeze(part));
    }
    return shared ?? part;
}

/**
 * Lets values that were just parsed use one copy of equal parts. Records name the same moments, people and messages again and again, and many
 * of their small parts are the same everywhere. In a large account the copies would take up megabytes.
 */
export class SharedParts {
    private readonly texts = new Map<unknown, string>();
    /** By their JSON. */
    private readonly records = new Map<unknown, object>();
    /** Lists of one such record, by that. */
    private readonly lists = new Map<unknown, unknown[]>();

    /** Gives what to keep in place of the value. */
    share(value: unknown): unknown {
        if (typeof value === 'string') {
            return value.length > SHORT_TEXT ? findOrKeep(this.texts, value, value) : value;
        }
        if (typeof value !== 'object' || value === null) {
            return value;
        }
        return Array.isArray(value) ? this.shareList(value) : this.shareRecord(value as Record<string, unknown>);
    }

    private shareList(list: unknown[]): readonly unknown[] {
        for (let index = 0; index < list.length; index++) {
            list[index] = this.share(list[index]);
        }
        const [item] = list;
        if (list.length === 1 && typeof item === 'object' && Object.isFrozen(item)) {
            return findOrKeep(this.lists, item, list);
        }
        return list.length === 0 ? NO_ITEMS : list;
    }

    private shareRecord(record: Record<string, unknown>): object {
        let fieldCount = 0;
        let isFlat = true;
        for (const field in record) {
            const content = record[field];
            fieldCount++;
            if (typeof content === 'object' && content !== null) {
                isFlat = false;
                // Entries mostly repeat the ID under which they stand.
                if (field.length > SHORT_TEXT) {
                    findOrKeep(this.texts, field, field);
                }
            }
            if (typeof content === 'object' || typeof content === 'string') {
                record[field] = this.share(content);
            }
        }
        return isFlat && fieldCount <= MOST_FIELDS ? findOrKeep(this.records, JSON.stringify(record), record) : record;
    }
}
