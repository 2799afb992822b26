import {checkNotDrawing} from './drawing';
import {createPacer, MANY_RECORDS} from './nextTask';
import type {Store} from './store';
import {Computed, type Observer, Source, settle, tellSoon} from './tracking';

/** By ID, what the entries that changed are now; `undefined` for one that is gone. */
export type EntryChanges<Value> = ReadonlyMap<string, Value | undefined>;

type Subscriber<Value> = {readonly listener: (changes: EntryChanges<Value>) => void; untold: Map<string, Value | undefined>; isNew: boolean};

/** What observes a member for as long as its collection is followed. The member itself tells that it may have changed. */
const FOLLOWER: Observer = {invalidate() {}};

/** What the members of one collection share. */
type Host<Value> = {readonly compute: (id: string) => Value | undefined; readonly outdate: (id: string) => void};

/** One member's computation. There are several for each report, so it has no function and no observer of its own. */
class Member<Value> extends Computed<Value | undefined> {
    constructor(
        private readonly id: string,
        private readonly host: Host<Value>,
        neighbour: Member<Value> | undefined,
    ) {
        super(neighbour);
    }

    protected override compute(): Value | undefined {
        return this.host.compute(this.id);
    }

    override invalidate(): void {
        if (!this.isSuspect) {
            super.invalidate();
            this.host.outdate(this.id);
        }
    }
}

/** One tracked computation for each member of a collection. An entry is computed when somebody asks, and again only when what it read has changed. */
export class ComputedEntries<Value> {
    private readonly members = new Map<string, Member<Value>>();
    /** The one that was made last. Most members have the same result, and each takes over its neighbour's. */
    private lastMember: Member<Value> | undefined;
    private isListening = false;

    /** Set once somebody has asked for all entries: those that have to be looked at again. */
    private outdated: Set<string> | undefined;
    private readonly values = new Map<string, Value>();
    private record: Readonly<Record<string, Value>> | undefined;
    private readonly whole = new Source(() => this.readAll());
    private readonly subscribers = new Set<Subscriber<Value>>();
    private isTelling = false;
    private readonly host: Host<Value> = {compute: (id) => this.computeEntry(id), outdate: (id) => this.outdate(id)};

    constructor(
        private readonly store: Store,
        private readonly key: string,
        private readonly compute: (member: unknown, id: string) => Value | undefined,
    ) {}

    /** One entry. No other is computed for it. */
    get(id: string | undefined): Value | undefined {
        checkNotDrawing(this.key);
        if (!id) {
            return undefined;
        }
        const member = this.findMember(id);
        if (member && !member.isRunning) {
            return member.get();
        }
        // There is no such member yet, or records name each other in a circle.
        this.store.reads.getMember(this.key, id);
        return undefined;
    }

    /** All entries that have a value, by ID; the same object while none has changed. Computes every one that is due, at once. */
    getAll(): Readonly<Record<string, Value>> {
        checkNotDrawing(this.key);
        this.whole.track();
        return this.readAll();
    }

    /**
     * Tells which entries have changed, the first time all that have a value. Long work is done in slices between which the app can draw,
     * and told when it is complete. Returns what ends it.
     */
    subscribe(listener: (changes: EntryChanges<Value>) => void): () => void {
        const subscriber = {listener, untold: new Map<string, Value | undefined>(this.values), isNew: true};
        this.subscribers.add(subscriber);
        tellSoon(this.tell);
        return () => void this.subscribers.delete(subscriber);
    }

    private outdate(id: string): void {
        if (this.outdated && !this.outdated.has(id)) {
            // Whoever reads all entries leaves none of them here. So while there are some, everybody knows, and thousands may change at once.
            if (this.outdated.size === 0) {
                this.whole.invalidate();
            }
            this.outdated.add(id);
            if (this.subscribers.size > 0) {
                tellSoon(this.tell);
            }
        }
    }

    private listen(): void {
        if (this.isListening) {
            return;
        }
        this.isListening = true;
        this.store.reads.listen(this.key, (memberKey, hasValue) => {
            const id = memberKey.slice(this.key.length);
            const member = hasValue ? undefined : this.members.get(id);
            if (member) {
                member.unobserve('', FOLLOWER);
                this.members.delete(id);
            }
            this.outdate(id);
        });
    }

    private findMember(id: string): Member<Value> | undefined {
        let member = this.members.get(id);
        if (!member && this.store.reads.peek(this.key + id) !== undefined) {
            this.listen();
            member = new Member(id, this.host, this.lastMember);
            this.lastMember = member;
            this.members.set(id, member);
        }
        return member;
    }

    private computeEntry(id: string): Value | undefined {
        const member = this.store.reads.getMember(this.key, id);
        try {
            return member === undefined ? undefined : this.compute(member, id);
        } catch (error) {
            // One odd record must not take a whole list away.
            this.store.log('[Korund] Computing an entry failed', {key: this.key + id, error: String(error)});
            return undefined;
        }
    }

    private getOutdated(): Set<string> {
        this.listen();
        this.outdated ??= new Set(this.store.reads.getMemberKeys(this.key).map((memberKey) => memberKey.slice(this.key.length)));
        return this.outdated;
    }

    private refresh(id: string): void {
        this.outdated?.delete(id);
        const member = this.findMember(id);
        const outcome = member?.getStamp();
        member?.observe('', FOLLOWER);
        const value = outcome && 'value' in outcome ? outcome.value : undefined;
        if (value === this.values.get(id)) {
            return;
        }
        this.record = undefined;
        if (value === undefined) {
            this.values.delete(id);
        } else {
            this.values.set(id, value);
        }
        for (const {untold} of this.subscribers) {
            untold.set(id, value);
        }
    }

    private readAll(): Readonly<Record<string, Value>> {
        settle();
        for (const id of this.getOutdated()) {
            this.refresh(id);
        }
        if (!this.record) {
            // Large objects grow much faster without a prototype.
            const record: Record<string, Value> = Object.create(null);
            for (const [id, value] of this.values) {
                record[id] = value;
            }
            this.record = Object.setPrototypeOf(record, Object.prototype) as Record<string, Value>;
        }
        return this.record;
    }

    private readonly tell = async (): Promise<void> => {
        if (this.isTelling || this.subscribers.size === 0) {
            return;
        }
        this.isTelling = true;
        const pacer = createPacer();
        if (this.getOutdated().size > MANY_RECORDS) {
            await pacer.pause();
        }
        for (const id of this.getOutdated()) {
            this.refresh(id);
            if (pacer.isDue()) {
                await pacer.pause();
            }
        }
        this.isTelling = false;
        for (const subscriber of this.subscribers) {
            const {untold, isNew} = subscriber;
            if (untold.size > 0 || isNew) {
                subscriber.untold = new Map();
                subscriber.isNew = false;
                try {
                    subscriber.listener(untold);
                } catch (error) {
                    console.error(`Korund: a subscriber to the entries of "${this.key}" failed.`, error);
                }
            }
        }
    };
}
