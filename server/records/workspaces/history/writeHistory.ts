import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeValues} from '@/korund/merge';
import {type KorundKey, memberKey} from '@/korund/types';
import {renameMember} from '@/libs/model/PolicyUtils/facts/memberLogin';
import type {Policy} from '@/types';
import type {Changes} from '../../../updates/Changes';
import {buildEvent} from '../../builders';
import {askAsDovetta} from '../../chats/assistant';
import {getNextTime, readOwnMessage, updateLastMessage} from '../../chats/chats';
import type {RecordStore} from '../../RecordStore';
import type {Records} from '../../Records';
import {describePeople} from '../../views';
import type {Change, Entry} from './entry';
import {describeCategories, describeReportFields, describeTagLists, describeTaxes, describeUnits} from './lists';
import {describeMembers} from './members';
import {describeSettings} from './settings';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const {POLICY_CHANGE_LOG: LOG} = CONST.REPORT.ACTIONS.TYPE;
const {DOVETTA} = CONST.ACCOUNT_ID;

/** More changes of one kind than these are told as one, as when a sheet is imported. */
const MOST_TOLD_SINGLY = 5;
/** For people who don't see the app's own words, such as in a message outside it. */
const WORDS = 'updated the workspace';

/** How many changes of a kind are told as one. */
function sumUp(entries: readonly Entry[], records: Records): Entry {
    const [{actionName, details} = {actionName: LOG.UPDATE_FIELD, details: {}}] = entries;
    const targetAccountIDs = () => entries.map((entry) => records.accountIDOf(entry.details.email ?? ''));
    switch (actionName) {
        case LOG.ADD_EMPLOYEE:
            return {actionName: LOG.INVITE_TO_ROOM, details: {targetAccountIDs: targetAccountIDs()}};
        case LOG.DELETE_EMPLOYEE:
            return {actionName: LOG.REMOVE_FROM_ROOM, details: {targetAccountIDs: targetAccountIDs()}};
        default: {
            const {customUnitName, tagListName} = details;
            const isTag = actionName === LOG.DELETE_TAG;
            return {actionName: isTag ? LOG.DELETE_MULTIPLE_TAGS : actionName, details: {customUnitName, tagListName, count: String(entries.length)}};
        }
    }
}

function gather(entries: readonly Entry[], records: Records): Entry[] {
    const kinds = Map.groupBy(entries, ({actionName, details, toldTo}) => JSON.stringify([actionName, details.customUnitName, details.tagListName, !!toldTo]));
    return [...kinds.values()].flatMap((kind) => (kind.length > MOST_TOLD_SINGLY && !kind[0]?.toldTo ? sumUp(kind, records) : kind));
}

/** With the logins that its people have now. That somebody has another address is no news of the workspace. */
function withPresentLogins({before, after}: Change<Policy>, {accounts}: RecordStore): Policy {
    const missing = Object.keys(before.employeeList ?? {}).filter((login) => !Object.hasOwn(after.employeeList ?? {}, login));
    return missing.reduce(
        (policy, former) => mergeValues(policy, renameMember(policy, former, accounts.findByLogin(former)?.login ?? former) ?? {}) as Policy,
        before,
    );
}

/** What has changed between the workspace as it was and as it is. Switching a feature may switch all that belongs to it, which is no news of its own. */
function describeChanges(changes: Changes, records: Records, policy: Change<Policy>): Entry[] {
    const {store} = records;
    const {after, before} = policy;
    const compare = <Value extends object>(key: KorundKey<Value>, isOn: (policy: Policy) => unknown, describe: (change: Change<Value>) => Entry[]) => {
        const former = changes.getFormer(key);
        const isSwitched = !!isOn(before) !== !!isOn(after);
        // Without a record there are none.
        return former && !isSwitched ? describe({before: (former.value ?? {}) as Value, after: store.get(key) ?? ({} as Value)}) : [];
    };
    return [
        ...describeSettings(policy),
        ...describeMembers(policy, store, records.accountID),
        ...describeTaxes(policy),
        ...(!!before.areDistanceRatesEnabled === !!after.areDistanceRatesEnabled ? describeUnits(policy) : []),
        ...describeReportFields(policy),
        ...compare(
            memberKey(POLICY_CATEGORIES, after.id),
            ({areCategoriesEnabled}) => areCategoriesEnabled,
            (change) => describeCategories(change, after.outputCurrency),
        ),
        ...compare(memberKey(POLICY_TAGS, after.id), ({areTagsEnabled}) => areTagsEnabled, describeTagLists),
    ];
}

function tellAdmins(records: Records, reportID: string, entries: readonly Entry[], now: string): void {
    const written = entries.map(({actionName, details}) => {
        const entry = buildEvent(getNextTime(records, reportID, now), records.accountID, actionName, WORDS, details);
        records.addAction(reportID, entry);
        if (details.targetAccountIDs) {
            // Newcomers are nobody that the others know yet.
            const people = describePeople(records.store, details.targetAccountIDs);
            for (const accountID of records.store.listReportListeners(reportID)) {
                records.tell(accountID, people);
            }
        }
        return entry;
    });
    const last = written.at(-1);
    if (last) {
        updateLastMessage(records, reportID);
        // Who leaves a workspace, or comes in by a link, has no place in the room.
        if (records.store.isReportMember(reportID, records.accountID)) {
            readOwnMessage(records, reportID, last);
        }
    }
}

/** Tells the admins of each workspace what a command has changed in it. A new workspace has no history yet. */
export function writeHistory(changes: Changes, recordsOf: (accountID: number) => Records, now: string): void {
    for (const [policyID, actorID] of changes.listChangedWorkspaces()) {
        const records = recordsOf(actorID);
        const after = records.store.getPolicy(policyID);
        const former = changes.getFormer(memberKey(POLICY, policyID));
        const stored = former ? former.value : after;
        if (!actorID || !stored || !after) {
            continue;
        }
        const before = withPresentLogins({before: stored, after}, records.store);
        const entries = gather(describeChanges(changes, records, {before, after}), records);
        if (after.chatReportIDAdmins) {
            tellAdmins(
                records,
                after.chatReportIDAdmins,
                entries.filter(({toldTo}) => !toldTo),
                now,
            );
        }
        for (const {actionName, details, toldTo} of entries) {
            if (toldTo) {
                askAsDovetta(recordsOf(DOVETTA), records.accountIDOf(toldTo), actionName, WORDS, details, now);
            }
        }
    }
}
