import {checkNotDrawing} from './drawing';
import type {Store} from './store';
import {Source, settleSoon} from './tracking';

export type KorundIndex<Value> = {
    /** The same list as long as none of its members has changed. */
    get: (id: string | undefined) => readonly Value[];
};

type GetID<Value> = (value: Value) => string | undefined;

const NOTHING: readonly never[] = Object.freeze([]);

/** Members by an ID that they name. `catchUp` places those that have changed since it was last called. */
class Buckets<Value> {
    private readonly idsOfMembers = new Map<string, string>();
    private readonly members = new Map<string, Map<string, Value>>();
    private readonly lists = new Map<string, readonly Value[]>();
    private readonly source = new Source(
        (id) => this.read(id),
        (id) => this.members.get(id)?.keys() ?? NOTHING,
    );

    constructor(
        private readonly key: string,
        private readonly getID: GetID<Value>,
        private readonly catchUp: () => void,
    ) {}

    get = (id: string | undefined): readonly Value[] => {
        checkNotDrawing(this.key);
        if (!id) {
            return NOTHING;
        }
        this.source.track(id);
        return this.read(id);
    };

    noteChange(): void {
        if (this.source.isObserved) {
            settleSoon(this.catchUp);
        }
    }

    place(member: string, value: Value | undefined): void {
        const oldID = this.idsOfMembers.get(member);
        const id = value === undefined || value === null ? undefined : this.getID(value);
        if (oldID && oldID !== id) {
            const bucket = this.members.get(oldID);
            if (bucket?.delete(member) && bucket.size === 0) {
                this.members.delete(oldID);
            }
            this.idsOfMembers.delete(member);
            this.outdate(oldID);
        }
        if (id && value !== undefined && this.members.get(id)?.get(member) !== value) {
            this.members.set(id, (this.members.get(id) ?? new Map<string, Value>()).set(member, value));
            this.idsOfMembers.set(member, id);
            this.outdate(id);
        }
    }

    private outdate(id: string): void {
        this.lists.delete(id);
        this.source.invalidate(id);
    }

    private read(id: string): readonly Value[] {
        this.catchUp();
        const bucket = this.members.get(id);
        if (!bucket) {
            return NOTHING;
        }
        const list = this.lists.get(id) ?? [...bucket.values()];
        this.lists.set(id, list);
        return list;
    }
}

/** Nothing is done until it is first read; from then on only the changed members are looked at. */
export function indexCollection<Value>(store: Store, key: string, getID: GetID<Value>): KorundIndex<Value> {
    let changed: Set<string> | undefined;
    const buckets = new Buckets(key, getID, () => {
        if (!changed) {
            changed = new Set(store.reads.getMemberKeys(key));
            store.reads.listen(key, (member) => {
                changed?.add(member);
                buckets.noteChange();
            });
        }
        for (const member of changed) {
            changed.delete(member);
            buckets.place(member, store.reads.peek(member) as Value | undefined);
        }
    });
    return {get: buckets.get};
}

/** The same for the entries of one large record. */
export function indexFields<Value>(store: Store, key: string, getID: GetID<Value>): KorundIndex<Value> {
    type Fields = Readonly<Record<string, Value | undefined>>;
    const empty: Fields = {};
    let placed: Fields | undefined;
    const buckets = new Buckets(key, getID, () => {
        if (!placed) {
            store.reads.listen(key, () => buckets.noteChange());
        }
        const before = placed ?? empty;
        placed = (store.reads.peek(key) as Fields | undefined) ?? empty;
        if (placed === before) {
            return;
        }
        for (const field in before) {
            if (placed[field] === undefined) {
                buckets.place(field, undefined);
            }
        }
        for (const field in placed) {
            if (placed[field] !== before[field]) {
                buckets.place(field, placed[field]);
            }
        }
    });
    return {get: buckets.get};
}
