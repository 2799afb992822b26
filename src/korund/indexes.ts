/*
 * Groups values into lists by an ID that a callback reads from each value, and keeps the lists
 * current without rebuilding them all. A change listener only notes that something happened. The
 * next read, or a scheduled catch-up while somebody observes, places the changed members, drops
 * the lists of the IDs concerned and invalidates those IDs. Collections and the fields of one
 * record differ only in how they find changes and look up values; both hand these two steps to the
 * same buckets.
 */
import {checkNotDrawing} from './drawing';
import type {Store} from './store';
import {Source, settleSoon} from './tracking';

export type KorundIndex<Value> = {
    /** The same list as long as none of its members has changed. */
    get: (id: string | undefined) => readonly Value[];
};

type GetID<Value> = (value: Value) => string | undefined;

/**
 * Shared, so that IDs without members get the same list each time.
 */
const NOTHING: readonly never[] = Object.freeze([]);

/** Most IDs are named by one member, and a set for each would be most of the memory. */
type Members = string | Set<string>;

function listMembers(members: Members | undefined): Iterable<string> {
    return typeof members === 'string' ? [members] : (members ?? NOTHING);
}

/** Members by an ID that they name. `catchUp` places those that have changed since it was last called. */
class Buckets<Value> {
    /**
     * Remembers where each member was placed, because its former value can no longer be asked once
     * it has changed.
     */
    private readonly idsOfMembers = new Map<string, string>();
    private readonly members = new Map<string, Members>();
    private readonly lists = new Map<string, readonly Value[]>();
    private readonly source = new Source(
        (id) => this.read(id),
        (id) => listMembers(this.members.get(id)),
    );

    constructor(
        private readonly key: string,
        private readonly getID: GetID<Value>,
        private readonly getValue: (member: string) => unknown,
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
        // Unobserved, the change simply waits for the next read, which catches up by itself.
        if (this.source.isObserved) {
            settleSoon(this.catchUp);
        }
    }

    /** Called after each change of the member. */
    place(member: string): void {
        const value = this.getValue(member) as Value | null | undefined;
        const oldID = this.idsOfMembers.get(member);
        const id = value === undefined || value === null ? undefined : this.getID(value);
        // A member that moves from "a" to "b" leaves "a" here and joins "b" below, which outdates
        // both lists. With an unchanged ID it is still added again, since the cached list holds
        // its former value.
        if (oldID && oldID !== id) {
            this.idsOfMembers.delete(member);
            this.remove(oldID, member);
        }
        if (id) {
            this.idsOfMembers.set(member, id);
            this.add(id, member);
        }
    }

    private add(id: string, member: string): void {
        const members = this.members.get(id);
        if (members instanceof Set) {
            members.add(member);
        } else if (members !== member) {
            // The first member "m1" is stored as a plain string; "m2" turns it into a set of both.
            this.members.set(id, members === undefined ? member : new Set([members, member]));
        }
        this.outdate(id);
    }

    private remove(id: string, member: string): void {
        const members = this.members.get(id);
        // The bucket goes with its last member, so that a read finds nothing there and returns the
        // shared empty list.
        if (members === member || (members instanceof Set && members.delete(member) && members.size === 0)) {
            this.members.delete(id);
        }
        this.outdate(id);
    }

    private outdate(id: string): void {
        this.lists.delete(id);
        this.source.invalidate(id);
    }

    private read(id: string): readonly Value[] {
        // Has to come before the lookup: placing members can change the bucket and drop its cached
        // list.
        this.catchUp();
        const members = this.members.get(id);
        if (members === undefined) {
            return NOTHING;
        }
        // Each of them has a value, or it would not be there.
        const list = this.lists.get(id) ?? Array.from(listMembers(members), (member) => this.getValue(member) as Value);
        this.lists.set(id, list);
        return list;
    }
}

/** Nothing is done until it is first read; from then on only the changed members are looked at. */
export function indexCollection<Value>(store: Store, key: string, getID: GetID<Value>): KorundIndex<Value> {
    let changed: Set<string> | undefined;
    const buckets = new Buckets(
        key,
        getID,
        (member) => store.reads.peek(member),
        () => {
            if (!changed) {
                // The first catch-up takes every member as changed, so building the index and
                // updating it are the same work.
                changed = new Set(store.reads.getMemberKeys(key));
                store.reads.listen(key, (member) => {
                    changed?.add(member);
                    buckets.noteChange();
                });
            }
            for (const member of changed) {
                // Removing the current item while looping over a Set is allowed, and a member
                // added meanwhile is still visited.
                changed.delete(member);
                buckets.place(member);
            }
        },
    );
    return {get: buckets.get};
}

/** An index over the entries of one large record. */
export function indexFields<Value>(store: Store, key: string, getID: GetID<Value>): KorundIndex<Value> {
    type Fields = Readonly<Record<string, Value | undefined>>;
    const empty: Fields = {};
    let placed: Fields | undefined;
    const buckets = new Buckets(
        key,
        getID,
        (field) => placed?.[field],
        () => {
            if (!placed) {
                store.reads.listen(key, () => buckets.noteChange());
            }
            const before = placed ?? empty;
            // Assigned before anything is placed, because the buckets look values up in it. It
            // falls back to an empty record, so the listener above is registered only once.
            placed = (store.reads.peek(key) as Fields | undefined) ?? empty;
            if (placed === before) {
                return;
            }
            // From {a: x, b: y} to {a: x, c: z}, this loop places b, which is gone, and the next
            // one places c. Field a holds the same value and is left alone.
            for (const field in before) {
                if (placed[field] === undefined) {
                    buckets.place(field);
                }
            }
            for (const field in placed) {
                if (placed[field] !== before[field]) {
                    buckets.place(field);
                }
            }
        },
    );
    return {get: buckets.get};
}
