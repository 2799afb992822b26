import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund/types';
import type {ReportAction} from '@/types';
import type {Changes} from '../updates/Changes';
import {isActionFor} from './access';
import {listPeopleOf, listReadersIn} from './audiences';
import {COLLECTIONS_OF_REPORT, idAfter, type RecordStore} from './RecordStore';
import {canEndReading, listReadersBelow} from './reports/endReading';
import {describePeople, describePolicy, describeRecords, describeReport, describeTransactions} from './views';
import {describeFaces} from './workspaces/faces';

const {COLLECTION} = KORUNDKEYS;

/** More than these are looked up together. */
const FEW_PEOPLE = 50;

/**
 * What people are told when somebody changes a shared record. Whoever may see it no longer loses it. A change can bring people in and turn others out,
 * so who had the record is noted before it.
 */
export class News {
    constructor(
        private readonly store: RecordStore,
        private readonly changes: Changes,
        /** Who makes the change. */
        private readonly accountID: number,
    ) {}

    /** Gives what tells everybody, once the record has changed. */
    prepareChange(key: string, former: unknown, change: unknown): () => void {
        const membersBefore = new Set(listPeopleOf(this.store, key));
        const readersBefore = listReadersIn(this.store, key);
        const adminsBefore = this.listAdminsOf(key);
        const strangers = this.listStrangers(key, membersBefore, change);
        this.noteReaders(key, change);
        return () => {
            const members = listPeopleOf(this.store, key);
            for (const accountID of members) {
                if (membersBefore.has(accountID) || accountID === this.accountID) {
                    // Who has just come into a report by an act of their own may not have it on their device yet. A part of it would lead nowhere.
                    const isNewReader = !!former && !membersBefore.has(accountID) && key.startsWith(COLLECTION.REPORT);
                    const value = isNewReader ? this.store.getFor(accountID, key as KorundKey<unknown>) : change;
                    this.changes.tell(accountID, {korundMethod: 'merge', key, value});
                } else {
                    this.tellNewMember(accountID, key);
                }
            }
            for (const [accountID, newcomers] of strangers) {
                if (newcomers.length > 0 && members.includes(accountID)) {
                    this.changes.tell(accountID, describePeople(this.store, newcomers));
                }
            }
            this.takeBack(
                key,
                [...membersBefore].filter((accountID) => !members.includes(accountID)),
            );
            this.handOver(readersBefore, listReadersIn(this.store, key), membersBefore);
            this.showToChangedAdmins(key, adminsBefore, membersBefore);
            this.noteFormerAdmins(key, adminsBefore);
        };
    }

    /** Gives what tells everybody, once the record is gone. */
    prepareRemoval(key: string): () => void {
        const members = listPeopleOf(this.store, key);
        const originalID = this.findOriginalID(key);
        const admins = this.listAdminsOf(key);
        return () => {
            this.noteFormerAdmins(key, admins);
            for (const accountID of members) {
                this.changes.tell(accountID, {korundMethod: 'set', key, value: null});
                this.takeOriginalFrom(accountID, originalID);
            }
        };
    }

    tellOfAction(reportID: string, action: ReportAction, value: unknown, shouldNotify: boolean): void {
        const update: KorundUpdate = {korundMethod: 'merge', key: memberKey(COLLECTION.REPORT_ACTIONS, reportID), value: {[action.reportActionID]: value}};
        for (const accountID of this.store.listReportListeners(reportID)) {
            if (isActionFor(accountID, action)) {
                this.changes.tell(accountID, shouldNotify && accountID !== action.actorAccountID ? {...update, shouldNotify} : update);
            }
        }
    }

    /** The record of a workspace holds more for its admins. */
    private showToChangedAdmins(key: string, before: readonly number[], membersBefore: ReadonlySet<number>): void {
        const admins = this.listAdminsOf(key);
        const arrived = admins.filter((accountID) => membersBefore.has(accountID) && !before.includes(accountID));
        const gone = before.filter((accountID) => !admins.includes(accountID) && listPeopleOf(this.store, key).includes(accountID));
        for (const accountID of [...arrived, ...gone]) {
            const [whole] = describePolicy(this.store, accountID, idAfter(key, COLLECTION.POLICY) ?? '');
            if (whole) {
                this.changes.tell(accountID, {...whole, korundMethod: gone.includes(accountID) ? 'set' : 'merge'});
            }
        }
    }

    /** Somebody who joins a report or workspace knows nothing of it yet. */
    private tellNewMember(accountID: number, key: string): void {
        const reportID = idAfter(key, COLLECTION.REPORT);
        const policyID = idAfter(key, COLLECTION.POLICY);
        const transactionID = idAfter(key, COLLECTION.TRANSACTION);
        if (reportID) {
            // Whoever has looked for it before still has the mark that it isn't there.
            const found = mergeUpdate(memberKey(COLLECTION.REPORT, reportID), {errorFields: null});
            this.changes.tell(accountID, found, ...describeReport(this.store, accountID, reportID));
        } else if (transactionID) {
            this.changes.tell(accountID, ...describeTransactions(this.store, accountID, [transactionID]));
        } else if (policyID) {
            this.changes.tell(
                accountID,
                ...describePolicy(this.store, accountID, policyID),
                describePeople(this.store, this.store.listPolicyMembers(policyID)),
            );
        } else {
            this.changes.tell(accountID, {korundMethod: 'merge', key, value: this.store.get(key as KorundKey<unknown>)});
        }
    }

    /** A role in a workspace or domain brings records with it, and takes them along. Who has just come in was given theirs with the place itself. */
    private handOver(before: Map<string, number[]>, after: Map<string, number[]>, membersBefore: ReadonlySet<number>): void {
        for (const [key, readers] of after) {
            for (const accountID of readers.filter((reader) => membersBefore.has(reader) && !before.get(key)?.includes(reader))) {
                this.changes.tell(accountID, ...describeRecords(this.store, [key]));
            }
        }
        for (const [key, readers] of before) {
            for (const accountID of readers.filter((reader) => !after.get(key)?.includes(reader))) {
                this.changes.tell(accountID, {korundMethod: 'set', key, value: null});
            }
        }
    }

    private noteReaders(key: string, change: unknown): void {
        const report = this.store.getReport(idAfter(key, COLLECTION.REPORT) ?? '');
        if (report && canEndReading(report, Object(change))) {
            this.changes.noteReaders(listReadersBelow(this.store, report.reportID));
        }
    }

    private listAdminsOf(key: string): number[] {
        const policyID = idAfter(key, COLLECTION.POLICY);
        return policyID ? this.store.listPolicyAdmins(policyID) : [];
    }

    private noteFormerAdmins(key: string, before: readonly number[]): void {
        const admins = before.length > 0 ? this.listAdminsOf(key) : [];
        for (const accountID of before.filter((adminID) => !admins.includes(adminID))) {
            this.changes.noteFormerAdmin(accountID, idAfter(key, COLLECTION.POLICY) ?? '');
        }
    }

    /** Nothing would tell them of these any more. */
    private takeExpensesFrom(accountID: number, reportID: string): void {
        for (const transactionID of this.store.listTransactionsOfReport(reportID)) {
            if (this.store.getTransactionOwner(transactionID) !== accountID && !this.seesWithParts(accountID, transactionID)) {
                const keys = [COLLECTION.TRANSACTION, COLLECTION.TRANSACTION_VIOLATIONS].map((collection) => memberKey<unknown>(collection, transactionID));
                this.changes.tell(accountID, ...keys.map((key) => setUpdate(key, null)));
                this.takeOriginalFrom(accountID, this.findOriginalID(memberKey(COLLECTION.TRANSACTION, transactionID)));
            }
        }
    }

    private findOriginalID(key: string): string | undefined {
        const transactionID = idAfter(key, COLLECTION.TRANSACTION);
        return (transactionID && this.store.getTransaction(transactionID)?.comment?.originalTransactionID) || undefined;
    }

    /** Whoever has a bill or a split expense only for the sake of its parts loses it with the last of them. */
    private takeOriginalFrom(accountID: number, originalID: string | undefined): void {
        if (originalID && !this.seesWithParts(accountID, originalID)) {
            this.changes.tell(accountID, setUpdate(memberKey(COLLECTION.TRANSACTION, originalID), null));
        }
    }

    private seesWithParts(accountID: number, originalID: string): boolean {
        const transactionIDs = [originalID, ...this.store.listPartsOf(originalID).map(({transactionID}) => transactionID)];
        return transactionIDs.some((transactionID) => listPeopleOf(this.store, memberKey(COLLECTION.TRANSACTION, transactionID)).includes(accountID));
    }

    /** Who is in a report, or lets others into it, with those of the newcomers whom they don't know yet. */
    private listStrangers(key: string, before: ReadonlySet<number>, change: unknown): Array<readonly [accountID: number, newcomers: number[]]> {
        const named = key.startsWith(COLLECTION.REPORT) && typeof change === 'object' && change && 'participants' in change ? change.participants : undefined;
        const newcomers = Object.keys(named ?? {})
            .map(Number)
            .filter((accountID) => !before.has(accountID));
        if (newcomers.length === 0) {
            return [];
        }
        const present = [...new Set([...before, this.accountID])];
        const strangers = newcomers.map((newcomer) => {
            // One by one is quicker for a few.
            const friends = present.length > FEW_PEOPLE ? new Set(this.store.listAcquaintances(newcomer)) : undefined;
            return {newcomer, isKnownTo: (accountID: number) => friends?.has(accountID) ?? this.store.isAcquaintance(accountID, newcomer)};
        });
        return present.map((accountID) => [accountID, strangers.filter(({isKnownTo}) => !isKnownTo(accountID)).map(({newcomer}) => newcomer)]);
    }

    /** These people have a record no longer, nor what came with it. */
    takeBack(key: string, accountIDs: readonly number[]): void {
        for (const accountID of accountIDs) {
            this.changes.tell(accountID, {korundMethod: 'set', key, value: null});
            this.takeOriginalFrom(accountID, this.findOriginalID(key));
            const policyID = idAfter(key, COLLECTION.POLICY);
            if (policyID) {
                // From now on they know it only by their reports.
                const stillSeen = this.store.listReportsFor(accountID).filter((report) => report.policyID === policyID);
                this.changes.tell(accountID, ...describeFaces(this.store, accountID, stillSeen));
            }
            const reportID = idAfter(key, COLLECTION.REPORT);
            if (reportID) {
                // Such as the mark of an archived chat, which may be open again when they come back.
                const besides = COLLECTIONS_OF_REPORT.slice(1).map((collection) => memberKey<unknown>(collection, reportID));
                const keys = [memberKey<unknown>(COLLECTION.REPORT_ACTIONS, reportID), ...besides.filter((one) => this.store.get(one))];
                this.changes.tell(accountID, ...keys.map((one) => setUpdate(one, null)));
                this.takeExpensesFrom(accountID, reportID);
            }
        }
    }
}
