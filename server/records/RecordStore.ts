import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeValues} from '@/korund/merge';
import {type KorundKey, memberKey} from '@/korund/types';
import {isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import {getDefaultAvatarURL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import type {PersonalDetails, Policy, PolicyRole, Report, Transaction} from '@/types';
import type {Accounts} from '../accounts/Accounts';
import type {Database} from '../storage/Database';
import {ActionStore, type SavedAction} from './ActionStore';
import {ExpenseCache} from './ExpenseCache';
import {addFaces, type WorkspaceFace} from './workspaces/faces';

const {COLLECTION} = KORUNDKEYS;

type ValueRow = {value: string};
type KeyedRow = ValueRow & {key: string};

export type ExpensePlace = {transactionID: string; reportID: string};

/** Where the state stands in which an expense waits. */
const WAITING_FIELDS = {[CONST.TRANSACTION.STATUS.PENDING]: '$.status', [CONST.IOU.RECEIPT_STATE.SCANNING]: '$.receipt.state'} as const;

/** What belongs to one report and is kept under the report's ID. */
export const COLLECTIONS_OF_REPORT = [COLLECTION.REPORT, COLLECTION.REPORT_NAME_VALUE_PAIRS, COLLECTION.NEXT_STEP, COLLECTION.REPORT_VIOLATIONS] as const;

/** Saved records, without asking who may see them and without telling anybody. Commands change records through `Records`. */
export class RecordStore {
    readonly actions: ActionStore;
    readonly expenses: ExpenseCache;

    constructor(
        readonly database: Database,
        readonly accounts: Accounts,
    ) {
        this.actions = new ActionStore(database);
        this.expenses = new ExpenseCache(database);
    }

    get<Value>(key: KorundKey<Value>): Value | undefined {
        return parse<Value>(this.database.get<ValueRow>('SELECT value FROM records WHERE key = ?', key));
    }

    /** Many records in one question, as some people have thousands. Keys without a record are left out. */
    getAll<Value>(keys: KorundKey<Value>[]): Record<string, Value> {
        const rows = this.database.all<KeyedRow>('SELECT key, value FROM records WHERE key IN (SELECT value FROM json_each(?))', JSON.stringify(keys));
        return Object.fromEntries(rows.map(({key, value}) => [key, JSON.parse(value) as Value]));
    }

    /** `undefined` removes the record. */
    set<Value>(key: KorundKey<Value>, value: Value | undefined): void {
        if (value === undefined) {
            this.database.run('DELETE FROM records WHERE key = ?', key);
        } else {
            this.database.run('INSERT OR REPLACE INTO records (key, value) VALUES (?, ?)', key, JSON.stringify(value));
        }
        this.updateMemberships(key, value);
    }

    /** Records in which a text stands anywhere, whether shared or somebody's own. It is given in lower case. */
    listHolding(text: string): Array<{accountID: number | null; key: string; value: object}> {
        const rows = this.database.all<KeyedRow & {accountID: number | null}>(
            `SELECT NULL AS accountID, key, value FROM records WHERE instr(lower(value), ?1) > 0
            UNION ALL SELECT accountID, key, value FROM ownRecords WHERE instr(lower(value), ?1) > 0`,
            text,
        );
        // Only records hold texts of this kind.
        return rows.map((row) => ({...row, value: JSON.parse(row.value) as object}));
    }

    /** The keys that begin with a text, in their order. */
    listKeys(beginning: string): string[] {
        return this.database.all<{key: string}>("SELECT key FROM records WHERE key >= ?1 AND key < ?1 || '~'", beginning).map((row) => row.key);
    }

    /** The keys among these that have a record. */
    listExisting(keys: string[]): string[] {
        return this.database
            .all<{key: string}>('SELECT key FROM records WHERE key IN (SELECT value FROM json_each(?))', JSON.stringify(keys))
            .map((row) => row.key);
    }

    /** The key of the one record of a collection that has a field of this name, as a list of cards has one for each card. */
    findKeyOfField(collection: string, field: string): string | undefined {
        return this.database.get<{key: string}>(
            "SELECT records.key FROM records, json_each(records.value) AS field WHERE records.key >= ?1 AND records.key < ?1 || '~' AND field.key = ?2",
            collection,
            field,
        )?.key;
    }

    getOwn<Value>(accountID: number, key: KorundKey<Value>): Value | undefined {
        return parse<Value>(this.database.get<ValueRow>('SELECT value FROM ownRecords WHERE accountID = ? AND key = ?', accountID, key));
    }

    setOwn<Value>(accountID: number, key: KorundKey<Value>, value: Value | undefined): void {
        if (value === undefined) {
            this.database.run('DELETE FROM ownRecords WHERE accountID = ? AND key = ?', accountID, key);
        } else {
            this.database.run('INSERT OR REPLACE INTO ownRecords (accountID, key, value) VALUES (?, ?, ?)', accountID, key, JSON.stringify(value));
        }
    }

    /** For an account that nobody has any more. */
    forgetOwn(accountID: number): void {
        this.database.run('DELETE FROM ownRecords WHERE accountID = ?', accountID);
    }

    /** The record as one person has it: what everybody sees, with their own fields laid over it. */
    getFor<Value>(accountID: number, key: KorundKey<Value>): Value | undefined {
        const shared = this.get(key);
        const own = this.getOwn(accountID, key);
        // Merging two values of one key gives a value of that key.
        const record = own === undefined ? shared : (mergeValues(shared, own) as Value);
        // Its key says that this is a report.
        return record && key.startsWith(COLLECTION.REPORT) ? (addFaces(this, accountID, [record as unknown as Report])[0] as unknown as Value) : record;
    }

    /** All single records of one person, such as settings. Fields that lie over shared records are not among them. */
    listOwn(accountID: number): {key: string; value: unknown}[] {
        const rows = this.database.all<KeyedRow>('SELECT key, value FROM ownRecords WHERE accountID = ?', accountID);
        return rows.filter(({key}) => !key.startsWith(COLLECTION.REPORT)).map(({key, value}) => ({key, value: JSON.parse(value) as unknown}));
    }

    getReport(reportID: string): Report | undefined {
        return this.get(memberKey(COLLECTION.REPORT, reportID));
    }

    /** All reports of one person, as that person has them. */
    listReportsFor(accountID: number): Report[] {
        const rows = this.database.all<ValueRow & {own: string | null}>(
            `SELECT records.value, ownRecords.value AS own FROM reportMembers
            JOIN records ON records.key = ?1 || reportID
            LEFT JOIN ownRecords ON ownRecords.accountID = ?2 AND ownRecords.key = records.key
            WHERE reportMembers.accountID = ?2`,
            COLLECTION.REPORT,
            accountID,
        );
        const reports = rows.flatMap((row) => {
            const shared = parse<Report>(row);
            // As in `getFor`.
            return shared ? [row.own ? (mergeValues(shared, JSON.parse(row.own)) as Report) : shared] : [];
        });
        return addFaces(this, accountID, reports);
    }

    /** Rooms, chats and expense reports of a workspace, whoever may see them. */
    listReportsOfPolicy(policyID: string): Report[] {
        const rows = this.database.all<ValueRow>(
            "SELECT value FROM records WHERE key >= ?1 AND key < ?1 || '~' AND json_extract(value, '$.policyID') = ?2",
            COLLECTION.REPORT,
            policyID,
        );
        return rows.flatMap((row) => parse<Report>(row) ?? []);
    }

    /** These people's expense reports in one of these states. */
    listExpenseReportsOf(people: Iterable<number>, statuses: readonly number[]): Report[] {
        const rows = this.database.all<ValueRow>(
            `SELECT value FROM records WHERE key >= ?1 AND key < ?1 || '~' AND json_extract(value, '$.type') = '${CONST.REPORT.TYPE.EXPENSE}'
            AND json_extract(value, '$.statusNum') IN (SELECT value FROM json_each(?2)) AND json_extract(value, '$.ownerAccountID') IN (SELECT value FROM json_each(?3))`,
            COLLECTION.REPORT,
            JSON.stringify(statuses),
            JSON.stringify([...people]),
        );
        return rows.flatMap((row) => parse<Report>(row) ?? []);
    }

    /** The rooms in which a workspace gets its invoices. */
    listRoomsOfPayer(policyID: string): Report[] {
        const rows = this.database.all<ValueRow>(
            "SELECT value FROM records WHERE key >= ?1 AND key < ?1 || '~' AND json_extract(value, '$.invoiceReceiver.policyID') = ?2",
            COLLECTION.REPORT,
            policyID,
        );
        return rows.flatMap((row) => parse<Report>(row) ?? []);
    }

    /** By what people outside a workspace know it. */
    getFace(policyID: string): WorkspaceFace | undefined {
        return this.database.get(
            "SELECT json_extract(value, '$.name') AS policyName, nullif(json_extract(value, '$.avatarURL'), '') AS policyAvatar FROM records WHERE key = ?",
            memberKey(COLLECTION.POLICY, policyID),
        );
    }

    listThreadsIn(reportID: string): string[] {
        return this.database
            .all<{reportID: string}>(
                "SELECT json_extract(value, '$.reportID') AS reportID FROM records WHERE key >= ?1 AND key < ?1 || '~' AND json_extract(value, '$.parentReportID') = ?2",
                COLLECTION.REPORT,
                reportID,
            )
            .map((row) => row.reportID);
    }

    /** The IDs of all that hangs below a report, from above. One look at all reports is quicker than one for each thread. */
    listBelow(reportID: string): string[] {
        const rows = this.database.all<{id: string; parentID: string}>(
            "SELECT json_extract(value, '$.reportID') AS id, json_extract(value, '$.parentReportID') AS parentID FROM records WHERE key >= ?1 AND key < ?1 || '~' AND parentID <> ''",
            COLLECTION.REPORT,
        );
        const children = Map.groupBy(rows, ({parentID}) => parentID);
        const found = new Set([reportID]);
        for (const placeID of found) {
            for (const {id} of children.get(placeID) ?? []) {
                found.add(id);
            }
        }
        return [...found].slice(1);
    }

    getPolicy(policyID: string): Policy | undefined {
        return this.get(memberKey(COLLECTION.POLICY, policyID));
    }

    /** Workspaces have an account too, under whose number their cards lie. */
    findPolicyOfAccount(accountID: number): string | undefined {
        return this.database.get<{policyID: string}>(
            "SELECT json_extract(value, '$.id') AS policyID FROM records WHERE key >= ?1 AND key < ?1 || '~' AND json_extract(value, '$.workspaceAccountID') = ?2",
            COLLECTION.POLICY,
            accountID,
        )?.policyID;
    }

    getTransaction(transactionID: string): Transaction | undefined {
        return this.get(memberKey(COLLECTION.TRANSACTION, transactionID));
    }

    /** Expenses that wait for something outside: their receipt is being read, or their bank is still to book them. */
    listTransactionsIn(state: keyof typeof WAITING_FIELDS): Transaction[] {
        const rows = this.database.all<ValueRow>(
            "SELECT value FROM records WHERE key >= ?1 AND key < ?1 || '~' AND json_extract(value, ?2) = ?3",
            COLLECTION.TRANSACTION,
            WAITING_FIELDS[state],
            state,
        );
        return rows.flatMap((row) => parse<Transaction>(row) ?? []);
    }

    // People

    getDetails(accountID: number): PersonalDetails {
        return this.listDetails([accountID])[0] ?? {accountID, login: '', displayName: '', avatar: ''};
    }

    listDetails(accountIDs: number[]): PersonalDetails[] {
        const rows = this.database.all<ValueRow & {accountID: number; login: string}>(
            'SELECT accountID, login, details AS value FROM accounts WHERE accountID IN (SELECT value FROM json_each(?))',
            JSON.stringify(accountIDs),
        );
        return rows.map((row) => {
            const {accountID, login} = row;
            const details = parse<Partial<PersonalDetails>>(row);
            return {
                accountID,
                login,
                displayName: login.replace(CONST.SMS.DOMAIN, ''),
                ...details,
                avatar: details?.avatar || getDefaultAvatarURL({accountID}),
            };
        });
    }

    /** Where everybody lives. */
    listTimezones(): Array<{accountID: number; timezone: string | null}> {
        return this.database.all("SELECT accountID, json_extract(details, '$.timezone.selected') AS timezone FROM accounts");
    }

    /** People whose address belongs to a mail domain, and is confirmed. */
    listPeopleAt(domain: string): number[] {
        return this.database
            .all<{accountID: number}>(
                "SELECT accountID FROM accounts WHERE isJoined = 1 AND isValidated = 1 AND instr(login, '@') > 0 AND substr(lower(login), instr(login, '@') + 1) = ?",
                domain.toLowerCase(),
            )
            .map((row) => row.accountID);
    }

    setDetails(accountID: number, details: Partial<PersonalDetails>): void {
        this.database.run('UPDATE accounts SET details = ? WHERE accountID = ?', JSON.stringify(details), accountID);
    }

    /** Who is away and has named somebody to stand in for them. They may share nothing else. */
    listAbsent(delegate: string): number[] {
        return this.database
            .all<{accountID: number}>(
                "SELECT accountID FROM ownRecords WHERE key = ? AND json_extract(value, '$.delegate') = ?",
                KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE,
                delegate,
            )
            .map((row) => row.accountID);
    }

    /** Everybody who shares a chat or a workspace with this person, and the person. */
    listAcquaintances(accountID: number): number[] {
        const rows = this.database.all<{accountID: number}>(
            `SELECT other.accountID FROM reportMembers own JOIN reportMembers other ON other.reportID = own.reportID WHERE own.accountID = ?1
            UNION SELECT other.accountID FROM policyMembers own JOIN policyMembers other ON other.policyID = own.policyID WHERE own.accountID = ?1
            UNION SELECT ?1`,
            accountID,
        );
        return rows.map((row) => row.accountID);
    }

    isAcquaintance(accountID: number, otherID: number): boolean {
        return (
            accountID === otherID ||
            this.database.get(
                `SELECT 1 FROM reportMembers own JOIN reportMembers other ON other.reportID = own.reportID WHERE own.accountID = ?1 AND other.accountID = ?2
                UNION ALL SELECT 1 FROM policyMembers own JOIN policyMembers other ON other.policyID = own.policyID WHERE own.accountID = ?1 AND other.accountID = ?2
                LIMIT 1`,
                accountID,
                otherID,
            ) !== undefined
        );
    }

    // Who belongs to what

    listReportMembers(reportID: string): number[] {
        return this.database.all<{accountID: number}>('SELECT accountID FROM reportMembers WHERE reportID = ?', reportID).map((row) => row.accountID);
    }

    addVisitor(reportID: string, accountID: number): void {
        this.database.run('INSERT OR IGNORE INTO reportVisitors (reportID, accountID) VALUES (?, ?)', reportID, accountID);
    }

    /** The public rooms, and threads in them, in which somebody reads without taking part. */
    listVisitedRooms(accountID: number): string[] {
        const rows = this.database.all<{reportID: string}>('SELECT reportID FROM reportVisitors WHERE accountID = ?', accountID);
        return rows.flatMap(({reportID}) => (this.isInPublic(reportID) && !this.isReportMember(reportID, accountID) ? reportID : []));
    }

    /** Whoever reads in a public place and has nothing to do with its people. Nobody is there any more once it isn't public. */
    listVisitors(reportID: string): number[] {
        const visitors = this.database.all<{accountID: number}>(
            'SELECT accountID FROM reportVisitors WHERE reportID = ?1 AND accountID NOT IN (SELECT accountID FROM reportMembers WHERE reportID = ?1)',
            reportID,
        );
        return visitors.length > 0 && this.isInPublic(reportID) ? visitors.map((row) => row.accountID) : [];
    }

    private isInPublic(reportID: string): boolean {
        const report = this.getReport(reportID);
        return !!report && (isPublic(report) || (!!report.parentReportID && this.isInPublic(report.parentReportID)));
    }

    /** Who is told of a report's changes. */
    listReportListeners(reportID: string): number[] {
        return [...this.listReportMembers(reportID), ...this.listVisitors(reportID)];
    }

    isReportMember(reportID: string, accountID: number): boolean {
        return this.database.get('SELECT 1 FROM reportMembers WHERE reportID = ? AND accountID = ?', reportID, accountID) !== undefined;
    }

    /** Those of some reports in which this person has no place. */
    listUnjoined(accountID: number, reportIDs: string[]): string[] {
        const rows = this.database.all<{reportID: string}>(
            'SELECT value AS reportID FROM json_each(?) WHERE NOT EXISTS (SELECT 1 FROM reportMembers WHERE reportID = value AND accountID = ?)',
            JSON.stringify(reportIDs),
            accountID,
        );
        return rows.map((row) => row.reportID);
    }

    listReportsOf(accountID: number): string[] {
        return this.database.all<{reportID: string}>('SELECT reportID FROM reportMembers WHERE accountID = ?', accountID).map((row) => row.reportID);
    }

    /** Expenses on any of a person's reports, and those on none. */
    listTransactionsFor(accountID: number): string[] {
        const rows = this.database.all<{transactionID: string}>(
            `SELECT transactionID FROM reportMembers JOIN transactionReports USING (reportID) WHERE accountID = ?`,
            accountID,
        );
        return [...rows.map((row) => row.transactionID), ...this.listUnreportedTransactions(accountID)];
    }

    listPolicyMembers(policyID: string): number[] {
        return this.database.all<{accountID: number}>('SELECT accountID FROM policyMembers WHERE policyID = ?', policyID).map((row) => row.accountID);
    }

    listPolicyAdmins(policyID: string): number[] {
        return this.database
            .all<{accountID: number}>('SELECT accountID FROM policyMembers WHERE policyID = ? AND role = ?', policyID, CONST.POLICY.ROLE.ADMIN)
            .map((row) => row.accountID);
    }

    listPoliciesOf(accountID: number): string[] {
        return this.database.all<{policyID: string}>('SELECT policyID FROM policyMembers WHERE accountID = ?', accountID).map((row) => row.policyID);
    }

    getPolicyRole(policyID: string, accountID: number): PolicyRole | undefined {
        return this.database.get<{role: PolicyRole}>('SELECT role FROM policyMembers WHERE policyID = ? AND accountID = ?', policyID, accountID)?.role;
    }

    listTransactionsOfReport(reportID: string): string[] {
        return this.database
            .all<{transactionID: string}>('SELECT transactionID FROM transactionReports WHERE reportID = ?', reportID)
            .map((row) => row.transactionID);
    }

    /** Expenses with one of these categories, in all workspaces that have one of that name. */
    listTransactionsOfCategories(names: readonly string[]): ExpensePlace[] {
        return this.database.all(
            'SELECT transactionID, reportID FROM transactionReports WHERE category IS NOT NULL AND category IN (SELECT value FROM json_each(?))',
            JSON.stringify(names),
        );
    }

    /** Expenses with one of these tags, with all their levels. */
    listTransactionsOfTags(tags: readonly string[]): ExpensePlace[] {
        return this.database.all(
            'SELECT transactionID, reportID FROM transactionReports WHERE tag IS NOT NULL AND tag IN (SELECT value FROM json_each(?))',
            JSON.stringify(tags),
        );
    }

    /** Every tag that some expense has, with all its levels. */
    listUsedTags(): string[] {
        return this.database.all<{tag: string}>('SELECT DISTINCT tag FROM transactionReports WHERE tag IS NOT NULL').map((row) => row.tag);
    }

    /** The chat in which somebody keeps notes for themselves. Their expenses without a report stand there. */
    findSelfChat(accountID: number): string | undefined {
        return this.database.get<{reportID: string}>(
            `SELECT reportID FROM reportMembers JOIN records ON key = ?1 || reportID
            WHERE accountID = ?2 AND json_extract(value, '$.chatType') = ?3`,
            COLLECTION.REPORT,
            accountID,
            CONST.REPORT.CHAT_TYPE.SELF_DM,
        )?.reportID;
    }

    /** The action that tells of an expense. Its child is the thread in which people talk about it. */
    findActionOfExpense(transactionID: string): SavedAction | undefined {
        const {reportID: place, ownerID = 0} =
            this.database.get<{reportID: string; ownerID: number}>('SELECT reportID, ownerID FROM transactionReports WHERE transactionID = ?', transactionID) ??
            {};
        const reportID = place === CONST.REPORT.UNREPORTED_REPORT_ID ? this.findSelfChat(ownerID) : place;
        const actions = reportID ? this.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.IOU) : [];
        const action = actions.find(
            ({originalMessage}) =>
                typeof originalMessage === 'object' && 'IOUTransactionID' in originalMessage && originalMessage.IOUTransactionID === transactionID,
        );
        return reportID && action ? {reportID, action} : undefined;
    }

    /** The expenses that were split off another. */
    listPartsOf(transactionID: string): Transaction[] {
        const rows = this.database.all<ValueRow>(
            `SELECT value FROM transactionReports JOIN records ON key = ?1 || transactionID
            WHERE ownerID = ?2 AND json_extract(value, '$.comment.originalTransactionID') = ?3`,
            COLLECTION.TRANSACTION,
            this.getTransactionOwner(transactionID) ?? 0,
            transactionID,
        );
        return rows.flatMap((row) => parse<Transaction>(row) ?? []);
    }

    listTransactionsOfOwner(accountID: number): string[] {
        return this.database
            .all<{transactionID: string}>('SELECT transactionID FROM transactionReports WHERE ownerID = ?', accountID)
            .map((row) => row.transactionID);
    }

    /** Somebody's expenses in which a text stands anywhere, such as a day: a first sieve that reads none of the others. */
    listTransactionsOfOwnerNaming(accountID: number, text: string): string[] {
        return this.database
            .all<{transactionID: string}>(
                'SELECT transactionID FROM transactionReports JOIN records ON key = ? || transactionID WHERE ownerID = ? AND instr(value, ?) > 0',
                COLLECTION.TRANSACTION,
                accountID,
                text,
            )
            .map((row) => row.transactionID);
    }

    /** Expenses on no report: only their owner knows them. */
    listUnreportedTransactions(accountID: number): string[] {
        return this.database
            .all<{transactionID: string}>(
                'SELECT transactionID FROM transactionReports WHERE reportID = ? AND ownerID = ?',
                CONST.REPORT.UNREPORTED_REPORT_ID,
                accountID,
            )
            .map((row) => row.transactionID);
    }

    /** Whose they are and who can read along, of the expenses that show a receipt. */
    listPlacesOfReceipt(source: string): Array<{ownerID: number; reportID: string}> {
        return this.database.all('SELECT ownerID, reportID FROM transactionReports WHERE receipt = ?', source);
    }

    getTransactionOwner(transactionID: string): number | undefined {
        return this.database.get<{ownerID: number}>('SELECT ownerID FROM transactionReports WHERE transactionID = ?', transactionID)?.ownerID || undefined;
    }

    setTransactionOwner(transactionID: string, accountID: number): void {
        this.expenses.forget(transactionID);
        this.database.run(
            'INSERT INTO transactionReports (transactionID, reportID, ownerID) VALUES (?1, ?2, ?3) ON CONFLICT (transactionID) DO UPDATE SET ownerID = ?3',
            transactionID,
            CONST.REPORT.UNREPORTED_REPORT_ID,
            accountID,
        );
    }

    /** Expenses and files of one person become another's. */
    changeOwner(formerID: number, accountID: number): void {
        this.expenses.forgetAll();
        this.database.run('UPDATE transactionReports SET ownerID = ? WHERE ownerID = ?', accountID, formerID);
        this.database.run('UPDATE files SET ownerID = ? WHERE ownerID = ?', accountID, formerID);
    }

    /** Keeps the tables of members in step with the records that name them. */
    private updateMemberships(key: string, value: unknown): void {
        const reportID = idAfter(key, COLLECTION.REPORT);
        if (reportID) {
            // The key says what the value is.
            this.replaceReportMembers(reportID, value as Report | undefined);
            return;
        }
        const policyID = idAfter(key, COLLECTION.POLICY);
        if (policyID) {
            this.replacePolicyMembers(policyID, value as Policy | undefined);
            return;
        }
        const transactionID = idAfter(key, COLLECTION.TRANSACTION);
        if (transactionID) {
            this.replaceTransactionReport(transactionID, value as Transaction | undefined);
        }
    }

    private replaceReportMembers(reportID: string, report: Report | undefined): void {
        const members = new Set(Object.keys(report?.participants ?? {}).map(Number));
        if (report && report.type !== CONST.REPORT.TYPE.CHAT) {
            members.add(report.ownerAccountID ?? 0);
            // Who has approved a report and then left the workspace is still named there, and has no place in it any more.
            if (report.type !== CONST.REPORT.TYPE.EXPENSE || !isFinishedReport(report)) {
                members.add(report.managerID ?? 0);
            }
        }
        this.database.run('DELETE FROM reportMembers WHERE reportID = ?', reportID);
        for (const accountID of members) {
            if (accountID > 0) {
                this.database.run('INSERT INTO reportMembers (reportID, accountID) VALUES (?, ?)', reportID, accountID);
            }
        }
    }

    private replacePolicyMembers(policyID: string, policy: Policy | undefined): void {
        this.database.run('DELETE FROM policyMembers WHERE policyID = ?', policyID);
        for (const [login, employee] of Object.entries(policy?.employeeList ?? {})) {
            const {accountID, isValidated} = this.accounts.ensure(login);
            // Whoever has only signed up with an address may not be the one to whom the role was given.
            const hasRole = isValidated || accountID === policy?.ownerAccountID;
            this.database.run(
                'INSERT OR REPLACE INTO policyMembers (policyID, accountID, role) VALUES (?, ?, ?)',
                policyID,
                accountID,
                (hasRole && employee?.role) || CONST.POLICY.ROLE.USER,
            );
        }
    }

    private replaceTransactionReport(transactionID: string, transaction: Transaction | undefined): void {
        this.expenses.forget(transactionID, getPlaceOf(transaction));
        if (!transaction) {
            this.database.run('DELETE FROM transactionReports WHERE transactionID = ?', transactionID);
            return;
        }
        this.database.run(
            `INSERT INTO transactionReports (transactionID, reportID, ownerID, receipt, category, tag) VALUES (?1, ?2, 0, ?3, ?4, ?5)
            ON CONFLICT (transactionID) DO UPDATE SET reportID = ?2, receipt = ?3, category = ?4, tag = ?5`,
            transactionID,
            getPlaceOf(transaction) ?? CONST.REPORT.UNREPORTED_REPORT_ID,
            transaction.receipt?.source ?? null,
            transaction.category || null,
            transaction.tag || null,
        );
    }
}

export const isPublic = ({visibility}: Report) => visibility === CONST.REPORT.VISIBILITY.PUBLIC || visibility === CONST.REPORT.VISIBILITY.PUBLIC_ANNOUNCE;

/** The report whose readers see an expense. For a bill that is the chat in which it was split. */
export function getPlaceOf(transaction: Transaction | undefined): string | undefined {
    return transaction?.comment?.splits?.[0]?.chatReportID ?? transaction?.reportID;
}

/** The ID in a member's key, or nothing for a key of another collection. */
export function idAfter(key: string, collection: string): string | undefined {
    return key.startsWith(collection) ? key.slice(collection.length) : undefined;
}

function parse<Value>(row: ValueRow | undefined): Value | undefined {
    // Records are written by this class alone, under keys that know their type.
    return row ? (JSON.parse(row.value) as Value) : undefined;
}
