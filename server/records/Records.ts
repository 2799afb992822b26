import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeValues} from '@/korund/merge';
import {type KorundKey, type KorundUpdate, type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund/types';
import type {PersonalDetails, Policy, Report, ReportAction, Transaction} from '@/types';
import {Refusal} from '../commands/Refusal';
import type {Changes, NotifyingUpdate} from '../updates/Changes';
import type {SavedAction} from './ActionStore';
import {canReadReport, canWriteInReport, isActionFor, isPolicyAdmin} from './access';
import {listPeopleOf, listReadersIn} from './audiences';
import {buildCreatedAction} from './builders';
import {keepMentions} from './chats/mentions';
import {hideLogins} from './people/hideLogins';
import {COLLECTIONS_OF_REPORT, idAfter, type RecordStore} from './RecordStore';
import {canEndReading, listReadersBelow} from './reports/endReading';
import {describePeople, describePolicy, describeRecords, describeReport, describeTransactions} from './views';
import {describeFaces} from './workspaces/faces';
import {showPolicyTo} from './workspaces/memberView';

const {COLLECTION} = KORUNDKEYS;

/** More than these are looked up together. */
const FEW_PEOPLE = 50;

/**
 * The records as one person reads and changes them while a command runs. Reading checks their rights.
 * Every change is saved and told to everybody whom the record concerns.
 */
export class Records {
    constructor(
        readonly store: RecordStore,
        private readonly changes: Changes,
        readonly accountID: number,
        /** Who acts in this person's name, when it is not they themselves. */
        private readonly delegateID?: number,
    ) {}

    // Reading, with the right to see it

    canRead(reportID: string): boolean {
        return canReadReport(this.store, this.accountID, reportID);
    }

    report(reportID: string): Report {
        const report = this.store.getFor(this.accountID, memberKey(COLLECTION.REPORT, reportID));
        if (!report || !this.canRead(reportID)) {
            throw Refusal.notFound('report', reportID);
        }
        return report;
    }

    reportToWriteIn(reportID: string): Report {
        const report = this.report(reportID);
        if (!canWriteInReport(this.store, this.accountID, report)) {
            throw Refusal.notAllowed(`You may read report "${reportID}" but not write in it.`);
        }
        return report;
    }

    reportToManage(reportID: string): Report {
        const report = this.report(reportID);
        if (report.participants?.[this.accountID]?.role !== CONST.REPORT.ROLE.ADMIN && !this.isAdminOf(report.policyID)) {
            throw Refusal.notAllowed(`Only an admin of report "${reportID}" may do that.`);
        }
        return report;
    }

    /** Whether this person may act as an admin of a workspace. */
    isAdminOf(policyID: string | undefined): boolean {
        return isPolicyAdmin(this.store, this.accountID, policyID);
    }

    action(actionID: string): SavedAction {
        const saved = this.store.actions.get(actionID);
        if (!saved || !isActionFor(this.accountID, saved.action) || !canReadReport(this.store, this.accountID, saved.reportID)) {
            throw Refusal.notFound('message', actionID);
        }
        return saved;
    }

    ownAction(actionID: string): SavedAction {
        const saved = this.action(actionID);
        if (saved.action.actorAccountID !== this.accountID) {
            throw Refusal.notAllowed(`Message "${actionID}" was written by somebody else.`);
        }
        return saved;
    }

    transaction(transactionID: string): Transaction {
        const transaction = this.store.getTransaction(transactionID);
        const isOwn = this.store.getTransactionOwner(transactionID) === this.accountID;
        if (!transaction || !(isOwn || (transaction.reportID && canReadReport(this.store, this.accountID, transaction.reportID)))) {
            throw Refusal.notFound('expense', transactionID);
        }
        return transaction;
    }

    policy(policyID: string): Policy {
        const policy = this.store.getPolicy(policyID);
        if (!policy || !this.store.getPolicyRole(policyID, this.accountID)) {
            throw Refusal.notFound('workspace', policyID);
        }
        return policy;
    }

    policyToManage(policyID: string): Policy {
        const policy = this.policy(policyID);
        if (!this.isAdminOf(policyID)) {
            throw Refusal.notAllowed(`Only an admin of workspace "${policyID}" may do that.`);
        }
        return policy;
    }

    /** The same records, changed by somebody else. */
    as(accountID: number): Records {
        return new Records(this.store, this.changes, accountID);
    }

    accountIDOf(login: string): number {
        return this.store.accounts.ensure(login).accountID;
    }

    // Changing, for everybody whom it concerns

    /** Lays a change over a shared record, or makes the record. */
    merge<Value>(key: KorundKey<Value>, sent: MergeInput<Value>): void {
        requireRealID(key.slice(key.lastIndexOf('_') + 1));
        const membersBefore = new Set(listPeopleOf(this.store, key));
        const readersBefore = listReadersIn(this.store, key);
        const adminsBefore = this.listAdminsOf(key);
        const former = this.store.get(key);
        const change = this.keepMentions(sent, former, () => this.findWorkspace(key, sent));
        const strangers = this.listStrangers(key, membersBefore, change);
        this.changes.keepFormer(key, former, this.accountID);
        this.noteReaders(key, change);
        // Merging a change for this key gives a value of this key.
        this.store.set(key, mergeValues(former, change) as Value);
        const members = listPeopleOf(this.store, key);
        const showTo = this.createView(key);
        for (const accountID of members) {
            if (membersBefore.has(accountID) || accountID === this.accountID) {
                // Who has just come into a report by an act of their own may not have it on their device yet. A part of it would lead nowhere.
                const isNewReader = !!former && !membersBefore.has(accountID) && key.startsWith(COLLECTION.REPORT);
                showTo(accountID, {korundMethod: 'merge', key, value: isNewReader ? this.store.getFor(accountID, key) : change});
            } else {
                this.tellNewMember(accountID, key);
            }
        }
        for (const [accountID, newcomers] of strangers) {
            if (newcomers.length > 0 && members.includes(accountID)) {
                showTo(accountID, describePeople(this.store, newcomers));
            }
        }
        this.tellFormerMembers(key, membersBefore, members);
        this.handOver(readersBefore, listReadersIn(this.store, key), membersBefore);
        this.showToChangedAdmins(key, adminsBefore, membersBefore);
        this.noteFormerAdmins(key, adminsBefore);
    }

    remove<Value>(key: KorundKey<Value>): void {
        // What goes with a workspace goes first, while it is known whose it is.
        for (const contentKey of listReadersIn(this.store, key).keys()) {
            this.remove(contentKey as KorundKey<unknown>);
        }
        const members = listPeopleOf(this.store, key);
        const originalID = this.findOriginalID(key);
        const admins = this.listAdminsOf(key);
        this.store.set(key, undefined);
        this.noteFormerAdmins(key, admins);
        for (const accountID of members) {
            this.changes.tell(accountID, setUpdate(key, null));
            this.takeOriginalFrom(accountID, originalID);
        }
    }

    /** Changes what only one person has: a setting, or their own fields of a shared record, such as when they last read a chat. */
    mergeOwn<Value>(key: KorundKey<Value>, sent: MergeInput<Value>, accountID: number = this.accountID): void {
        const former = this.store.getOwn(accountID, key);
        const change = this.keepMentions(sent, former, () => this.findWorkspace(key, sent));
        this.store.setOwn(accountID, key, mergeValues(former, change) as Value);
        this.changes.tell(accountID, mergeUpdate(key, change));
    }

    /** Replaces a setting of one person. */
    setOwn<Value>(key: KorundKey<Value>, value: Value | null, accountID: number = this.accountID): void {
        this.store.setOwn(accountID, key, value ?? undefined);
        this.changes.tell(accountID, setUpdate(key, value));
    }

    /** Stores a person's own setting whose name came from the app. */
    setOwnPair(accountID: number, name: string, value: unknown): void {
        // Nobody knows the type of a value under a name from outside; the app that wrote it reads it again.
        this.setOwn(name as KorundKey<unknown>, value, accountID);
    }

    /** Tells one person of something that is worked out from other data and not saved by itself. */
    tell(accountID: number, ...updates: KorundUpdate[]): void {
        this.changes.tell(accountID, ...updates);
    }

    /** The report may go on by itself once the command is through. */
    noteChangedReport(reportID: string): void {
        this.changes.changedReports.set(reportID, this.accountID);
    }

    /** People who have read somewhere without a place there may not any more, and their devices forget it. */
    endVisits(reportID: string, accountIDs: readonly number[]): void {
        this.tellFormerMembers(memberKey(COLLECTION.REPORT, reportID), new Set(accountIDs), []);
    }

    /** The one who acts is taken to have what they change, and is told only the change. An admin who acts on what a search has found has nothing of it. */
    introduce(reportID: string, newMemberIDs: readonly number[]): void {
        if (newMemberIDs.includes(this.accountID)) {
            this.changes.tell(this.accountID, ...describeReport(this.store, this.accountID, reportID));
        }
    }

    mergePerson(accountID: number, change: MergeInput<PersonalDetails>): void {
        const details = mergeValues(this.store.getDetails(accountID), change) as PersonalDetails;
        this.store.setDetails(accountID, details);
        if (['displayName', 'firstName', 'lastName', 'login'].some((field) => field in change)) {
            this.changes.renamedPeople.add(accountID);
        }
        for (const acquaintance of this.store.listAcquaintances(accountID)) {
            this.changes.tell(acquaintance, mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: change}));
        }
    }

    mergeExpense(transactionID: string, change: Partial<Record<keyof Transaction, unknown>>): void {
        // The fields are an expense's own; commands make their values.
        this.merge(memberKey(COLLECTION.TRANSACTION, transactionID), change as MergeInput<Transaction>);
    }

    /** Makes a report with its first messages. Clients choose the IDs, so one that is taken would change somebody else's report. */
    createReport(report: Report, messages: ReportAction[] = [], createdActionID?: string): void {
        const {reportID, created = '', ownerAccountID = 0} = report;
        if (this.store.getReport(reportID)) {
            throw Refusal.duplicateRecord();
        }
        const actions = [buildCreatedAction(created, ownerAccountID, createdActionID), ...this.keepMentions(messages, undefined, () => report.policyID)];
        for (const action of actions) {
            this.requireNewAction(action);
            this.store.actions.set(reportID, action);
        }
        const last = messages.at(-1);
        this.merge(memberKey(COLLECTION.REPORT, reportID), {...report, ...(last && describeLastMessage(last))});
        if (this.store.isReportMember(reportID, this.accountID)) {
            this.changes.tell(this.accountID, ...describeFaces(this.store, this.accountID, [report]));
        }
    }

    /** Adds an action to a report. New messages notify their readers. */
    addAction(reportID: string, action: ReportAction, {shouldNotify = false} = {}): void {
        this.requireNewAction(action);
        const written = this.keepMentions(action, undefined, () => this.store.getReport(reportID)?.policyID);
        const signed = this.delegateID && action.actorAccountID === this.accountID ? {...written, delegateAccountID: this.delegateID} : written;
        this.store.actions.set(reportID, signed);
        this.tellOfAction(reportID, signed, signed, shouldNotify);
    }

    mergeAction({reportID, action}: SavedAction, sent: Partial<Record<keyof ReportAction, unknown>>): ReportAction {
        const change = this.keepMentions(sent, action, () => this.store.getReport(reportID)?.policyID);
        const next = mergeValues(action, change) as ReportAction;
        this.store.actions.set(reportID, next);
        this.tellOfAction(reportID, next, change, false);
        return next;
    }

    removeAction({reportID, action}: SavedAction): void {
        this.store.actions.remove(action.reportActionID);
        this.tellOfAction(reportID, action, null, false);
    }

    private keepMentions<Value>(written: Value, former: unknown, findWorkspace: () => string | undefined): Value {
        return keepMentions({store: this.store, accountID: this.accountID, canRead: (reportID) => this.canRead(reportID)}, written, former, findWorkspace);
    }

    /** Whose rooms are meant in a record. */
    private findWorkspace(key: string, change: unknown): string | undefined {
        const transactionID = idAfter(key, COLLECTION.TRANSACTION);
        const named =
            typeof change === 'object' && change !== null && 'policyID' in change && typeof change.policyID === 'string' ? change.policyID : undefined;
        const reportID = transactionID ? this.store.getTransaction(transactionID)?.reportID : idAfter(key, COLLECTION.REPORT);
        return idAfter(key, COLLECTION.POLICY) ?? named ?? (reportID ? this.store.getReport(reportID)?.policyID : undefined);
    }

    private requireNewAction({reportActionID}: ReportAction): void {
        requireRealID(reportActionID);
        if (this.store.actions.get(reportActionID)) {
            throw Refusal.duplicateRecord();
        }
    }

    private tellOfAction(reportID: string, action: ReportAction, value: unknown, shouldNotify: boolean): void {
        const update: KorundUpdate = {korundMethod: 'merge', key: memberKey(COLLECTION.REPORT_ACTIONS, reportID), value: {[action.reportActionID]: value}};
        const showTo = this.createView(memberKey(COLLECTION.REPORT, reportID));
        for (const accountID of this.store.listReportListeners(reportID)) {
            if (isActionFor(accountID, action)) {
                const notifying: NotifyingUpdate = shouldNotify && accountID !== action.actorAccountID ? {...update, shouldNotify} : update;
                showTo(accountID, notifying);
            }
        }
    }

    /** Not everybody who is told of a record may see all of it. Gives what tells one of them. */
    private createView(key: string): (accountID: number, update: NotifyingUpdate) => void {
        const visitors = this.store.listVisitors(idAfter(key, COLLECTION.REPORT) ?? '');
        const policy = this.store.getPolicy(idAfter(key, COLLECTION.POLICY) ?? '');
        return (accountID, update) => {
            const shown = policy && isRecord(update.value) ? {...update, value: showPolicyTo(this.store, accountID, policy, update.value)} : update;
            this.changes.tell(accountID, ...(visitors.includes(accountID) ? hideLogins(this.store, accountID, [shown]) : [shown]));
        };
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

    private tellFormerMembers(key: string, before: Set<number>, after: number[]): void {
        for (const accountID of before) {
            if (!after.includes(accountID)) {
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
}

/** "0" stands for no record: all expenses without a report name it as theirs. */
function requireRealID(id: string): void {
    if (id === CONST.REPORT.UNREPORTED_REPORT_ID) {
        throw new Refusal(`No record can have the ID "${id}".`);
    }
}

/** What a chat's row shows of its last message. */
export function describeLastMessage(action: ReportAction | undefined): Pick<Report, 'lastActorAccountID' | 'lastMessageText' | 'lastVisibleActionCreated'> {
    const fragment = Array.isArray(action?.message) ? action.message[0] : action?.message;
    return {
        lastMessageText: (fragment?.text ?? '').replace(/\s+/g, ' ').trim().slice(0, CONST.REPORT.LAST_MESSAGE_TEXT_MAX_LENGTH),
        lastVisibleActionCreated: action?.created ?? '',
        lastActorAccountID: action?.actorAccountID ?? 0,
    };
}
