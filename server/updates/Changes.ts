import type {KorundUpdate} from '@/korund/types';

/** An entry about a report's actions can ask the app to notify its reader of them. */
export type NotifyingUpdate = KorundUpdate & {shouldNotify?: boolean};

/** What one command changes, person by person. Numbered and told when the command is through. */
export class Changes {
    private readonly byAccount = new Map<number, NotifyingUpdate[]>();
    /** Who has managed a workspace until now, with the IDs of these. Some may have got the role back by the end of the command. */
    readonly formerAdmins = new Map<number, Set<string>>();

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

    entries(): IterableIterator<[number, NotifyingUpdate[]]> {
        return this.byAccount.entries();
    }
}
