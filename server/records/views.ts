import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, type KorundKey, type KorundUpdate, METHOD, memberKey, mergeCollectionUpdate, mergeUpdate} from '@/korund/types';
import type {NotificationPreference, PersonalDetailsList, Report, ReportAction, ReportActions, Transaction} from '@/types';
import type {ActionPage} from './ActionStore';
import {canReadReport, isActionFor} from './access';
import {listPeopleOf, listReadersIn} from './audiences';
import {COLLECTIONS_OF_REPORT, type RecordStore} from './RecordStore';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, NOTIFICATION_PREFERENCE, ROLE, TYPE} = CONST.REPORT;
const {SELF_DM} = CONST.REPORT.CHAT_TYPE;

/** As many actions as fill a tall screen. */
export const PAGE_SIZE = 50;
/** Chats whose newest action comes with the first answer. Older ones show their last message from the report's own fields. */
const CHATS_WITH_ACTIONS = 500;
/** Looked through for the last message, when the newest action is none. */
const NEWEST_ACTIONS = 10;
/** By these the inbox tells what waits for somebody, and why a chat is closed. */
const DECIDING_ACTIONS = [ACTIONS.TYPE.REPORT_PREVIEW, ACTIONS.TYPE.IOU, ACTIONS.TYPE.CLOSED, ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST];

/** What the app gets to know of one report: its records, a page of its actions and the people in it. */
export function describeReport(
    store: RecordStore,
    accountID: number,
    reportID: string,
    page: ActionPage = store.actions.readPage(reportID, PAGE_SIZE),
): KorundUpdate[] {
    const updates: KorundUpdate[] = [];
    for (const collection of COLLECTIONS_OF_REPORT) {
        const key = memberKey<unknown>(collection, reportID);
        const value = store.getFor(accountID, key);
        if (value !== undefined) {
            updates.push(mergeUpdate(key, value));
        }
    }
    updates.push(...describeMessages(store, accountID, reportID, page.actions));
    updates.push(...describeTransactions(store, accountID, store.listTransactionsOfReport(reportID)));
    updates.push(describePeople(store, findPeople(store.getReport(reportID))));
    updates.push(...describeVisit(store, accountID, reportID));
    return updates;
}

/** Who reads without being a member can join with an account, which the app offers to people with a hidden place. Nobody else is told of this one. */
function describeVisit(store: RecordStore, accountID: number, reportID: string): KorundUpdate[] {
    const place = {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN, role: ROLE.MEMBER};
    const isGuest = !!store.getReport(reportID) && !store.isReportMember(reportID, accountID);
    return isGuest && store.accounts.get(accountID).isJoined ? [mergeUpdate(memberKey(COLLECTION.REPORT, reportID), {participants: {[accountID]: place}})] : [];
}

/** How somebody is told of the replies to a comment. Nothing where that is as the app assumes: its author always, others never. */
export function findThreadPreference(store: RecordStore, accountID: number, action: ReportAction): NotificationPreference | undefined {
    if (!action.childReportID || action.childType !== TYPE.CHAT || action.actionName !== ACTIONS.TYPE.ADD_COMMENT) {
        return undefined;
    }
    const {ALWAYS, HIDDEN} = NOTIFICATION_PREFERENCE;
    const preference = store.getReport(action.childReportID)?.participants?.[accountID]?.notificationPreference ?? HIDDEN;
    return preference === (action.actorAccountID === accountID ? ALWAYS : HIDDEN) ? undefined : preference;
}

/** The actions that one person may see, as they see them. */
export function showActionsTo(store: RecordStore, accountID: number, actions: ReportAction[]): ReportAction[] {
    return actions
        .filter((action) => isActionFor(accountID, action))
        .map((action) => {
            const childReportNotificationPreference = findThreadPreference(store, accountID, action);
            return childReportNotificationPreference ? {...action, childReportNotificationPreference} : action;
        });
}

/** Some messages of a report as one person sees them, with their reactions and authors. */
export function describeMessages(store: RecordStore, accountID: number, reportID: string, messages: ReportAction[]): KorundUpdate[] {
    const shown = showActionsTo(store, accountID, messages);
    const authors = shown.flatMap(({actorAccountID}) => actorAccountID || []);
    return [describeActions(reportID, shown), ...describeReactions(store, shown), describePeople(store, authors)];
}

/** A thread is shown below the messages that it hangs on, as far up as its reader may look. */
export function describeAncestors(store: RecordStore, accountID: number, reportID: string): KorundUpdate[] {
    const updates: KorundUpdate[] = [];
    const visited = new Set([reportID]);
    for (let report = store.getReport(reportID); report?.parentReportActionID; ) {
        const parent = store.actions.get(report.parentReportActionID);
        if (!parent || visited.has(parent.reportID) || !canReadReport(store, accountID, parent.reportID)) {
            break;
        }
        visited.add(parent.reportID);
        report = store.getReport(parent.reportID);
        const page = {actions: [parent.action], hasOlderActions: true, hasNewerActions: true};
        updates.push(...describeReport(store, accountID, parent.reportID, page));
    }
    return updates;
}

/** One update for all, as the app takes the page of a chat from the first one that it finds. */
function describeActions(reportID: string, actions: ReportAction[]): KorundUpdate {
    const byID: ReportActions = Object.fromEntries(actions.map((action) => [action.reportActionID, action]));
    return mergeUpdate(memberKey(COLLECTION.REPORT_ACTIONS, reportID), byID);
}

function describeReactions(store: RecordStore, actions: ReportAction[]): KorundUpdate[] {
    return actions.flatMap(({reportActionID}) => {
        const key = memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, reportActionID);
        const reactions = store.get(key);
        return reactions ? [{...mergeUpdate(key, null), value: reactions}] : [];
    });
}

/** One part of an expense doesn't tell another company what the rest was spent on. */
function readsWhole(store: RecordStore, accountID: number, originalID: string): boolean {
    const isRead = ({reportID = ''}: Transaction) => canReadReport(store, accountID, reportID);
    return store.getTransactionOwner(originalID) === accountID || store.listPartsOf(originalID).filter(isRead).length > 1;
}

/** What has been split up, as much of it as somebody may know who has come upon it by its parts. */
export const showOriginalTo = (store: RecordStore, accountID: number, original: Transaction): Partial<Transaction> =>
    original.comment?.splits || readsWhole(store, accountID, original.transactionID)
        ? original
        : {transactionID: original.transactionID, reportID: original.reportID};

/** With what they were split off: only that tells a part of an expense from a share of a bill. */
export function describeTransactions(store: RecordStore, accountID: number, transactionIDs: string[]): KorundUpdate[] {
    const asked = store.getAll(transactionIDs.map((transactionID) => memberKey(COLLECTION.TRANSACTION, transactionID)));
    const originalIDs = Object.values(asked).flatMap((transaction) => transaction?.comment?.originalTransactionID ?? []);
    const originals = store.getAll([...new Set(originalIDs)].map((originalID) => memberKey(COLLECTION.TRANSACTION, originalID)));
    const partsOf = Map.groupBy(originalIDs, (originalID) => originalID);
    const shown = Object.entries(originals).map(([key, original]) => {
        const hasSeveral = (partsOf.get(original.transactionID)?.length ?? 0) > 1;
        return [key, hasSeveral ? original : showOriginalTo(store, accountID, original)];
    });
    const value = {...asked, ...Object.fromEntries(shown)};
    return [
        ...(Object.keys(value).length > 0 ? [{...mergeCollectionUpdate(COLLECTION.TRANSACTION, {}), value}] : []),
        ...describeCollection(store, COLLECTION.TRANSACTION_VIOLATIONS, transactionIDs),
    ];
}

export function describePeople(store: RecordStore, accountIDs: Iterable<number>): KorundUpdate {
    const people: PersonalDetailsList = Object.fromEntries(store.listDetails([...new Set(accountIDs)]).map((details) => [details.accountID, details]));
    return {...mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, null), value: people};
}

/** Everything that a person has, for the start of the app. */
export function describeEverything(store: RecordStore, accountID: number): KorundUpdate[] {
    const reports = store.listReportsFor(accountID);
    const reportIDs = reports.map((report) => report.reportID);
    const policyIDs = store.listPoliciesOf(accountID);
    return [
        describePeople(store, store.listAcquaintances(accountID)),
        ...store.listOwn(accountID).map(({key, value}): KorundUpdate => ({korundMethod: 'merge', key, value})),
        ...policyIDs.flatMap((policyID) => describePolicy(store, accountID, policyID)),
        ...store.listKeys(COLLECTION.DOMAIN).flatMap((domainKey) => describeDomain(store, accountID, domainKey)),
        mergeCollectionUpdate(COLLECTION.REPORT, Object.fromEntries(reports.map((report) => [memberKey(COLLECTION.REPORT, report.reportID), report]))),
        ...COLLECTIONS_OF_REPORT.slice(1).flatMap((collection) => describeCollection(store, collection as CollectionKey<unknown>, reportIDs)),
        ...describeNewestActions(store, accountID, reports),
        ...describeTransactions(store, accountID, store.listTransactionsFor(accountID)),
    ];
}

export function describePolicy(store: RecordStore, accountID: number, policyID: string): KorundUpdate[] {
    const policy = store.getPolicy(policyID);
    if (!policy) {
        return [];
    }
    const key = memberKey(COLLECTION.POLICY, policyID);
    const role = store.getPolicyRole(policyID, accountID);
    return [{...mergeUpdate(key, null), value: {...policy, role}}, ...describeContent(store, accountID, key)];
}

function describeDomain(store: RecordStore, accountID: number, domainKey: string): KorundUpdate[] {
    return listPeopleOf(store, domainKey).includes(accountID) ? [...describeRecords(store, [domainKey]), ...describeContent(store, accountID, domainKey)] : [];
}

/** What somebody has of all that goes with a workspace or a domain. */
function describeContent(store: RecordStore, accountID: number, placeKey: string): KorundUpdate[] {
    const readersByKey = [...listReadersIn(store, placeKey)];
    return describeRecords(
        store,
        readersByKey.flatMap(([key, readers]) => (readers.includes(accountID) ? key : [])),
    );
}

export function describeRecords(store: RecordStore, keys: string[]): KorundUpdate[] {
    // Nothing is asked of the values but that they go on as they are.
    const records = store.getAll(keys as Array<KorundKey<unknown>>);
    return Object.entries(records).map(([key, value]) => ({korundMethod: METHOD.MERGE, key, value}));
}

/** Back to the chat's last message. What is newer may be deleted, flagged or whispered, or tell that the chat is closed. */
function listNewestActions(store: RecordStore, {reportID, lastVisibleActionCreated = ''}: Report): ReportAction[] {
    const isLastMessage = ({created}: ReportAction) => created <= lastVisibleActionCreated;
    const newest = store.actions.readPage(reportID, 1).actions;
    if (newest.every(isLastMessage)) {
        return newest;
    }
    const {actions} = store.actions.readPage(reportID, NEWEST_ACTIONS);
    return actions.slice(0, actions.findIndex(isLastMessage) + 1 || undefined);
}

/** The last message of each chat, what the inbox decides by, and the actions on which threads hang: a thread takes its name from there. */
function describeNewestActions(store: RecordStore, accountID: number, reports: Report[]): KorundUpdate[] {
    const byReport = new Map<string, ReportAction[]>();
    const add = (reportID: string, action: ReportAction) => {
        const actions = byReport.get(reportID) ?? [];
        actions.push(...showActionsTo(store, accountID, [action]));
        byReport.set(reportID, actions);
    };
    const newestFirst = reports.toSorted((one, other) => ((one.lastVisibleActionCreated ?? '') < (other.lastVisibleActionCreated ?? '') ? 1 : -1));
    for (const report of newestFirst.slice(0, CHATS_WITH_ACTIONS)) {
        for (const action of listNewestActions(store, report)) {
            add(report.reportID, action);
        }
    }
    // Plain chats between people are most of all, and have none of these.
    for (const {reportID} of reports.filter(
        ({type, chatType, policyID, iouReportID}) => type !== TYPE.CHAT || chatType === SELF_DM || policyID || iouReportID,
    )) {
        for (const action of store.actions.listNamed(reportID, ...DECIDING_ACTIONS)) {
            add(reportID, action);
        }
    }
    for (const {parentReportActionID} of reports) {
        const parent = parentReportActionID ? store.actions.get(parentReportActionID) : undefined;
        // Somebody may have been invited to the thread alone.
        if (parent && (store.isReportMember(parent.reportID, accountID) || canReadReport(store, accountID, parent.reportID))) {
            add(parent.reportID, parent.action);
        }
    }
    return [...byReport].map(([reportID, actions]) => describeActions(reportID, actions));
}

function describeCollection<Value>(store: RecordStore, collection: CollectionKey<Value>, ids: string[]): KorundUpdate[] {
    const members = store.getAll(ids.map((id) => memberKey(collection, id)));
    return Object.keys(members).length > 0 ? [{korundMethod: 'mergecollection', key: collection, value: members}] : [];
}

function findPeople(report: Report | undefined): number[] {
    const named = [...Object.keys(report?.participants ?? {}).map(Number), report?.ownerAccountID, report?.managerID];
    return named.filter((accountID): accountID is number => typeof accountID === 'number' && accountID > 0);
}
