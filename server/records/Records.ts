import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeValues} from '@/korund/merge';
import {type KorundKey, type KorundUpdate, type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund/types';
import type {PersonalDetails, Policy, Report, ReportAction, Transaction} from '@/types';
import {Refusal} from '../commands/Refusal';
import type {Changes} from '../updates/Changes';
import type {SavedAction} from './ActionStore';
import {canReadReport, canWriteInReport, isActionFor, isPolicyAdmin} from './access';
import {listReadersIn} from './audiences';
import {buildCreatedAction} from './builders';
import {keepMentions} from './chats/mentions';
import {News} from './News';
import {idAfter, type RecordStore} from './RecordStore';
import {describeReport} from './views';
import {describeFaces} from './workspaces/faces';

const {COLLECTION} = KORUNDKEYS;

/**
 * The records as one person reads and changes them while a command runs. Reading checks their rights.
 * Every change is saved and told to everybody whom the record concerns.
 */
export class Records {
    private readonly news: News;

    constructor(
        readonly store: RecordStore,
        private readonly changes: Changes,
        readonly accountID: number,
        /** Who acts in this person's name, when it is not they themselves. */
        private readonly delegateID?: number,
    ) {
        this.news = new News(store, changes, accountID);
    }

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

    /** Nothing for an expense that has gone, or that this person may not see. */
    findTransaction(transactionID: string): Transaction | undefined {
        const transaction = this.store.getTransaction(transactionID);
        const isOwn = this.store.getTransactionOwner(transactionID) === this.accountID;
        return isOwn || (transaction?.reportID && canReadReport(this.store, this.accountID, transaction.reportID)) ? transaction : undefined;
    }

    transaction(transactionID: string): Transaction {
        const transaction = this.findTransaction(transactionID);
        if (!transaction) {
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
        const former = this.store.get(key);
        const change = this.keepMentions(sent, former, () => this.findWorkspace(key, sent));
        this.changes.keepFormer(key, former, this.accountID);
        const tell = this.news.prepareChange(key, former, change);
        // Merging a change for this key gives a value of this key.
        this.store.set(key, mergeValues(former, change) as Value);
        tell();
    }

    remove<Value>(key: KorundKey<Value>): void {
        // What goes with a workspace goes first, while it is known whose it is.
        for (const contentKey of listReadersIn(this.store, key).keys()) {
            this.remove(contentKey as KorundKey<unknown>);
        }
        const tell = this.news.prepareRemoval(key);
        this.store.set(key, undefined);
        tell();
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
        this.changes.changedReports.add(reportID);
    }

    /** People who have read somewhere without a place there may not any more, and their devices forget it. */
    endVisits(reportID: string, accountIDs: readonly number[]): void {
        this.news.takeBack(memberKey(COLLECTION.REPORT, reportID), accountIDs);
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
        this.news.tellOfAction(reportID, signed, signed, shouldNotify);
    }

    mergeAction({reportID, action}: SavedAction, sent: Partial<Record<keyof ReportAction, unknown>>): ReportAction {
        const change = this.keepMentions(sent, action, () => this.store.getReport(reportID)?.policyID);
        const next = mergeValues(action, change) as ReportAction;
        this.store.actions.set(reportID, next);
        this.news.tellOfAction(reportID, next, change, false);
        return next;
    }

    removeAction({reportID, action}: SavedAction): void {
        this.store.actions.remove(action.reportActionID);
        this.news.tellOfAction(reportID, action, null, false);
    }

    /** Tells of an action that not everybody's devices have: of a chat that hasn't been opened they know only the end. */
    repeatAction(reportID: string, action: ReportAction): void {
        this.news.tellOfAction(reportID, action, action, false);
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
