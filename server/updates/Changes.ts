import type {KorundUpdate} from '@/korund/types';

/** An entry about a report's actions can ask the app to notify its reader of them. */
export type NotifyingUpdate = KorundUpdate & {shouldNotify?: boolean};

/** What one command changes, person by person. Numbered and told when the command is through. */
export class Changes {
    private readonly byAccount = new Map<number, NotifyingUpdate[]>();

    tell(accountID: number, ...updates: NotifyingUpdate[]): void {
        const earlier = this.byAccount.get(accountID);
        if (earlier) {
            earlier.push(...updates);
        } else {
            this.byAccount.set(accountID, [...updates]);
        }
    }

    entries(): IterableIterator<[number, NotifyingUpdate[]]> {
        return this.byAccount.entries();
    }
}
