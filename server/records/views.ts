import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, type KorundUpdate, type MergeInput, memberKey, mergeCollectionUpdate, mergeUpdate} from '@/korund/types';
import type {PersonalDetailsList, Report, ReportAction, ReportActions} from '@/types';
import type {ActionPage} from './ActionStore';
import {isActionFor} from './access';
import {COLLECTIONS_OF_REPORT, type RecordStore} from './RecordStore';

const {COLLECTION} = KORUNDKEYS;

/** As many actions as fill a tall screen. */
export const PAGE_SIZE = 50;
/** Chats whose newest action comes with the first answer. Older ones show their last message from the report's own fields. */
const CHATS_WITH_ACTIONS = 500;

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
    const actions = page.actions.filter((action) => isActionFor(accountID, action));
    updates.push(describeActions(reportID, actions));
    updates.push(...describeReactions(store, actions));
    updates.push(...describeTransactions(store, store.listTransactionsOfReport(reportID)));
    updates.push(describePeople(store, findPeople(store.getReport(reportID), actions)));
    return updates;
}

/** One update for all, as the app takes the page of a chat from the first one that it finds. */
export function describeActions(reportID: string, actions: ReportAction[]): KorundUpdate {
    const byID: ReportActions = Object.fromEntries(actions.map((action) => [action.reportActionID, action]));
    return mergeUpdate(memberKey(COLLECTION.REPORT_ACTIONS, reportID), byID as MergeInput<ReportActions>);
}

export function describeReactions(store: RecordStore, actions: ReportAction[]): KorundUpdate[] {
    return actions.flatMap(({reportActionID}) => {
        const key = memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, reportActionID);
        const reactions = store.get(key);
        return reactions ? [{...mergeUpdate(key, null), value: reactions}] : [];
    });
}

export function describeTransactions(store: RecordStore, transactionIDs: string[]): KorundUpdate[] {
    return [COLLECTION.TRANSACTION, COLLECTION.TRANSACTION_VIOLATIONS].flatMap((collection) =>
        describeCollection(store, collection as CollectionKey<unknown>, transactionIDs),
    );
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
        mergeCollectionUpdate(
            COLLECTION.REPORT,
            Object.fromEntries(reports.map((report) => [memberKey(COLLECTION.REPORT, report.reportID), report as MergeInput<Report>])),
        ),
        ...COLLECTIONS_OF_REPORT.slice(1).flatMap((collection) => describeCollection(store, collection as CollectionKey<unknown>, reportIDs)),
        ...describeNewestActions(store, accountID, reports),
        ...describeTransactions(store, store.listTransactionsFor(accountID)),
    ];
}

export function describePolicy(store: RecordStore, accountID: number, policyID: string): KorundUpdate[] {
    const policy = store.getPolicy(policyID);
    if (!policy) {
        return [];
    }
    const role = store.getPolicyRole(policyID, accountID);
    return [
        {...mergeUpdate(memberKey(COLLECTION.POLICY, policyID), null), value: {...policy, role}},
        ...[COLLECTION.POLICY_CATEGORIES, COLLECTION.POLICY_TAGS].flatMap((collection) =>
            describeCollection(store, collection as CollectionKey<unknown>, [policyID]),
        ),
    ];
}

/** The last action of each chat, and those on which threads hang: a thread takes its name from there. */
function describeNewestActions(store: RecordStore, accountID: number, reports: Report[]): KorundUpdate[] {
    const byReport = new Map<string, ReportAction[]>();
    const add = (reportID: string, action: ReportAction) => {
        if (isActionFor(accountID, action)) {
            byReport.set(reportID, [...(byReport.get(reportID) ?? []), action]);
        }
    };
    const newestFirst = reports.toSorted((one, other) => ((one.lastVisibleActionCreated ?? '') < (other.lastVisibleActionCreated ?? '') ? 1 : -1));
    for (const {reportID} of newestFirst.slice(0, CHATS_WITH_ACTIONS)) {
        for (const action of store.actions.readPage(reportID, 1).actions) {
            add(reportID, action);
        }
    }
    for (const {parentReportActionID} of reports) {
        const parent = parentReportActionID ? store.actions.get(parentReportActionID) : undefined;
        if (parent) {
            add(parent.reportID, parent.action);
        }
    }
    return [...byReport].map(([reportID, actions]) => describeActions(reportID, actions));
}

function describeCollection<Value>(store: RecordStore, collection: CollectionKey<Value>, ids: string[]): KorundUpdate[] {
    const members = store.getAll(ids.map((id) => memberKey(collection, id)));
    return Object.keys(members).length > 0 ? [{korundMethod: 'mergecollection', key: collection, value: members}] : [];
}

function findPeople(report: Report | undefined, actions: ReportAction[]): number[] {
    const named = [
        ...Object.keys(report?.participants ?? {}).map(Number),
        report?.ownerAccountID,
        report?.managerID,
        ...actions.map((action) => action.actorAccountID),
    ];
    return named.filter((accountID): accountID is number => typeof accountID === 'number' && accountID > 0);
}
