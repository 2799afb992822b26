import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundKey, KorundUpdate} from '@/korund/types';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

/** An entry about a report's actions can ask the app to notify its reader of them. */
export type NotifyingUpdate = KorundUpdate & {shouldNotify?: boolean};

/** What one command changes, person by person. Numbered and told when the command is through. */
export class Changes {
    private readonly byAccount = new Map<number, NotifyingUpdate[]>();
    /** Who has managed a workspace until now, with the IDs of these. Some may have got the role back by the end of the command. */
    readonly formerAdmins = new Map<number, Set<string>>();
    /** Whose name is another one now. */
    readonly renamedPeople = new Set<number>();
    /** Reports whose expenses or state are others now. */
    readonly changedReports = new Set<string>();
    /** By report, who had a reason to read it before something changed that it hangs on. */
    readonly readers = new Map<string, number[]>();
    /** Workspaces with their categories and tags as they were before the first change. */
    private readonly former = new Map<string, {value: unknown}>();
    /** Who has changed a workspace, by its ID. */
    private readonly workspaces = new Map<string, number>();

    tell(accountID: number, ...updates: NotifyingUpdate[]): void {
        const earlier = this.byAccount.get(accountID);
        if (earlier) {
            earlier.push(...updates);
        } else {
            this.byAccount.set(accountID, [...updates]);
        }
    }

    noteFormerAdmin(accountID: number, policyID: string): void {
        this.formerAdmins.set(accountID, new Set(this.formerAdmins.get(accountID)).add(policyID));
    }

    /** What was noted first counts, as it was so before the command. */
    noteReaders(readers: ReadonlyMap<string, number[]>): void {
        for (const [reportID, accountIDs] of readers) {
            this.readers.set(reportID, this.readers.get(reportID) ?? accountIDs);
        }
    }

    /** Is told of each record before it changes, and keeps those that have a history. */
    keepFormer(key: string, value: unknown, actorID: number): void {
        const collection = [POLICY, POLICY_CATEGORIES, POLICY_TAGS].find((prefix) => key.startsWith(prefix));
        if (collection && !this.former.has(key)) {
            this.former.set(key, {value});
            const policyID = key.slice(collection.length);
            this.workspaces.set(policyID, this.workspaces.get(policyID) || actorID);
        }
    }

    /** Nothing for a record that has not changed. */
    getFormer<Value>(key: KorundKey<Value>): {value: Value | undefined} | undefined {
        // It was kept under the same key.
        return this.former.get(key) as {value: Value | undefined} | undefined;
    }

    listChangedWorkspaces(): ReadonlyMap<string, number> {
        return this.workspaces;
    }

    entries(): IterableIterator<[number, NotifyingUpdate[]]> {
        return this.byAccount.entries();
    }
}
