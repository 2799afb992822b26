import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, Report, ValueOf} from '@/types';
import {buildEvent, createID} from '../builders';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {getNextTime} from './chats';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATE_NUM, STATUS_NUM} = CONST.REPORT;

type Closing = {
    /** Whose chat it is, unless it is one between people. */
    policy?: Policy;
    reason: ValueOf<typeof CONST.REPORT.ARCHIVE_REASON>;
    now: string;
    /** The ID under which the app shows the closing already. */
    actionID?: string;
};

/** Nobody writes there any more. The chat keeps the name of the workspace, which its readers may not know for much longer. */
export function closeChat(records: Records, {reportID}: Report, {policy, reason, now, actionID = createID()}: Closing): void {
    const policyName = policy?.name;
    records.addAction(
        reportID,
        buildEvent(getNextTime(records, reportID, now), records.accountID, ACTIONS.TYPE.CLOSED, 'closed this report', {policyName, reason}, actionID),
    );
    records.merge(memberKey(COLLECTION.REPORT, reportID), {
        stateNum: STATE_NUM.APPROVED,
        statusNum: STATUS_NUM.CLOSED,
        ...(policyName && {policyName, oldPolicyName: policyName}),
    });
    archive(records, reportID, now);
    // What is over stands no longer above all that goes on.
    const key = memberKey(COLLECTION.REPORT, reportID);
    for (const accountID of records.store.listReportMembers(reportID).filter((memberID) => records.store.getOwn(memberID, key)?.isPinned)) {
        records.mergeOwn(key, {isPinned: false}, accountID);
    }
}

export const isArchived = (store: RecordStore, reportID: string): boolean =>
    !!store.get(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID))?.private_isArchived;

/** The chat goes on in another place. */
export function reopen(records: Records, reportID: string): void {
    if (isArchived(records.store, reportID)) {
        records.merge(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID), {private_isArchived: null});
    }
}

export function archive(records: Records, reportID: string, now: string): void {
    records.merge(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID), {private_isArchived: now});
}
