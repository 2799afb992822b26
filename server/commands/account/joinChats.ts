import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report} from '@/types';
import {updateLastMessage} from '../../records/chats/chats';
import {isArchived, reopen} from '../../records/chats/closedChats';
import {CHATS, movePointers} from '../../records/pointers';
import type {RecordStore} from '../../records/RecordStore';
import {refreshWaitingMark} from '../../records/reports/refreshExpenseReport';
import type {Step} from '../command';
import {removeReport} from '../expenses/changeSteps';

// Two accounts have become one, and may both have talked to the same people.

const {CHAT_TYPE, TYPE} = CONST.REPORT;
const {REPORT} = KORUNDKEYS.COLLECTION;

/** What a person has only one chat for. Nothing for rooms, groups and threads. */
function describePurpose({type, chatType, parentReportID, policyID, ownerAccountID, invoiceReceiver, participants}: Report): string | undefined {
    if (type !== TYPE.CHAT || parentReportID) {
        return undefined;
    }
    switch (chatType) {
        case undefined:
        case CHAT_TYPE.SELF_DM:
            return `with ${Object.keys(participants ?? {}).join()}`;
        case CHAT_TYPE.POLICY_EXPENSE_CHAT:
            return `expenses of ${ownerAccountID} in ${policyID}`;
        case CHAT_TYPE.INVOICE:
            return `invoices of ${policyID} for ${JSON.stringify(invoiceReceiver)}`;
        default:
            return undefined;
    }
}

/** Up to where somebody has read the chat that comes of two. What they haven't seen in either of them is still news. */
function findReadTime(store: RecordStore, accountID: number, chats: readonly Report[]): string | undefined {
    const times = chats.map(({reportID, lastVisibleActionCreated = '', lastActorAccountID}) => {
        const {lastReadTime = ''} = store.getOwn(accountID, memberKey(REPORT, reportID)) ?? {};
        return {lastReadTime, isNews: lastVisibleActionCreated > lastReadTime && lastActorAccountID !== accountID};
    });
    const unread = times.filter(({isNews}) => isNews);
    const sorted = (unread.length > 0 ? unread : times).map(({lastReadTime}) => lastReadTime).sort();
    return unread.length > 0 ? sorted[0] : sorted.at(-1);
}

function joinInto(call: Step, target: Report, other: Report): void {
    const {records, store} = call;
    const key = memberKey(REPORT, target.reportID);
    const members = store.listReportMembers(target.reportID);
    const readTimes = members.map((accountID) => [accountID, findReadTime(store, accountID, [target, other])] as const);
    for (const action of store.actions.readPage(other.reportID, Number.MAX_SAFE_INTEGER).actions) {
        if (action.actionName !== CONST.REPORT.ACTIONS.TYPE.CREATED) {
            records.removeAction({reportID: other.reportID, action});
            records.addAction(target.reportID, action);
        }
    }
    records.merge(key, {participants: {...other.participants, ...target.participants}});
    for (const report of isArchived(store, target.reportID) ? [] : store.listReportsOfPolicy(other.policyID ?? '')) {
        if (report.chatReportID === other.reportID) {
            reopen(records, report.reportID);
        }
    }
    removeReport(call, other.reportID);
    movePointers(records, CHATS, other.reportID, target.reportID);
    store.database.run('UPDATE files SET reportID = ? WHERE reportID = ?', target.reportID, other.reportID);
    updateLastMessage(records, target.reportID);
    refreshWaitingMark(records, {...target, chatReportID: target.reportID});
    for (const [accountID, lastReadTime] of readTimes) {
        records.mergeOwn(key, {lastReadTime}, accountID);
    }
}

/** Chats that somebody now has twice become one. @param keptIDs those that the others go into, such as the chat with oneself */
export function joinDoubledChats(call: Step, keptIDs: ReadonlySet<string | undefined>): void {
    const {accountID, store} = call;
    const chats = store.listReportsOf(accountID).flatMap((reportID) => store.getReport(reportID) ?? []);
    const byPurpose = Map.groupBy(
        chats.filter((chat) => describePurpose(chat)),
        describePurpose,
    );
    for (const doubled of byPurpose.values()) {
        const rank = ({reportID}: Report) => Number(keptIDs.has(reportID)) * 2 + Number(!isArchived(store, reportID));
        const [target, ...others] = doubled.sort((one, other) => rank(other) - rank(one) || (one.created ?? '').localeCompare(other.created ?? ''));
        for (const other of target ? others : []) {
            joinInto(call, store.getReport(target?.reportID ?? '') ?? other, other);
        }
    }
}
